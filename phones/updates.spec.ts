import { expect } from '@playwright/test';
import { HotUpdates } from './HotUpdates';
import { test } from './journey';

test('an update that is accepted in the settings starts with the way home', async ({ turnOn }) => {
  const updates = new HotUpdates();
  const asked: string[] = [];
  const phone = turnOn({
    ...updates.answers,
    // The system's own dialogs. The second button accepts.
    'CodePushDialog.showDialog': (title: string, ...rest: unknown[]) => {
      asked.push(title);
      (rest[3] as (button: number) => void)(1);
    },
    'AlertManager.alertWithArgs': ({ title }: { title: string }, answer: (button: number) => void) => {
      asked.push(title);
      answer(1);
    },
  });
  await phone.signIn();
  phone.app.$navigate('Setting');
  updates.release = { label: 'v2', description: '更快' };
  await phone.press('补丁版本');
  await phone.pass(1000);
  expect([asked, updates.restarts]).toEqual([['发现新补丁'], 0]);
  phone.app.$goBack();
  await phone.pass(1000);
  expect(updates.restarts).toBe(1);
});
