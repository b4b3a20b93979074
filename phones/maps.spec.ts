import { expect } from '@playwright/test';
import { test } from './journey';

test('where the map can not start, its screens do without', async ({ turnOn }) => {
  const phone = turnOn({
    // As on an iPhone without a key.
    'ExpoGaodeMap.initSDK': () => {
      throw new Error('未提供 API Key');
    },
  });
  await phone.signIn();
  phone.app.$navigate('NewProject');
  await phone.find('新增工程');
  expect(await phone.texts()).not.toContain('页面出错了');
});
