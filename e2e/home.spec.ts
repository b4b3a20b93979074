import { expect } from '@playwright/test';
import { test } from './journey';
import { actOutside } from './onScreen';
import { signIn } from './signIn';

test('a BD checks the figures on the home tab, reads the messages and signs out', async ({ page }) => {
  await signIn(page);
  const customers = page.getByRole('button', { name: /^客户储备 \d+$/ });
  const count = /\d+/.exec((await customers.getAttribute('aria-label')) ?? '')?.[0];
  await customers.click();
  await expect(page.getByText(`共${count}个客户信息`)).toBeVisible();
  await expect(page).toHaveTitle('澜栖运营端');
  await page.getByLabel('返回').click();

  await actOutside(page, '发送一条消息', '陈志远');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('tab', { name: '转租管理' }).click();
  await page.getByRole('button', { name: /^消息，\d+条未读$/ }).click();
  await page.getByRole('button', { name: '全部已读' }).click();
  await page.getByRole('button', { name: '确认', exact: true }).click();
  await expect(page.getByText('操作成功！')).toBeVisible();
  await expect(page.getByLabel('未读')).toHaveCount(0);
  await page.getByLabel('返回').click();
  await expect(page.getByRole('button', { name: '消息', exact: true })).toBeVisible();

  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByLabel('设置').click();
  await page.getByRole('button', { name: '退出登录' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
});
