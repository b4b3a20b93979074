import { expect } from '@playwright/test';
import { groupBy } from 'es-toolkit';
import type { FeatureScreen } from '@/services/screens';
import { flawsOf } from './flaws';
import { test } from './journey';
import type { Layout } from './Layout';
import { SCREEN_USERS, SCREEN_PARAMS } from './screenParams';
import type { Phone } from './Phone';

/** A known flaw: this placeholder is wider than any phone. Finding it shows that the check works. */
const longHint = expect.stringMatching(
  /^(League)?Order: 可输入客户名称、订单编号、签约人名称、签约人手机号 is cut.*$/,
);

/** Opens each screen, then the first row of its list. Returns all errors and layout flaws. */
async function visit(phone: Phone, layout: Layout, screens: [name: string, params?: object][]) {
  const failed: string[] = [];
  const look = async (where: string) => {
    const texts = await phone.texts().catch((error: Error) => [String(error.stack)]);
    const errors = [...phone.errors.splice(0), ...texts.filter(text => text === '页面出错了')];
    errors.push(...flawsOf(layout));
    if (errors.length > 0) failed.push(`${where}: ${errors.join('\n')}`);
    return texts;
  };

  for (const [name, params] of screens) {
    phone.app.$push(name as 'Setting', params as undefined);
    const texts = await look(name);
    // If a record fails to load, the screen shows a button to try again.
    const isEmpty = params
      ? texts.includes('刷新')
      : texts.includes('记录不存在或已被删除') && !(name in SCREEN_PARAMS);
    if (isEmpty) {
      const said = texts.join(' | ');
      failed.push(
        `${name} shows no record: "${said}". Add one to screenParams.ts, and a user who may see it`,
      );
    }
    const row = phone.screen.firstRow;
    if (row) {
      phone.touch(row);
      await look(`${name}, first row`);
      // A question stays open until it is answered, even if the app opens another screen.
      if (phone.windows.foremost) phone.back();
    }
    phone.app.$navigate('Tab');
  }
  await phone.advanceTime(1000);
  expect(phone.windows.count).toBe(0);
  return failed;
}

for (const [width, height] of [
  [375, 812],
  [360, 640],
  [412, 915],
] as const)
  test.describe(`on ${width} × ${height}`, () => {
    test.skip(({ system }) => system === 'ios' && width !== 375, 'Only Android phones have this width.');

    test('each screen opens without errors or layout flaws, and so does the first row of its list', async ({
      layOut,
    }) => {
      const { phone, layout } = layOut(width, height);
      // This user is both a sales BD and a merchant BD, so that nearly all screens have something to show.
      await phone.signIn({ mobile: '13800000007' });
      const { names } = phone.screen;
      expect(names.length).toBeGreaterThan(100);
      const screens = names.slice(names.indexOf('Tab') + 1).map((name): [string] => [name]);
      expect(await visit(phone, layout, screens)).toEqual([longHint, longHint]);
    });

    test('each screen that needs a record has no layout flaws when it shows one', async ({ layOut }) => {
      const screens = Object.entries(SCREEN_PARAMS);
      const byUser = groupBy(screens, ([name]) => SCREEN_USERS[name as FeatureScreen] ?? '13800000001');
      const failed: string[] = [];
      for (const [mobile, own] of Object.entries(byUser)) {
        const { phone, layout } = layOut(width, height);
        await phone.signIn({ mobile });
        failed.push(...(await visit(phone, layout, own)));
      }
      expect(failed).toEqual([]);
    });
  });
