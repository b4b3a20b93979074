import { expect } from '@playwright/test';
import { test } from './journey';
import type { View } from './Screen';

/** Whether this is an invisible overlay. Native code leaves out such a view unless `collapsable` is false. */
const keepsTouchesOff = ({ props, children }: View) =>
  children.length === 0 &&
  [props.top, props.right, props.bottom, props.left].every(edge => edge === 0) &&
  props.collapsable === false;

test('while a form checks the stored record before saving, it is blocked, and its other button saves nothing', async ({
  turnOn,
}) => {
  const phone = turnOn();
  await phone.signIn();
  phone.app.$navigate('CreateBusiness', { id: '340001' });
  const submit = await phone.find('提交调度');
  const covers = () => phone.screen.all.filter(keepsTouchesOff).length;
  expect(covers()).toBe(0);

  await phone.network.delayRequests(async () => {
    await phone.press('更新');
    await phone.advanceTime(1000);
    expect(covers()).toBe(1);
    phone.touch(submit);
    await phone.advanceTime(1000);
  });
  await phone.find('操作成功！');
  expect(covers()).toBe(0);
  const saves = phone.network.requestedUrls.filter(address => /business-info\/(commit-)?edit$/.test(address));
  expect(saves).toEqual([expect.stringMatching(/info\/edit$/)]);
});
