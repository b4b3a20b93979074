import { expect } from '@playwright/test';
import { test } from './journey';
import { button } from './onScreen';
import { signIn } from './signIn';

test('once the home tabs have loaded, screens also open offline, including their pictures', async ({
  page,
  context,
}) => {
  await signIn(page);
  // The home tabs prefetch the code of all screens in many pieces: wait until no more arrive.
  let latestPiece = Date.now();
  page.on('request', request => {
    if (request.resourceType() === 'script') latestPiece = Date.now();
  });
  await expect.poll(() => Date.now() - latestPiece).toBeGreaterThan(1000);

  const pictures: string[] = [];
  page.on('request', request => request.resourceType() === 'image' && pictures.push(request.url()));
  await context.setOffline(true);
  await page.getByRole('button', { name: '客户管理' }).click();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
  await expect(page.getByText('网络连接错误！')).toBeVisible();
  await context.setOffline(false);
  await button(page, '刷新').click();
  await expect(page.getByText('上海宏远建设工程有限公司')).toBeVisible();
  expect(pictures.filter(address => !address.startsWith('data:'))).toEqual([]);
});
