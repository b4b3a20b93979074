import { expect } from '@playwright/test';
import { test } from './journey';

test('the back button closes menus and screens, and leaves the app only when it is pressed twice', async ({
  system,
  turnOn,
}) => {
  test.skip(system === 'ios', 'iPhones have no back button.');
  const ended: string[] = [];
  const phone = turnOn({ 'DeviceEventManager.invokeDefaultBackPressHandler': () => ended.push('ended') });
  await phone.signIn();
  await phone.press('客户管理');
  await phone.press('更多操作');
  await phone.find('转派');
  phone.back();
  expect(await phone.texts()).not.toContain('转派');
  await phone.find('大区销售');
  phone.back();
  await phone.find('转租管理');

  phone.back();
  await phone.find('再次触发退出APP！');
  expect(ended).toEqual([]);
  phone.back();
  expect(ended).toEqual(['ended']);
});
