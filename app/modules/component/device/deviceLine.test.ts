import { readRows } from '@tests/readRows';
import { deviceTags, quantityRows } from './deviceLine';
import { leaseTags } from './leaseTags';

test.each([
  [
    { valuationWay: 'MONTH', leasingDays: 0, initPrice: null, minimumPrice: 0 },
    ['预计进场时间 -', '预计租赁时长 0天', '保底租赁时长 -', '单台保底金额 0.00元', '单台起步价 -'],
  ],
  [
    { valuationWay: 'CUBIC', workload: 300 },
    ['预计进场时间 -', '预计工作量 300方', '保底工作量 -', '单台保底金额 -', '单台起步价 -'],
  ],
  [
    { valuationWay: 'OTHER', unit: '车', workload: 2, minimumWorkload: 1 },
    ['预计进场时间 -', '预计工作量 2车', '保底工作量 1车', '单台保底金额 -', '单台起步价 -'],
  ],
])('a device with the terms %j shows the quantities that it is paid by', (line, rows) => {
  expect(readRows(quantityRows(line))).toEqual(rows);
});

test('terms, prices and tax are shown as tags, without prices of 0 but with a tax rate of 0', () => {
  const terms = {
    leasingModel: 'WET_LEASE',
    valuationWay: 'HOUR',
    unit: null,
    taxMonthPrice: 0,
    taxPrice: 99.5,
  };
  expect(leaseTags(terms).filter(Boolean)).toEqual(['湿租', '按小时', '99.50元/小时']);
  expect(deviceTags({ taxRate: 0, threeOrTwoPreferentialPolicy: true }).filter(Boolean)).toEqual([
    '税率0%',
    '三免两减半',
  ]);
});
