import { getNeedShowValuationModel } from './getNeedShowValuationModel';

it.each([
  [null, []],
  [[null, { leasingModel: 'WET_LEASE' }], []],
  [[{ valuationWay: 'MONTH' }], ['MONTH']],
  [[{ valuationWay: 'MONTH', leasingModel: 'WET_LEASE' }], ['MONTH', 'MACHINE_TEAM']],
  [[{ valuationWay: '', valuationWayCode: 'HOUR', leasingModel: 'DRY_LEASE' }], ['HOUR']],
  [
    [
      { valuationWay: 'DAY', leasingModel: 'DRY_LEASE' },
      { valuationWay: 'MONTH', leasingModel: 'DRY_LEASE' },
    ],
    ['DAY', 'MONTH'],
  ],
])('the devices %j need the valuations %j', (devices, ways) => {
  expect(Object.keys(getNeedShowValuationModel(devices))).toEqual(ways);
});
