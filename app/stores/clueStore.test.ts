import { signedIn } from '@gateway/signedIn';
import { clueStore } from './clueStore';

const NOW = 1700000000000;
const fields = () => Object.keys(clueStore.devicesFields);

/** Presses "删除设备" of the pair with that suffix. */
const pressDelete = (suffix: string | number) => {
  const field = clueStore.devicesFields[`deviceAmount${suffix}`];
  if (field && 'onRightTitlePress' in field) field.onRightTitlePress(`deviceAmount${suffix}`);
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  clueStore.clear();
});
afterEach(() => jest.useRealTimers());

it('adds and deletes pairs of fields, but keeps the last one', () => {
  const toast = jest.spyOn(globalThis, '$toast');
  const removeData = jest.fn();
  clueStore.devicesRef = { removeData };

  pressDelete(1);
  expect(toast).toHaveBeenCalledWith('至少保留一个设备需求');

  clueStore.addDevice();
  expect(fields()).toHaveLength(4);
  pressDelete(1);
  expect(fields()).toEqual([`deviceCategoryIds${NOW}`, `deviceAmount${NOW}`]);
  expect(removeData).toHaveBeenCalledWith(['deviceAmount1', 'deviceCategoryIds1']);
});

it('shows saved demands, and adds the categories to fields that existed before they were loaded', async () => {
  clueStore.setDevicesData([
    { deviceCategoryIds: ['301', '3011'], deviceCategoryName: '小型挖掘机', deviceAmount: 3 },
    { deviceAmount: 2 },
  ]);
  await signedIn();
  await clueStore.getOptions();
  expect(clueStore.devicesFields).toMatchObject({
    [`deviceCategoryIds${NOW}0`]: {
      defaultValue: { label: '小型挖掘机', value: ['301', '3011'] },
      options: [{ name: '挖掘机' }, {}, {}, {}, {}],
    },
    [`deviceAmount${NOW}0`]: { defaultValue: 3 },
    [`deviceCategoryIds${NOW}1`]: { defaultValue: undefined },
    [`deviceAmount${NOW}1`]: { defaultValue: 2 },
  });
});
