import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { addPicture, button, option, actOutside, tab, text } from './onScreen';
import { signIn } from './signIn';

// The app sends its location when it looks up a label.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.18, longitude: 121.44 } });

const DELIVERY_BD = '13800000003';

const check = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).last().click();

const onRent = (page: Page, count: number) => page.getByText(`在租中：${count}`).last();

async function act(page: Page, name: string) {
  await button(page, '更多操作').click();
  await option(page, name).click();
}

/** Fills in the last step of the application, with the present time as the end of the lease, and submits it. */
async function fillInTerms(page: Page) {
  for (const time of ['计划退租时间', '计划离场时间']) {
    await button(page, `${time}，请选择日期`).click();
    await button(page, '确定').click();
  }
  await page.getByPlaceholder('填写现场交接人').fill('罗淑芬');
  await page.getByPlaceholder('填写联系电话').fill('13918000325');
  await button(page, '发起退场').click();
  await expect(text(page, '提交成功！')).toBeVisible();
}

async function scan(page: Page, label: string) {
  // For up to half a second after the scanner has closed, the spot that was pressed last ignores presses.
  await expect(async () => {
    await button(page, '扫码核对').click();
    await button(page, '输入二维码ID').click({ timeout: 2000 });
  }).toPass();
  await page.getByPlaceholder('请手动输入二维码').fill(label);
  await text(page, '确认').click();
}

test('machines leave the site once the customer has agreed, and their rent ends', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill('DD350001');
  await text(page, 'DD350001').click();
  await expect(onRent(page, 4)).toBeVisible();
  await act(page, '发起退场');
  await check(page, 'SN0030004');
  await check(page, 'SN0030003');
  await button(page, '下一步').click();
  await fillInTerms(page);
  await actOutside(page, '调度通知商户退场', '徐汇区产业园二期工程');

  await button(page, '返回').click();
  await button(page, '返回').click();
  await text(page, '退场').click();
  await text(page, '申请退场台量：2').click();
  await text(page, '退场设备清单').click();
  for (const label of ['10000011', '10000012']) {
    await scan(page, label);
    await expect(text(page, '退场设备清单')).toBeVisible();
  }
  await check(page, '全选');
  await button(page, '发起退场确认').click();
  await button(page, '提交').click();
  await expect(text(page, '暂无数据')).toBeVisible();
  await actOutside(page, '客户确认退场', '徐汇区产业园二期工程');

  await button(page, '返回').click();
  await text(page, '1家').click();
  await text(page, /^商户编码/).click();
  await text(page, '退场设备清单').click();
  await tab(page, '回仓中').click();
  await check(page, '全选');
  await button(page, '回仓中').click();
  await button(page, '确定').click();
  await tab(page, '全部').click();
  await expect(text(page, '已退场')).toBeVisible();

  await button(page, '返回').click();
  await text(page, /^TC\d+$/).click();
  await text(page, 'DD350001').click();
  await expect(onRent(page, 2)).toBeVisible();
});

test('a joint venture applies for the exit of machines by kind and quantity', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await tab(page, '联营管理').click();
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill('DD370003');
  await expect(text(page, '1')).toBeVisible();
  await page.getByText('签约人').filter({ visible: true }).first().click();
  await act(page, '发起退场');
  await check(page, '25吨 汽车起重机');
  await button(page, '下一步').click();
  await fillInTerms(page);
  await expect(text(page, '订单详情')).toBeVisible();
});

test('scanning a label adds a machine to an exit, and removing the last machine cancels the exit', async ({
  page,
}) => {
  await signIn(page, DELIVERY_BD);
  await text(page, '退场').click();
  await page.getByRole('link').filter({ visible: true, hasText: '徐汇区产业园二期工程' }).first().click();
  await text(page, '退场设备清单').click();
  await scan(page, '10000011');
  await page.locator('iframe').last().contentFrame().getByRole('button', { name: '确认增加' }).click();
  await expect(text(page, 'SN0030003')).toBeVisible();

  const removeFromExit = async (warning: RegExp) => {
    await expect(async () => {
      await button(page, '取消退场').click();
      await expect(page.getByText(warning)).toBeVisible({ timeout: 2000 });
    }).toPass();
    await button(page, '确定').click();
  };
  await removeFromExit(/本次退场不包含该设备/);
  await expect(text(page, 'SN0030003')).toBeHidden();
  await removeFromExit(/本次退场申请将被取消/);
  await expect(text(page, '暂无数据')).toBeVisible();
  await button(page, '返回').click();
  await expect(text(page, '已取消')).toBeVisible();
});

test('an exit cannot be cancelled while its signed paper is waiting for approval', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await text(page, '退场').click();
  await tab(page, '待确认').click();
  await page.getByRole('link').filter({ visible: true, hasText: '苏州博建' }).first().click();
  const upload = async () => {
    await text(page, '退场设备清单').click();
    await tab(page, '待确认退场').click();
    await check(page, '全选');
    await button(page, '上传确认单').click();
    await page.getByText('请选择客户确认人', { exact: true }).filter({ visible: true }).click();
    await page.getByRole('menuitem').last().click();
    await text(page, '上传图片').click();
    await addPicture(page, '拍照');
    await button(page, '提交').click();
    await expect(text(page, '纸质确认单已上传，请等待调度审核')).toBeVisible();
    await button(page, '返回').click();
  };
  const openConfirmation = async () => {
    await button(page, '返回').click();
    await text(page, '退场确认单').click();
    await tab(page, '待审核').click();
    await page.getByRole('link').filter({ visible: true, hasText: '苏州博建' }).first().click();
  };

  await upload();
  await act(page, '取消');
  await expect(page.getByText(/存在待审核的纸质确认单/)).toBeVisible();
  await button(page, '确定').click();
  await openConfirmation();
  await button(page, '驳回').click();
  await page.getByPlaceholder('填写驳回原因').fill('照片不清晰');
  await button(page, '确定').click();
  await expect(text(page, '照片不清晰')).toBeVisible();

  await text(page, /^TC\d+$/).click();
  await upload();
  await button(page, '返回').click();
  await openConfirmation();
  await button(page, '审核通过').click();
  await button(page, '确认').click();
  await expect(button(page, '审核通过')).toBeHidden();
  await text(page, /^TC\d+$/).click();
  await expect(text(page, '回仓中')).toBeVisible();
});
