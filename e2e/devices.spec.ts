import { expect, type Page } from '@playwright/test';
import { test } from './journey';
import { addPicture, button } from './onScreen';
import { signIn } from './signIn';

const FREE_LABEL = '10000003';

// The app sends its location when it looks up a label.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.23, longitude: 121.47 } });

async function enterLabel(page: Page) {
  await button(page, '输入二维码ID').click();
  await page.getByPlaceholder('请手动输入二维码').fill(FREE_LABEL);
  await page.getByText('确认', { exact: true }).click();
}

async function photograph(page: Page, side: string) {
  await button(page, `添加${side}照片`).click();
  await addPicture(page, '从相册选择');
  await expect(button(page, `删除${side}`)).toBeVisible();
}

test('a device is bound to a label, offered to customers, and unbound again', async ({ page }) => {
  await signIn(page, '13800000002');
  await page.getByText('商户管理', { exact: true }).click();
  await page.getByText('上海联创机械租赁有限公司').click();
  await button(page, '更多操作').click();
  await page.getByText('扫一扫').click();
  await enterLabel(page);

  await button(page, '前往添加').click();
  await page.locator('iframe').last().contentFrame().getByRole('button', { name: '小型挖掘机' }).click();
  await button(page, /其他$/).click();
  await page.getByText('SN0010002').click();
  for (const side of ['正面', '背面', '两侧-1', '两侧-2', '铭牌']) await photograph(page, side);
  // A tap closes the large picture.
  await button(page, '铭牌').click();
  const picture = page.getByRole('dialog', { name: '图片' });
  await picture.click();
  await expect(picture).toBeHidden();
  await button(page, '提交信息').click();
  await expect(page.getByText('设备唯一编号：SN0010002')).toBeVisible();
  await button(page, '确定').click();

  await expect(page.getByText('该设备已绑定成功')).toBeVisible();
  await button(page, '操作设备上架').click();
  await expect(page.getByText('该设备已上架成功')).toBeVisible();

  await button(page, '绑定下一个设备').click();
  await enterLabel(page);
  await button(page, '解除绑定').click();
  await button(page, '确定').click();
  await expect(page.getByText('解绑成功')).toBeVisible();
  await expect(page.getByRole('tab', { name: '设备供给', selected: true })).toBeVisible();
});
