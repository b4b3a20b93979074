import { inventoryRequest, inventoryRows, inventoryTags, mergedCounts } from './inventory';

const stored = [
  { id: '1', warehouseId: 'w1', warehouseName: '一号', totalCount: 3, count: 1 },
  { warehouseId: 'w2', warehouseName: '二号', totalCount: 0, count: 2 },
];

test('a stock is never saved with more free machines than there are in total', () => {
  const counts = [
    { totalCount: '10', deviceCount: '12' },
    { totalCount: 10, deviceCount: '9' },
  ];
  expect(inventoryRequest(stored, counts)).toEqual([
    { id: '1', warehouseId: 'w1', warehouseName: '一号', totalCount: 10, count: 10 },
    { warehouseId: 'w2', warehouseName: '二号', totalCount: 10, count: 9 },
  ]);
});

test('numbers that the user hasn’t changed keep what a colleague has saved meanwhile', () => {
  const counts = [
    { totalCount: '5', deviceCount: 1 },
    { totalCount: 0, deviceCount: 2 },
  ];
  const present = [
    { warehouseId: 'w2', warehouseName: '二号', totalCount: 8, count: 4 },
    { id: '1', warehouseId: 'w1', warehouseName: '一号', totalCount: 3, count: 2 },
    { warehouseId: 'w3', warehouseName: '三号', totalCount: 1, count: 1 },
  ];
  expect(mergedCounts(stored, counts, present)).toEqual([
    { totalCount: 8, deviceCount: 4 },
    { totalCount: '5', deviceCount: 2 },
    { totalCount: 1, deviceCount: 1 },
  ]);
});

test('a card lists the warehouses that have machines, and the parameters that distinguish models', () => {
  const device = {
    deviceBaseId: 'd1',
    deviceInventoryList: stored,
    deviceParamList: [
      { name: '重量', val: 6, unit: '吨', renameParam: true },
      { name: '年份', val: '', renameParam: true },
      { name: '颜色', val: '黄' },
    ],
  };
  expect(inventoryRows(device)).toEqual([{ name: '一号：', value: '共 3 台，闲置待租 1 台' }]);
  expect(inventoryTags(device)).toEqual(['重量: 6 吨']);
});
