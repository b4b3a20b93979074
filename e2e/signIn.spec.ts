import { expect } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

test('a BD signs in, is remembered, and makes way for a login elsewhere', async ({ page, browser }) => {
  await signIn(page);
  await expect(page.getByRole('tab')).toHaveText(['转租管理', '联营管理', 'CRM', '我的']);

  await page.reload();
  await expect(page.getByRole('tab', { name: '转租管理' })).toBeVisible();

  const elsewhere = await browser.newPage();
  await signIn(elsewhere);
  await page.reload();
  await expect(page.getByText('您的账号已在其他地方登录。')).toBeVisible();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  // Consent outlives the login.
  await expect(page.getByRole('checkbox')).toBeChecked();
});

test('a user without the business tabs sees two', async ({ page }) => {
  await signIn(page, '13800000004');
  await expect(page.getByRole('tab')).toHaveText(['CRM', '我的']);
});

test('the agreements can be read before anything is agreed to', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('dialog').getByText('隐私政策').last().click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: '隐私政策' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
});
