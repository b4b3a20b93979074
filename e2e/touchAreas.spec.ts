import { expect, type Locator } from '@playwright/test';
import { test } from './journey';
import { signIn } from './signIn';

/** Taps just outside a control, to the left and below, as a thumb does. */
async function pressBeside(control: Locator): Promise<void> {
  const { x, y, height } = (await control.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  await control.page().touchscreen.tap(x - 9, y + height / 2 + 18);
}

test('a tap just outside a small button presses the button, not the record behind it', async ({ page }) => {
  await signIn(page, '13800000002');
  await page.getByRole('button', { name: /^商户储备/ }).click();
  const firstCard = page.getByRole('link').first();
  await pressBeside(firstCard.getByLabel('更多操作'));
  await page.getByRole('menuitem', { name: '编辑' }).click();
  await expect(page.getByRole('heading', { name: '编辑企业员工商户' })).toBeVisible();
  await pressBeside(page.getByLabel('返回').last());
  await expect(firstCard).toBeVisible();
});
