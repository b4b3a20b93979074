import { expect } from '@playwright/test';
import { test } from './journey';
import { option, text } from './onScreen';
import { signIn } from './signIn';

test('a press applies to the record on which it began, even if the list changes', async ({ page }) => {
  await signIn(page);
  await text(page, '客户管理').click();
  const first = page.getByRole('link').first();
  await expect(first).toContainText('王建国');

  let answer = () => {};
  const delayed = new Promise<void>(resolve => (answer = resolve));
  await page.route('**/page-customer*', route => delayed.then(() => route.continue()));
  const asked = page.waitForRequest('**/page-customer*');
  const answered = page.waitForResponse('**/page-customer*');
  await page.getByRole('textbox').last().fill('李');
  await asked;
  await first.getByLabel('更多操作').hover();
  await page.mouse.down();
  answer();
  await answered;
  await expect(text(page, '共3个客户信息')).toBeVisible();
  await page.mouse.up();
  await option(page, '编辑').click();
  await expect(page.getByRole('heading', { name: '编辑客户' })).toBeVisible();
  await expect(text(page, '13916000000')).toBeVisible();
  await page.goBack();
  await expect(first).toContainText('李');

  // A press that the user cancels by releasing it elsewhere doesn't delay the list's next update.
  await first.hover();
  await page.mouse.down();
  await page.mouse.move(180, 20);
  await page.mouse.up();
  await page.getByRole('textbox').last().fill('王');
  await expect(first).toContainText('王', { timeout: 3000 });
});

test('a double tap on the menu button of a row doesn’t open the record', async ({ page }) => {
  await signIn(page);
  await text(page, '客户管理').click();
  const { x, y } = (await page.getByRole('link').first().getByLabel('更多操作').boundingBox())!;
  for (let taps = 0; taps < 2; taps++) await page.touchscreen.tap(x + 5, y + 5);
  await expect(option(page, '编辑')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
});

test('a list keeps its scroll position, even if a row is pressed while the list is still scrolling', async ({
  page,
}) => {
  await signIn(page);
  await text(page, '客户管理').click();
  const rows = page.getByRole('link');
  await rows.filter({ hasText: '朱光明' }).scrollIntoViewIfNeeded();
  await expect(rows.filter({ hasText: '马秀兰' })).toBeAttached();
  const row = rows.filter({ hasText: '吴桂英' });
  await row.evaluate((card: HTMLElement) => {
    card.scrollIntoView();
    requestAnimationFrame(() => card.click());
  });
  await expect(page.getByRole('heading', { name: '客户详情' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
  await expect(row).toBeInViewport();
});
