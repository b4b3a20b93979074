import { expect } from '@playwright/test';
import { flawsOf } from './flaws';
import { test } from './journey';

test('a long text is not cut off while it is typed, nor are the months of other years in the date picker', async ({
  system,
  layOut,
}) => {
  const { phone, layout } = layOut(375, 812);
  await phone.signIn();
  phone.app.$navigate('NewVisit', { type: 'CUSTOMER' });
  await phone.type('拜访对象', '欧阳建国、'.repeat(6));
  await phone.advanceTime(1000);
  expect(flawsOf(layout)).toEqual([]);
  const { height } = layout.places.find(({ view }) => view.props.accessibilityLabel === '拜访对象')!;
  // On an iPhone the input keeps its height, and shows the end of the text.
  if (system === 'android') expect(height).toBeGreaterThan(44);

  phone.app.$navigate('ApplySuspensionEdit', { type: 'FORCE', customerOrderId: '350021' });
  await phone.press('报停起始时间，请选择日期');
  await phone.find('选择月日时分');
  expect(flawsOf(layout)).toEqual([]);
});

test('an invalid range is corrected when the filter is confirmed or closed, even while an input has the focus', async ({
  turnOn,
}) => {
  const phone = turnOn();
  await phone.signIn({ mobile: '13800000002' });
  phone.app.$navigate('DeviceList');
  const entered = async () => {
    await phone.press('筛选');
    return [await phone.find('最低价'), await phone.find('最高价')].map(({ props }) => props.text);
  };

  await phone.press('筛选');
  await phone.fill('最高价', '21000');
  await phone.fill('最低价', '99999');
  await phone.press('确定');
  // Some devices have exactly this price.
  await phone.find('小型挖掘机');
  expect(await entered()).toEqual(['21000', '21000']);

  await phone.fill('最低价', '99999');
  phone.back();
  expect(await entered()).toEqual(['21000', '21000']);
});
