import { expect } from '@playwright/test';
import { test } from './journey';

test('each screen opens without an error, by itself and from the first row of each list', async ({
  turnOn,
}) => {
  const phone = turnOn();
  // Looks after customers and merchants, and reviews.
  await phone.signIn({ mobile: '13800000007' });
  const failed: string[] = [];
  const look = async (where: string) => {
    const texts = await phone.texts().catch((error: Error) => [error.stack]);
    const errors = [...phone.errors.splice(0), ...texts.filter(text => text === '页面出错了')];
    if (errors.length > 0) failed.push(`${where}: ${errors.join('\n')}`);
  };

  const { names } = phone.screen;
  for (const name of names.slice(names.indexOf('Tab') + 1)) {
    phone.app.$push(name as 'Setting');
    await look(name);
    const row = phone.screen.firstRow;
    if (row) {
      phone.touch(row);
      await look(`${name}, first row`);
    }
    phone.app.$navigate('Tab');
  }
  await phone.pass(1000);
  expect(phone.windows.count).toBe(0);
  expect(names.length).toBeGreaterThan(100);
  expect(failed).toEqual([]);
});
