import { expect } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

test("the browser's back button is the phone's", async ({ page }) => {
  // The app was last ended in the CRM tab, where the button gives no warning.
  await page.addInitScript(() => {
    if (location.host) localStorage.setItem('diduda_tab_flag', '{"value":{"inDidudaTab":true}}');
  });
  await signIn(page);
  // Nobody has pressed anything in this page yet.
  await page.goto('about:blank');
  await page.goto('/');
  await page.getByText('客户管理', { exact: true }).click();
  await page.getByRole('button', { name: '更多操作' }).first().click();
  await expect(page.getByText('新建企业客户')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('新建企业客户')).toBeHidden();

  // An open filter closes with its screen, and takes no press of the next one.
  await page.getByRole('button', { name: '所在城市' }).click();
  await expect(page.getByText('全国')).toBeVisible();
  await page.evaluate(() => $navigate('Setting'));
  await page.goBack();
  await expect(page.getByRole('heading', { name: '客户管理' })).toBeVisible();
  await expect(page.getByText('全国')).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('tab', { name: '转租管理' })).toBeVisible();

  // At home it leaves the app, but not by accident.
  await page.goBack();
  await expect(page.getByText('再次触发退出APP！')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('presses that the busy page can’t hear yet don’t leave the app', async ({ page, context }) => {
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

test('after a step back only a press adds to the history, or the real button would pass over all of it', async ({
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
