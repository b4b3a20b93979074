import { expect } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

test("the browser's back button works like the back button of a phone", async ({ page }) => {
  // The app was last closed in the CRM tab, where the back button gives no warning.
  await page.addInitScript(() => {
    if (location.host) localStorage.setItem('diduda_tab_flag', '{"value":{"inDidudaTab":true}}');
  });
  await signIn(page);
  // A new page, in which the user hasn't pressed anything yet.
  await page.goto('about:blank');
  await page.goto('/');
  await page.getByText('客户管理', { exact: true }).click();
  await page.getByRole('button', { name: '更多操作' }).first().click();
  await expect(page.getByText('新建企业客户')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('新建企业客户')).toBeHidden();

  // An open filter closes when the app opens another screen, and doesn't swallow the next press of the back button.
  await page.getByRole('button', { name: '所在城市' }).click();
  await expect(page.getByText('全国')).toBeVisible();
  await page.evaluate(() => $navigate('Setting'));
  await page.goBack();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
  await expect(page.getByText('全国')).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: '转租管理' })).toBeVisible();

  // On the home tabs the first press only warns, the second one leaves the app.
  await page.goBack();
  await expect(page.getByText('再次触发退出APP！')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('pressing back while the page is busy doesn’t leave the app', async ({ page, context }) => {
  await signIn(page);
  await page.getByText('客户管理', { exact: true }).click();
  await page.getByText('王建国').click();
  await expect(page.getByRole('heading', { name: '客户详情' })).toBeVisible();

  const browser = await context.newCDPSession(page);
  const { currentIndex, entries } = await browser.send('Page.getNavigationHistory');
  const busy = page.evaluate(() => {
    const end = performance.now() + 1000;
    while (performance.now() < end);
  });
  for (const presses of [1, 2]) {
    const { id } = entries[currentIndex - presses]!;
    await browser.send('Page.navigateToHistoryEntry', { entryId: id });
  }
  await busy;
  await expect(page.getByRole('tab', { name: '转租管理' })).toBeVisible();
});

test('after going back, the app adds history entries only on a real press, as browsers skip all others', async ({
  page,
}) => {
  await signIn(page);
  await page.getByText('客户管理', { exact: true }).click();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
  await page.goBack();
  const place = () => page.evaluate(() => JSON.stringify(history.state));
  const before = await place();
  await page.keyboard.press('Alt');
  await page.evaluate(async () => {
    const isHeard = new Promise(resolve => window.addEventListener('message', resolve, { once: true }));
    window.postMessage('from a frame');
    await isHeard;
  });
  expect(await place()).toBe(before);
  await page.getByText('客户管理', { exact: true }).click();
  expect(await place()).not.toBe(before);
});
