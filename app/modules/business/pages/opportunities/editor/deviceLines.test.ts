import type { DeviceDemand } from '../device/DeviceDemand';
import { withKeys, checkLines, upsertLine } from './deviceLines';

const machine: DeviceDemand = {
  deviceCategory: { label: '小型挖掘机', value: '3011' },
  deviceCategoryName: '小型挖掘机',
  deviceParameters: [{ deviceParamId: '30101', deviceParamName: '整机重量', deviceParamValue: '6' }],
  num: 1,
  valuationWay: 'MONTH',
  leasingModel: 'WET_LEASE',
  quoteTax: 'TAX_INCLUSIVE',
  taxRate: 9,
  entryDate: '2026-05-01',
  minimumPrice: 0,
  initPrice: 0,
  taxMonthPrice: 32000,
  taxMachineTeamPrice: 1500,
  leasingDays: 60,
  minimumTime: 0,
  wetLeaseDayWorkTime: 8,
  wetLeaseMonthWorkTime: 240,
  wetLeaseOvertimeFee: 150,
  machineTeamUnitDeviceNum: 1,
  machineTeamUnitOperatorNum: 1,
  wetLeaseNightConstructionCost: 50,
};

test('a saved device replaces its former version, and passes its freight preference on to the matching devices', () => {
  const lines = withKeys([machine, machine, { ...machine, num: 5 }]);
  const [first, second, third] = lines;
  const saved = { ...machine, num: 2, threeOrTwoPreferentialPolicy: true, matchDevices: [third!] };

  expect(upsertLine(lines, saved, first!.key)).toEqual([
    { ...machine, num: 2, threeOrTwoPreferentialPolicy: true, key: first!.key },
    second,
    { ...third, threeOrTwoPreferentialPolicy: true },
  ]);
  const added = upsertLine(lines, saved);
  expect(added).toHaveLength(4);
  expect(added.at(-1)).not.toHaveProperty('matchDevices');
});

test.each<[string, DeviceDemand[], string | undefined, string | undefined]>([
  ['no device', [], '设备不能为空', '设备不能为空'],
  [
    'a device without an entry date',
    [{ ...machine, entryDate: undefined }],
    '请完善设备信息',
    '请完善设备信息',
  ],
  [
    'a device whose tax rate has to be chosen again',
    [{ ...machine, taxRate: null }],
    '设备税率发生变化，请重新确认',
    '设备税率发生变化，请重新确认',
  ],
  [
    'a device without a quantity',
    [{ ...machine, num: undefined }],
    undefined,
    '小型挖掘机租赁台量信息未完善',
  ],
  [
    'a device with an empty parameter',
    [{ ...machine, deviceParameters: [{ ...machine.deviceParameters![0]!, deviceParamValue: '' }] }],
    undefined,
    '小型挖掘机整机重量信息未完善',
  ],
  [
    'the second device of a category, without a fee',
    [machine, { ...machine, wetLeaseOvertimeFee: '' }],
    undefined,
    '第2项小型挖掘机超时费用信息未完善',
  ],
  [
    'a device with a negative amount of work',
    [{ ...machine, valuationWay: 'TON', taxPrice: 12, minimumWorkload: 0, workload: '-5' }],
    undefined,
    '小型挖掘机预计工作量应大于0',
  ],
  ['a valid device', [machine], undefined, undefined],
  [
    'a device without a fee for night work',
    [{ ...machine, wetLeaseNightConstructionCost: '' }],
    undefined,
    undefined,
  ],
])('what a draft and a submission report: %s', async (_what, devices, ofDraft, ofSubmission) => {
  const errorFor = (requiredValidate: boolean) =>
    checkLines(withKeys(devices), { requiredValidate }).catch((error: Error) => error.message);
  expect([await errorFor(false), await errorFor(true)]).toEqual([ofDraft, ofSubmission]);
});
