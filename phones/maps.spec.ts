import { expect } from '@playwright/test';
import { test } from './journey';

test('screens with a map still open when the map cannot start', async ({ turnOn }) => {
  const phone = turnOn({
    // This happens on an iPhone if the build has no key for the map.
    'ExpoGaodeMap.initSDK': () => {
      throw new Error('未提供 API Key');
    },
  });
  await phone.signIn();
  phone.app.$navigate('NewProject');
  await phone.find('新增工程');
  expect(await phone.texts()).not.toContain('页面出错了');
});
