import { expect } from '@playwright/test';
import { flawsOf } from './flaws';
import { test } from './journey';

/** Longer than any phone is wide. That it is found shows that others would be. */
const longHint = expect.stringMatching(
  /^(League)?Order: 可输入客户名称、订单编号、签约人名称、签约人手机号 is cut.*$/,
);

for (const [width, height] of [
  [375, 812],
  [360, 640],
  [412, 915],
] as const)
  test(`each screen opens without an error and fits ${width} × ${height}, by itself and from the first row of each list`, async ({
    system,
    layOut,
  }) => {
    test.skip(system === 'ios' && width !== 375, 'No iPhone is that wide.');
    const { phone, layout } = layOut(width, height);
    // Looks after customers and merchants, and reviews.
    await phone.signIn({ mobile: '13800000007' });
    const failed: string[] = [];
    const look = async (where: string) => {
      const texts = await phone.texts().catch((error: Error) => [error.stack]);
      const errors = [...phone.errors.splice(0), ...texts.filter(text => text === '页面出错了')];
      errors.push(...flawsOf(layout));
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
    expect(failed).toEqual([longHint, longHint]);
  });
