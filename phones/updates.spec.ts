import { expect } from '@playwright/test';
import { HotUpdates } from './HotUpdates';
import { test } from './journey';
import type { Answers } from './nativeModules';
import type { Phone } from './Phone';

const [DECLINE, ACCEPT] = [0, 1];

/** Answers all dialogs of the system with the same button, and adds their titles to `asked`. */
function dialogs(asked: string[], button: number): Answers {
  const choose = (title: string, answer: (button: number) => void) => {
    asked.push(title);
    answer(button);
  };
  return {
    'CodePushDialog.showDialog': (title: string, ...rest: unknown[]) => choose(title, rest[3] as never),
    'AlertManager.alertWithArgs': ({ title }: { title: string }, answer: () => void) => choose(title, answer),
  };
}

const leave = (phone: Phone) => phone.emit('appStateDidChange', { app_state: 'background' });
const comeBack = (phone: Phone) => phone.emit('appStateDidChange', { app_state: 'active' });

test('an accepted update restarts the app only when the home tabs are in front', async ({ turnOn }) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  const phone = turnOn({ ...updates.answers, ...dialogs(asked, ACCEPT) });
  await phone.signIn();
  phone.app.$navigate('Setting');
  updates.release = { label: 'v2', description: '更快' };
  await phone.press('补丁版本');
  await phone.advanceTime(1000);
  expect([asked, updates.restarts]).toEqual([['发现新补丁'], 0]);
  phone.app.$goBack();
  await phone.advanceTime(1000);
  expect(updates.restarts).toBe(1);
});

test('a new release is confirmed as working once the first screen is shown, before the server responds', async ({
  turnOn,
}) => {
  const updates = new HotUpdates();
  const phone = turnOn({ ...updates.answers, 'Networking.sendRequest': () => undefined });
  await phone.advanceTime(1000);
  expect(updates.isConfirmed).toBe(true);
});

test('a manual check offers a failed release again, and the running one stays until the user agrees', async ({
  turnOn,
}) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  const running = { label: 'v1', packageHash: 'v1', appVersion: '1.0.0' };
  updates.running = running;
  updates.release = { label: 'v2', description: '更快' };
  updates.failed = 'v2';
  const phone = turnOn({ ...updates.answers, ...dialogs(asked, DECLINE) });
  await phone.signIn();
  expect(asked).toEqual([]);
  phone.app.$navigate('Setting');
  await phone.press('补丁版本');
  await phone.advanceTime(1000);
  expect([asked, updates.running]).toEqual([['发现新补丁'], running]);
});

test('a running release that has failed before is only removed by a manual check', async ({ turnOn }) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  updates.running = { label: 'v2', packageHash: 'v2', appVersion: '1.0.0' };
  updates.release = { label: 'v2', description: '更快' };
  updates.failed = 'v2';
  const phone = turnOn({ ...updates.answers, ...dialogs(asked, DECLINE) });
  await phone.signIn();
  phone.app.$navigate('Setting');
  await phone.find(`${phone.system}-v2`);
  expect(updates.running).toBeDefined();
  await phone.press('补丁版本');
  await phone.advanceTime(1000);
  expect([asked, updates.running]).toEqual([['发现新补丁'], undefined]);
});

test('a declined update is offered again when the user returns to the app, but not when the camera closes', async ({
  system,
  turnOn,
}) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  /** Shows a window of the system. Android leaves the app for it, and answers before the app is active again. */
  const inFront = async (answer: object) => {
    if (system === 'android') leave(phone);
    await phone.windows.show(undefined);
    if (system === 'android') void Promise.resolve().then(() => comeBack(phone));
    return answer;
  };
  const phone = turnOn({
    ...updates.answers,
    ...dialogs(asked, DECLINE),
    'ExponentImagePicker.requestCameraPermissionsAsync': () => inFront({ granted: true }),
    'ExponentImagePicker.launchCameraAsync': () => inFront({ canceled: true, assets: null }),
  });
  updates.release = { label: 'v2', description: '更快' };
  await phone.signIn();
  expect(asked).toHaveLength(1);

  phone.app.$navigate('NewProject');
  await phone.press('业主、总承包、起始结束日期等');
  await phone.press('上传图片');
  await phone.press('拍照');
  await phone.advanceTime(3000);
  expect(asked).toHaveLength(1);

  leave(phone);
  comeBack(phone);
  await phone.advanceTime(1000);
  expect(asked).toHaveLength(2);
});
