import { expect } from '@playwright/test';
import { groupBy } from 'es-toolkit';
import type { FeatureScreen } from '@/services/screens';
import { flawsOf } from './flaws';
import { test } from './journey';
import type { Layout } from './Layout';
import { OPENED_BY, OPENED_WITH } from './screenParams';
import type { Phone } from './Phone';

/** Longer than any phone is wide. That it is found shows that others would be. */
const longHint = expect.stringMatching(
  /^(League)?Order: 可输入客户名称、订单编号、签约人名称、签约人手机号 is cut.*$/,
);

/** Opens each screen, then what the first row of its list leads to. Tells what was wrong with them. */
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
    // Where a record doesn't load, for whatever reason, there is a button to try again.
    const isEmpty = params
      ? texts.includes('刷新')
      : texts.includes('记录不存在或已被删除') && !(name in OPENED_WITH);
    if (isEmpty) {
      const said = texts.join(' | ');
      failed.push(`${name} shows no record: "${said}". openedWith.ts names one, and who may see it`);
    }
    const row = phone.screen.firstRow;
    if (row) {
      phone.touch(row);
      await look(`${name}, first row`);
      // A question stays until it is answered, wherever the app goes.
      if (phone.windows.foremost) phone.back();
    }
    phone.app.$navigate('Tab');
  }
  await phone.pass(1000);
  expect(phone.windows.count).toBe(0);
  return failed;
}

for (const [width, height] of [
  [375, 812],
  [360, 640],
  [412, 915],
] as const)
  test.describe(`on ${width} × ${height}`, () => {
    test.skip(({ system }) => system === 'ios' && width !== 375, 'No iPhone is that wide.');

    test('each screen opens without an error and fits, by itself and from the first row of each list', async ({
      layOut,
    }) => {
      const { phone, layout } = layOut(width, height);
      // Looks after customers and merchants, and reviews.
      await phone.signIn({ mobile: '13800000007' });
      const { names } = phone.screen;
      expect(names.length).toBeGreaterThan(100);
      const screens = names.slice(names.indexOf('Tab') + 1).map((name): [string] => [name]);
      expect(await visit(phone, layout, screens)).toEqual([longHint, longHint]);
    });

    test('each screen fits with the record that it is for', async ({ layOut }) => {
      const screens = Object.entries(OPENED_WITH);
      const byUser = groupBy(screens, ([name]) => OPENED_BY[name as FeatureScreen] ?? '13800000001');
      const failed: string[] = [];
      for (const [mobile, own] of Object.entries(byUser)) {
        const { phone, layout } = layOut(width, height);
        await phone.signIn({ mobile });
        failed.push(...(await visit(phone, layout, own)));
      }
      expect(failed).toEqual([]);
    });
  });
