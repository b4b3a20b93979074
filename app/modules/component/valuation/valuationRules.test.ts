import { durationUnit, getShowValuationSection, getShowValuationsNeed, workloadUnit } from './valuationRules';

test.each([
  ['MONTH', '天', undefined],
  ['MACHINE_TEAM', '台班', undefined],
  ['HOUR', '小时', undefined],
  ['CUBIC', undefined, '方'],
  ['OTHER', undefined, '车'],
  [undefined, '天', undefined],
])('a device paid by %s has its duration in %s and its work in %s', (valuationWay, duration, work) => {
  const line = { valuationWay, unit: '车' };
  expect([durationUnit(line), workloadUnit(line)]).toEqual([duration, work]);
});

test.each([
  [['WET_LEASE DAY'], ['湿租', '其他']],
  [['DRY_LEASE HOUR'], ['其他']],
  [
    ['DRY_LEASE MONTH', 'DRY_LEASE DAY'],
    ['进场日', '退场日', '干租-月租', '其他'],
  ],
  [
    ['WET_LEASE MONTH', 'WET_LEASE MACHINE_TEAM'],
    ['湿租', '湿租-月租', '湿租-台班', '其他'],
  ],
  [[], ['其他']],
])('devices leased by %j need the sections %j', (devices, labels) => {
  const lines = devices.map(device => {
    const [leasingModel, valuationWay] = device.split(' ');
    return { leasingModel, valuationWay };
  });
  expect(getShowValuationSection(getShowValuationsNeed(lines)).map(({ label }) => label)).toEqual(labels);
});
