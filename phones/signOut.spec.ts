import { expect } from '@playwright/test';
import { test } from './journey';
import { storageAnswers } from './systemAnswers';

test('without a connection, a former user’s data stays in the web pages only until the next start', async ({
  turnOn,
  system,
}) => {
  const stored = new Map([['pages_know_user', '{"value":true}']]);
  const start = async (...events: string[]) => {
    const phone = turnOn(storageAnswers(stored));
    await phone.press('同意');
    const page = phone.screen.all.find(({ type }) => type === 'RNCWebView');
    for (const event of events) phone.screen.sendEvent(page!, event);
    await phone.advanceTime(1000);
    return page;
  };
  // Android also reports the end of a page that has failed to load.
  await start(...(system === 'android' ? ['topLoadingFinish'] : []), 'topLoadingError');
  expect(await start('topLoadingFinish')).toBeDefined();
  expect(await start()).toBeUndefined();
});
