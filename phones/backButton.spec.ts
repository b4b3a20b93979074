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

test('the error page of the CRM doesn’t cover 返回, the only way back on an iPhone', async ({
  layOut,
  system,
}) => {
  const { phone, layout } = layOut(375, 812);
  await phone.signIn();
  phone.app.$reset('CrmWebView', { uri: 'https://crm.example' });
  const pageTop = async () => {
    await phone.advanceTime(1000);
    return layout.places.find(({ view }) => view.type === 'RNCWebView')?.y;
  };
  const belowBar = await pageTop();
  const page = phone.screen.all.find(({ type }) => type === 'RNCWebView')!;
  const report = (event: string, url: string, data = {}) =>
    phone.screen.sendEvent(page, event, { url, navigationType: 'other', ...data });
  const missing = 'https://crm.example/missing';
  if (system === 'ios') report('topLoadingStart', missing);
  report('topHttpError', missing, { statusCode: 404 });
  if (system === 'android') report('topLoadingStart', missing);
  report('topLoadingFinish', missing);
  expect(await pageTop()).toBe(belowBar);

  if (system === 'ios') {
    // Scripts of the page call `history.replaceState`, then set `location.hash`.
    const moved = 'https://crm.example/moved';
    report('topLoadingFinish', moved);
    report('topLoadingStart', `${moved}#/`);
    report('topLoadingFinish', `${moved}#/`);
    expect(await pageTop()).toBe(belowBar);

    // The user swipes back to a page that works, then forward again.
    report('topLoadingStart', `${moved}#/home`, { navigationType: 'backforward' });
    report('topLoadingFinish', `${moved}#/home`);
    expect(await pageTop()).toBeLessThan(belowBar!);
    report('topLoadingStart', missing, { navigationType: 'backforward' });
    report('topHttpError', missing, { statusCode: 404 });
  }

  report('topLoadingStart', 'https://crm.example/#/');
  report('topLoadingFinish', 'https://crm.example/#/');
  expect(await pageTop()).toBeLessThan(belowBar!);
});
