import { expect } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

test('a BD signs in, stays signed in, and is signed out by a login elsewhere', async ({ page, browser }) => {
  await signIn(page);
  await expect(page.getByRole('tab')).toHaveText(['转租管理', '联营管理', 'CRM', '我的']);

  await page.reload();
  await expect(page.getByRole('tab', { name: '转租管理' })).toBeVisible();

  const elsewhere = await browser.newPage();
  await signIn(elsewhere);
  await page.reload();
  await expect(page.getByText('您的账号已在其他地方登录。')).toBeVisible();
  await expect(page.getByPlaceholder('请输入手机号')).toBeVisible();
  // The user's consent to the agreements is kept.
  await expect(page.getByRole('checkbox')).toBeChecked();
});

test('a user without the business tabs sees only two tabs', async ({ page }) => {
  await signIn(page, '13800000004');
  await expect(page.getByRole('tab')).toHaveText(['CRM', '我的']);
});

test('the agreements can be read before the user accepts them', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('dialog').getByText('隐私政策').last().click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: '隐私政策' })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('dialog')).toBeVisible();
});
