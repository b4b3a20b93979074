import { expect } from '@playwright/test';
import { HotUpdates } from './HotUpdates';
import { test } from './journey';
import type { Answers } from './nativeModules';
import type { Phone } from './Phone';

const [DECLINE, ACCEPT] = [0, 1];

/** The system's own dialogs: each title is noted, and the same button pressed. */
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

test('an update that is accepted in the settings starts with the way home', async ({ turnOn }) => {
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

test('a new release works once the first screen stands, before the server has answered', async ({
  turnOn,
}) => {
  const updates = new HotUpdates();
  const phone = turnOn({ ...updates.answers, 'Networking.sendRequest': () => undefined });
  await phone.advanceTime(1000);
  expect(updates.isConfirmed).toBe(true);
});

test('a release that has failed is offered by hand, and the running one stays until the user agrees', async ({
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

test('a release that runs since its second try goes only when it is asked for anew', async ({ turnOn }) => {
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

test('a declined update is offered again when the user comes back, but not from the camera', async ({
  system,
  turnOn,
}) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  /** A window of Android's, for which it leaves the app. The answer comes before the app is back. */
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
