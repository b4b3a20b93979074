import { VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { FormValues } from '@/form/fields';
import { toFieldMap } from '@/form/fieldTypes';
import { FormStore } from '@/form/FormStore';
import type { DemandValues } from './DeviceDemand';
import { deviceForm } from './deviceForm';
import { deviceFormValues, NEW_DEVICE } from './deviceFormValues';

const RATES: Partial<Record<string, number[]>> = { DRY_LEASE: [13], WET_LEASE: [9, 6] };
const ratesOf = (model = '') => RATES[model]?.map(value => ({ value, label: `${value}%` })) ?? null;

/** The values of a device after a user has made these changes, one after the other. */
function changed(start: FormValues, ...changes: FormValues[]): DemandValues {
  const form = new FormStore();
  form.setData({ ...NEW_DEVICE, ...start });
  for (const [field, value] of changes.flatMap(Object.entries)) {
    form.registerFields(toFieldMap(deviceForm(form.getData(), ratesOf)));
    form.change(field, value);
  }
  return form.getData();
}

const DRY = { leasingModel: 'DRY_LEASE', taxRate: 13 };
const WET = { leasingModel: 'WET_LEASE', taxRate: 9 };

test.each<[string, FormValues, FormValues, FormValues]>([
  [
    'charging by the day means a lease without operators',
    WET,
    { valuationWay: VALUATION_WAY.DAY },
    { leasingModel: 'DRY_LEASE', taxRate: 13 },
  ],
  [
    'charging by the ton means a lease with operators',
    DRY,
    { valuationWay: VALUATION_WAY.TON },
    { leasingModel: 'WET_LEASE', taxRate: undefined },
  ],
  [
    'another way of charging clears a typed unit',
    { ...WET, valuationWay: 'OTHER', unit: '车' },
    { valuationWay: VALUATION_WAY.TON },
    { unit: '' },
  ],
  [
    'charging by the month keeps the leasing model',
    { ...WET, valuationWay: 'HOUR' },
    { valuationWay: VALUATION_WAY.MONTH },
    { leasingModel: 'WET_LEASE', taxRate: undefined },
  ],
  ['a single tax rate is set', {}, { leasingModel: 'DRY_LEASE' }, { taxRate: 13 }],
  [
    'a minimum time suggests a minimum amount',
    { ...DRY, monthPriceShow: '3000' },
    { minimumTime: '7' },
    { minimumPrice: 700 },
  ],
  [
    'another brand clears the model',
    { model: 'SY305H' },
    { brand: { label: '徐工', value: '601' } },
    { model: '' },
  ],
  [
    'another category clears the parameters',
    { deviceParameters: [{ deviceParamId: '901', deviceParamName: '斗容量' }], 901: '1.2' },
    { deviceCategory: { label: '装载机', value: ['30', '302'] } },
    { 901: '', deviceName: '装载机' },
  ],
  [
    'clearing the category also clears the parameters',
    {
      deviceCategory: { label: '挖掘机', value: ['30', '301'] },
      deviceParameters: [{ deviceParamId: '901', deviceParamName: '斗容量' }],
      901: '1.2',
    },
    { deviceCategory: null },
    { 901: '', deviceName: '' },
  ],
  [
    'the working hours of a month are thirty times those of a day',
    WET,
    { wetLeaseDayWorkTime: '10' },
    { wetLeaseMonthWorkTime: 300 },
  ],
  [
    'the working hours of a month are limited to 1000',
    WET,
    { wetLeaseDayWorkTime: '40' },
    { wetLeaseMonthWorkTime: 1000 },
  ],
])('the rules for changes to a device: %s', (_rule, start, change, result) => {
  expect(changed(start, change)).toMatchObject(result);
});

test.each([
  ['23:15', '23:16'],
  ['22:59', '23:00'],
  ['23:59', '00:00'],
])('night work with %s as both its start and its end gets the end %s', (startTime, endTime) => {
  const { wetLeaseNightConstructionTime: night } = changed(WET, {
    wetLeaseNightConstructionTime: { startTime, endTime: startTime },
  });
  expect(night).toEqual({ startTime, endTime });
});

test('the name of a device consists of its parameters and its category', () => {
  const deviceParameters = [
    { deviceParamId: '902', deviceParamName: '整机重量', unitName: '吨' },
    { deviceParamId: '901', deviceParamName: '斗容量', unitName: 'm³' },
  ];
  const start = { deviceParameters, deviceCategory: { name: '挖掘机' } };
  expect(changed(start, { 902: '21' }, { 901: '1.2' }).deviceName).toBe('21吨 1.2m³ 挖掘机');
});

test('a price that was never agreed has to be entered, even if the server sends its 0 as a text', () => {
  const stored = { monthPrice: '32000.00', hourPrice: '0.00' } as object;
  expect(deviceFormValues(stored)).toMatchObject({ monthPriceShow: '32000.00', hourPriceShow: undefined });
});

/** The titles of the visible fields, without those that every device has. */
const asked = (line: FormValues) => {
  const rows = [...toFieldMap(deviceForm({ ...NEW_DEVICE, ...line }, ratesOf)).values()];
  const always = /品类|品牌|名称|台量|方式|模式|含税|税率|时间$|金额|起步价/;
  return rows
    .filter(({ title, hidden }) => title?.trim() && !hidden && !always.test(title))
    .map(({ title }) => title)
    .join(' ');
};

test.each([
  [{}, '月租单价 预计租赁时长 保底时长'],
  [DRY, '月租单价 日租单价 预计租赁时长 保底时长 月累计工作时限 超时费用'],
  [
    WET,
    '月租单价 台班单价 预计租赁时长 保底时长 日累计工作时限 月累计工作时限 超时费用 操作人员 夜间施工时段 夜间施工费',
  ],
  [{ ...DRY, valuationWay: 'DAY' }, '日租单价 预计租赁时长 保底时长'],
  [{ ...WET, valuationWay: 'TON' }, '单价 预计工作量 保底工作量 操作人员'],
  [{ ...WET, valuationWay: 'OTHER' }, '单价 计价单位 预计工作量 保底工作量'],
])('a device with %j has the fields %s', (line, titles) => {
  expect(asked(line)).toBe(titles);
});
