import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { addPicture, button, choose, option, actOutside, tab, text } from './onScreen';
import { signIn } from './signIn';

// The app sends its location when it looks up a label.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.03, longitude: 121.22 } });

const DELIVERY_BD = '13800000003';

async function openOrder(page: Page, code: string) {
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill(code);
  await text(page, code).click();
}

const check = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true }).last().click();

async function fillInTerms(page: Page) {
  await page.getByPlaceholder('填写现场接收人').fill('罗淑芬');
  await page.getByPlaceholder('填写联系电话').fill('13918000325');
  await text(page, '请选择日期').click();
  await button(page, '确定').click();
  await page.getByPlaceholder('填写往返运费').fill('1200');
  await button(page, '提交').click();
  await expect(text(page, '提交成功！')).toBeVisible();
}

/** Applies for the entry of two platforms of the order. */
async function apply(page: Page) {
  await button(page, '更多操作').click();
  await option(page, '发起进场').click();
  await check(page, '12米 剪叉式平台');
  await page.getByRole('textbox').filter({ visible: true }).first().fill('2');
  await button(page, '下一步').click();

  await fillInTerms(page);
  await expect(text(page, '待发车')).toBeVisible();
}

/** Fills in the vehicle, and loads a machine without a label, which is entered by its number. */
async function load(page: Page) {
  await button(page, '去发车').click();
  await page.getByPlaceholder('填写运输车牌号').fill('沪B88001');
  await page.getByPlaceholder('填写司机电话').fill('13900002222');
  await text(page, '添加设备').click();
  await text(page, '添加其他设备').click();
  await page.getByPlaceholder('填写设备编号').fill('SN77001');
  await button(page, '确认添加').click();
}

/** Loads that machine and one with a label, and sends the vehicle off. */
async function depart(page: Page) {
  await load(page);
  await text(page, '添加设备').click();
  await text(page, '扫描二维码').click();
  await button(page, '输入二维码ID').click();
  await page.getByPlaceholder('请手动输入二维码').fill('10000005');
  await text(page, '确认').click();
  await button(page, '确认添加').click();
  await button(page, '确认发车').click();
  await expect(text(page, '待交付')).toBeVisible();
}

test('the machines of a signed order arrive on the site, and their rent starts when the customer confirms it', async ({
  page,
}) => {
  await signIn(page, DELIVERY_BD);
  await openOrder(page, 'DD350021');
  await apply(page);
  await actOutside(page, '调度通知商户进场', '松江区中学迁建工程');

  await text(page, '0家').click();
  await text(page, /^商户编码/).click();
  await depart(page);

  // From the notice back to the application, and on to its machines.
  await text(page, /^JC\d+$/).click();
  await text(page, '进场设备清单').click();
  await check(page, '全选');
  await button(page, '确认到达').click();
  await button(page, '确定').click();
  await button(page, '确定').click();
  await expect(text(page, '暂无数据')).toBeVisible();

  await tab(page, '已到达').click();
  await button(page, '扫码核对').click();
  await button(page, '输入二维码ID').click();
  await page.getByPlaceholder('请手动输入二维码').fill('10000005');
  await text(page, '确认').click();
  await expect(text(page, '已核对')).toBeVisible();
  await check(page, '全选');
  await button(page, '发起进场确认').click();
  await button(page, '提交').click();

  await tab(page, '待确认进场').click();
  await button(page, '提醒客户确认').click();
  await button(page, '发送短信通知').click();
  await expect(text(page, '短信已发送！')).toBeVisible();
  await actOutside(page, '客户确认进场', '松江区中学迁建工程');

  await button(page, '返回').click();
  await text(page, 'DD350021').click();
  await expect(page.getByText('在租中：2')).toBeVisible();
  await tab(page, '履约设备').click();
  await text(page, 'SN77001').click();
  await tab(page, '进场信息').click();
  await text(page, /^JQ\d+$/).click();
  await expect(text(page, '电子确认单')).toBeVisible();
  await button(page, '返回').click();
  await text(page, /^JT\d+$/).click();
  await expect(text(page, '进场完成')).toBeVisible();
});

