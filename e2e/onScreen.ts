import { expect, type Page } from '@playwright/test';

// These find what the user sees. As covered screens and tabs rendered in advance are also in the page, several elements
// may have the same name. The last one is in front.

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

export const option = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true }).last();

export const tab = (page: Page, name: string) => page.getByRole('tab', { name }).last();

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();

export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true }).last();

/** Opens an empty field by its placeholder, and chooses from its list, level by level. */
export async function choose(page: Page, placeholder: string, ...path: string[]): Promise<void> {
  await page.getByText(placeholder, { exact: true }).filter({ visible: true }).first().click();
  for (const name of path) await option(page, name).click();
}

/** Adds a picture once the app has asked for its source. */
export async function addPicture(page: Page, source: '拍照' | '从相册选择'): Promise<void> {
  const chooser = page.waitForEvent('filechooser');
  await text(page, source).click();
  // The smallest possible GIF.
  const buffer = Buffer.from('R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==', 'base64');
  await (await chooser).setFiles({ name: 'picture.gif', mimeType: 'image/gif', buffer });
}

/** Does what people outside the app do, on the gateway's page for that. `record` is part of the option to choose. */
export async function actOutside(page: Page, action: string, record: string): Promise<void> {
  const other = await page.context().newPage();
  await other.goto('/outside');
  const form = other
    .locator('form')
    .filter({ has: other.getByRole('button', { name: action, exact: true }) });
  const choice = form.locator('option').filter({ hasText: record });
  await form.locator('select').selectOption(await choice.getAttribute('value'));
  await form.getByRole('button').click();
  await expect(other.getByText(`已完成：${action}`)).toBeVisible();
  await other.close();
}
