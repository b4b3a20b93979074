import { expect, type Page, test } from '@playwright/test';
import { signIn } from './signIn';

/** A colleague of the sample accounts, so that no other journey signs in as them. */
const MERCHANT_BD = '13800000008';
const FREE_LABEL = '10000003';

// A label is looked up with the place where it is.
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.23, longitude: 121.47 } });

const photo = {
  name: 'photo.gif',
  mimeType: 'image/gif',
  buffer: Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64'),
};

async function enterLabel(page: Page) {
  await page.getByRole('button', { name: '输入二维码ID' }).click();
  await page.getByPlaceholder('请手动输入二维码').fill(FREE_LABEL);
  await page.getByText('确认', { exact: true }).click();
}

async function photograph(page: Page, side: string) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: `添加${side}照片` }).click();
  await page.getByText('从相册选择').click();
  await (await chooser).setFiles(photo);
  await expect(page.getByRole('button', { name: `删除${side}` })).toBeVisible();
}

test('a device gets a label, is offered to customers, and gives the label back', async ({ page }) => {
  await signIn(page, MERCHANT_BD);
  await page.getByText('商户管理', { exact: true }).click();
  await page.getByText('上海联创机械租赁有限公司').click();
  await page.getByLabel('更多').last().click();
  await page.getByText('扫一扫').click();
  await enterLabel(page);

  await page.getByRole('button', { name: '前往添加' }).click();
  await page.locator('iframe').last().contentFrame().getByRole('button', { name: '小型挖掘机' }).click();
  await page.getByRole('button', { name: '其他' }).click();
  await page.getByText('SN0010002').click();
  for (const side of ['正面', '背面', '两侧-1', '两侧-2', '铭牌']) await photograph(page, side);
  await page.getByRole('button', { name: '提交信息' }).click();
  await expect(page.getByText('设备唯一编号：SN0010002')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();

  await expect(page.getByText('该设备已绑定成功')).toBeVisible();
  await page.getByRole('button', { name: '操作设备上架' }).click();
  await expect(page.getByText('该设备已上架成功')).toBeVisible();

  await page.getByRole('button', { name: '绑定下一个设备' }).click();
  await enterLabel(page);
  await page.getByRole('button', { name: '解除绑定' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByText('解绑成功')).toBeVisible();
  await expect(page.getByRole('tab', { name: '设备供给', selected: true })).toBeVisible();
});