test('a joint venture applies for the entry of a machine that has not come yet', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await tab(page, '联营管理').click();
  await text(page, '订单').click();
  await page.getByPlaceholder('可输入客户名称').fill('DD370005');
  await expect(text(page, '1')).toBeVisible();
  await page.getByText('签约人').filter({ visible: true }).first().click();
  await button(page, '更多操作').click();
  await option(page, '发起进场').click();
  await check(page, '25吨 汽车起重机');
  await button(page, '下一步').click();
  await button(page, '继续进场').click();
  await fillInTerms(page);
  await expect(text(page, '订单详情')).toBeVisible();
});

/** Opens the machines of an application that are in this state. */
async function openMachines(page: Page, applyCode: string, state: string) {
  await text(page, '进场').click();
  await page.getByPlaceholder('搜索客户名称、编码、工程名称').first().fill(applyCode);
  await expect(page.getByText(/^共1条进场申请$/).first()).toBeVisible();
  await page.getByRole('link').filter({ visible: true }).first().click();
  await text(page, '进场设备清单').click();
  await tab(page, state).click();
}

async function scan(page: Page, name: string, digits: string) {
  // For up to half a second after a screen has closed, the spot that was pressed last ignores presses.
  await expect(async () => {
    await button(page, name).click();
    await button(page, '输入二维码ID').click({ timeout: 2000 });
  }).toPass();
  await page.getByPlaceholder('请手动输入二维码').fill(digits);
  await text(page, '确认').click();
}

/** A button of the web page that opens when the scanned machine isn't accepted. */
const answer = (page: Page, name: string) =>
  page.locator('iframe').last().contentFrame().getByRole('button', { name });

test('an entry confirmed on paper is complete once the dispatcher has approved it', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await openMachines(page, 'JC440008', '待确认进场');
  const upload = async () => {
    await check(page, '全选');
    await button(page, '上传确认单').click();
    await choose(page, '请选择客户确认人', '罗国庆13917425474');
    await text(page, '上传图片').click();
    await addPicture(page, '拍照');
    await button(page, '提交').click();
    await expect(text(page, '纸质确认单已上传，请等待调度审核')).toBeVisible();
  };
  const openConfirmation = async () => {
    await text(page, '进场确认单').click();
    await tab(page, '待审核').click();
    await page.getByRole('link').filter({ visible: true, hasText: '深圳盛世' }).click();
  };

  await upload();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await openConfirmation();
  await button(page, '驳回').click();
  await page.getByPlaceholder('填写驳回原因').fill('照片不清晰');
  await button(page, '确定').click();
  await expect(text(page, '照片不清晰')).toBeVisible();

  await text(page, 'JC440008').click();
  await text(page, '进场设备清单').click();
  await tab(page, '待确认进场').click();
  await upload();
  for (let screens = 3; screens; screens--) await button(page, '返回').click();
  await openConfirmation();
  await button(page, '审核通过').click();
  await button(page, '确认').click();
  await expect(button(page, '审核通过')).toBeHidden();
  await text(page, 'JC440008').click();
  await expect(text(page, '进场完成')).toBeVisible();
});

test('a machine can replace the announced one if it is suitable', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await openMachines(page, 'JC440012', '已到达');
  await scan(page, '扫码核对', '10000003');
  await expect(answer(page, '拒绝进场')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(text(page, '二维码异常')).toBeVisible();

  await scan(page, '重新核对', '10000008');
  await answer(page, '确认更换').click();
  await expect(text(page, '已核对')).toBeVisible();
  await expect(text(page, '10000008')).toBeVisible();
});

test('after a machine has been refused on the site, another one can be sent', async ({ page }) => {
  await signIn(page, DELIVERY_BD);
  await openMachines(page, 'JC440012', '已到达');
  await scan(page, '扫码核对', '10000007');
  await answer(page, '拒绝进场').click();
  await choose(page, '请选择', '设备故障');
  await button(page, '确认').click();
  await expect(text(page, '暂无数据')).toBeVisible();

  await button(page, '返回').click();
  await text(page, '1家').click();
  await text(page, /^商户编码/).click();
  await load(page);
  await button(page, '确认发车').click();
  await expect(text(page, '待交付')).toBeVisible();
});
