import { expect } from '@playwright/test';
import { test } from './journey';

test('dialogs on top of each other all close when the user is signed out', async ({ turnOn }) => {
  const phone = turnOn();
  await phone.signIn();
  const { $alert, $reset } = phone.app;
  void $alert('下面');
  await phone.find('下面');
  void $alert('上面');
  await phone.find('上面');
  expect(phone.windows.count).toBe(2);

  $reset('Login');
  await phone.find('获取验证码');
  expect(phone.windows.count).toBe(0);
  void $alert('之后');
  await phone.press('确定');
  expect(await phone.texts()).not.toContain('之后');
});
