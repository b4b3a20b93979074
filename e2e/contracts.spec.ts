import { expect } from '@playwright/test';
import { test } from './journey';
import { button, field } from './onScreen';
import { signIn } from './signIn';

const MERCHANT = '佛山永固机械租赁有限公司';
const SUBJECT = '栎帆设备服务（杭州）有限公司';

test('a contract is created for a merchant, approved, and shared as a link', async ({ page }) => {
  // This user is a merchant BD, who creates the contract, and also a sales BD, who approves it.
  await signIn(page, '13800000007');
  await page.getByText('商户管理', { exact: true }).click();
  await field(page, '搜索').fill('永固');
  await expect(page.getByText('共1个商户信息')).toBeVisible();
  const merchant = page.getByRole('link').filter({ hasText: MERCHANT });
  await merchant.getByRole('button', { name: '更多操作' }).click();
  await page.getByRole('menuitem', { name: '添加新合同' }).click();

  await page.getByText('请选择签约主体').click();
  await page.getByRole('menuitem', { name: SUBJECT }).click();
  await button(page, '提交合同审核').click();
  await expect(page.getByText('创建合同成功')).toBeVisible();
  await expect(page.getByText('待审核')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '返回').click();

  await page.getByText('合同审核', { exact: true }).click();
  const pending = page.getByText(/^待审核：/);
  await expect(pending).toHaveText('待审核：5');
  await page.getByText(MERCHANT).first().click();
  await button(page, '通过').click();
  await button(page, '确认').click();
  await expect(pending).toHaveText('待审核：4');
  await button(page, '返回').click();

  await page.getByText('合同', { exact: true }).click();
  await page.getByRole('tab', { name: '商端合同' }).click();
  await page.getByText(MERCHANT).first().click();
  await expect(page.getByText(SUBJECT)).toBeVisible();
  await button(page, '更多操作').click();
  await page.getByRole('menuitem', { name: '下载带章合同' }).click();
  await expect(page.getByText('该下载地址有效期为30分钟，超过30分钟请重新下载。')).toBeVisible();
  await page.getByText('微信好友').click();
  // A browser has no WeChat.
  await expect(page.getByText('请先安装微信~!')).toBeVisible();
});
