import { expect } from '@playwright/test';
import { test } from './journey';
import { button, actOutside } from './onScreen';
import { signIn } from './signIn';

test('a bill is confirmed on paper, approved, and paid partly from the balance, partly by payment code', async ({
  page,
}) => {
  await signIn(page);
  await page.getByText('账单', { exact: true }).click();
  await button(page, '账单状态').click();
  await page.getByRole('menuitem', { name: '已出账' }).click();
  await page.getByText('ZD610002').click();
  await expect(page.getByText(/^\d+月账单已正式出账，推送承租方确认$/)).toBeVisible();

  await button(page, '更多操作').click();
  await page.getByRole('menuitem', { name: '上传账单确认件' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('上传文件').click();
  await page.getByText('选择PDF文件').click();
  await (
    await chooser
  ).setFiles({ name: '账单.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await page.getByText('请选择日期').click();
  await button(page, '确定').click();
  await button(page, '确认并提交审批').click();
  await expect(page.getByText('提交成功')).toBeVisible();
  await expect(page.getByText('审批中').last()).toBeVisible();

  await actOutside(page, '账单确认审批通过', '610002');
  await button(page, '返回').click();
  await button(page, '已出账').click();
  await page.getByRole('menuitem', { name: '待支付' }).click();
  await page.getByText('ZD610002').click();
  await expect(page.getByText('账单确认件', { exact: true }).last()).toBeVisible();
  await button(page, '账单支付').click();
  const checkout = page.locator('iframe').last().contentFrame();
  await checkout.getByLabel('余额支付').fill('1000.4');
  await checkout.getByRole('button', { name: '确认支付' }).click();
  await expect(page.getByText('¥4000')).toBeVisible();

  await button(page, '分享收款码图片').click();
  const poster = page.waitForEvent('download');
  await button(page, '分享').click();
  expect((await poster).suggestedFilename()).toBe('收款码.jpg');

  await actOutside(page, '客户扫码付款', '610002 ¥4000');
  await button(page, '返回').click();
  await expect(page.getByText('已支付金额：5000.4元')).toBeVisible();
});
