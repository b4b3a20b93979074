import { expect } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

test('pages of the admin web site open each other, save as the user, and forget the user on sign-out', async ({
  page,
}) => {
  await signIn(page, '13800000002');
  const front = () => page.locator('iframe').last().contentFrame();

  await page.getByText('联系客服', { exact: true }).click();
  await front().getByRole('button', { name: '返回' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);

  await page.evaluate(() =>
    $push('MobileWebView', { uri: '/device/list-new?merchantId=200001', needGobackCallback: true }),
  );
  await front().getByRole('button', { name: '添加仓库' }).click();
  await expect(page.getByText('添加仓库', { exact: true })).toBeVisible();
  await front().getByLabel('仓库名称').fill(`"北'仓"`);
  await front().getByRole('button', { name: '保存' }).click();
  // The page below is notified that the user is back, and reloads.
  await expect(front().getByRole('button', { name: `"北'仓"` })).toBeVisible();

  await page.evaluate(() =>
    $push('MobileWebView', {
      uri: '/device/detail?deviceBaseId=530001',
      actions: [{ key: 'DELETE_DEVICE_INVENTORY', label: '删除' }],
    }),
  );
  await expect(front().getByRole('heading', { level: 2 })).toBeVisible();
  await page.getByRole('button', { name: '更多操作' }).last().click();
  await page.getByText('删除', { exact: true }).click();
  await expect(front().getByRole('heading', { level: 2 })).toHaveCount(0);

  const stored = () => page.evaluate(() => JSON.stringify(localStorage));
  expect(await stored()).toContain('林晓燕');
  await page.evaluate(() => $navigate('Setting'));
  await page.getByRole('button', { name: '退出登录' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await expect.poll(stored).not.toMatch(/林晓燕|ACCESS_TOKEN|AuthorityList/);
});
