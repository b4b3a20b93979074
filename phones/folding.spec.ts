import { expect } from '@playwright/test';
import { test } from './journey';

const sized = (width: number, height: number) => {
  const size = { width, height, scale: 3, fontScale: 1 };
  return { window: size, screen: size };
};
const UNFOLDED = sized(673, 841);
const FOLDED = sized(344, 882);

test('the app has its normal size on an unfolded phone, and keeps entered values when it is unfolded again', async ({
  system,
  turnOn,
}) => {
  test.skip(system === 'ios', 'No iPhone folds.');
  const phone = turnOn({ 'DeviceInfo.getConstants': () => ({ Dimensions: UNFOLDED }) });
  const turnTo = (Dimensions: typeof UNFOLDED) => phone.emit('didUpdateDimensions', Dimensions);
  await phone.signIn();
  await phone.press('客户管理');
  await phone.press('更多操作');
  expect((await phone.find('转派')).props.fontSize).toBe(14);
  // The menu closes, as it would now be next to a different record.
  turnTo(FOLDED);
  expect(await phone.texts()).not.toContain('转派');

  phone.app.$navigate('NewCustomer', { type: 'PERSONAL' });
  await phone.type('请输入签署人姓名（签署需要）', '王建国');
  await phone.press('选择客户级别');
  await phone.find('A级');
  turnTo(UNFOLDED);
  await phone.press('A级');
  expect(await phone.texts()).toEqual(expect.arrayContaining(['王建国', 'A级']));
});
