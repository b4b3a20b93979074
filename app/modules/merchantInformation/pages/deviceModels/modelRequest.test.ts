import { HeldValues } from '@/form/HeldValues';
import type { DeviceModel } from './DeviceModel';
import { modelFields } from './modelFields';
import { filledModel, modelRequest } from './modelRequest';
import { stockIn } from './stock';

const kept = {
  categorys: ['301', '3011'],
  params: [{ paramId: 'p1', paramName: '整机重量', paramVal: 6, unit: '吨', unitId: 'u1' }],
  leaseMode: 'ALL',
  quoteText: '含保险',
  provideFreight: true,
  freightPrice: 12,
  reductionMsg: '市区内免运费',
  reductions: [{ dayNum: 30, reduction: 20 }],
  counts: [{ storageId: 'w1', storageName: '一号仓库', totalCount: 3, deviceCount: 2 }],
  prices: [
    { leaseMode: 'DRY_LEASE', monthCost: 21000, dayCost: 900, hourCost: 90 },
    { leaseMode: 'WET_LEASE', monthCost: 32000, momentCost: 1600 },
  ],
};
const stored: Omit<DeviceModel, 'id'> = {
  ...kept,
  deviceCategory: '小型挖掘机',
  needMaster: true,
  updateTime: '2026-12-01 08:00',
  totalCount: 3,
};

test('a model that is saved unchanged sends what was stored, also a price that the form does not show', () => {
  const held = new HeldValues(modelFields({}));
  held.setData(filledModel(stored));
  expect(modelRequest(held.getData())).toEqual({ ...kept, categoryId: '3011' });
});

test('a model without a note and without freight tiers says so, and names its category as the tree does', () => {
  const held = new HeldValues(modelFields({}));
  held.change('categorys', { name: '小型挖掘机', ids: ['3', '301', '3011'], value: ['301', '3011'] });
  expect(modelRequest(held.getData())).toMatchObject({
    categorys: ['3', '301', '3011'],
    categoryId: '3011',
    quoteText: '',
    reductions: [],
  });
});

test('stock is saved with the place of its warehouse, which a stored model does not tell', () => {
  const place = { provinceName: '上海市', cityName: '上海市', districtName: '徐汇区' };
  const warehouses = [
    { id: 'w1', name: '一号仓库', ...place, cityCode: 310100 },
    { id: 'w2', name: '二号仓库', ...place },
  ];
  expect(stockIn(['w1'], warehouses, kept.counts)).toEqual([{ ...kept.counts[0], ...place }]);
});
