import { type RequestedLine, requestedLines, unitOfUse } from './lines';

const line = (deviceName: string, asked: Partial<RequestedLine>): RequestedLine => ({
  line: {
    customerOrderDeviceId: deviceName,
    deviceName,
    deviceLeasingTags: [],
    num: 5,
    leasingModel: 'DRY_LEASE',
    valuationWay: 'MONTH',
  },
  num: 1,
  unitValue: 30,
  ...asked,
});

test('sends only the ticked lines, with the numbers that were entered for them', () => {
  const lines = [line('曲臂', {}), line('剪叉', { check: true, num: 2, remarks: '带证' })];
  expect(requestedLines(lines)).toEqual([
    expect.objectContaining({ deviceName: '剪叉', num: 2, unitValue: 30, remarks: '带证' }),
  ]);
});

test('the error names the first ticked line that lacks a number', () => {
  const lines = [
    line('曲臂', { num: 0 }),
    line('剪叉', { check: true, num: 0 }),
    line('叉车', { check: true, unitValue: 0 }),
  ];
  expect(() => requestedLines(lines)).toThrow('剪叉未选择申请进场台数！');
  expect(() => requestedLines(lines.slice(2))).toThrow('叉车未选择预计使用时长！');
});

test.each([
  ['WET_LEASE', 'MACHINE_TEAM', '台班'],
  ['WET_LEASE', 'MONTH', '天'],
  ['DRY_LEASE', 'MACHINE_TEAM', '天'],
])('the duration of a %s charged by %s is entered in %s', (leasingModel, valuationWay, unit) => {
  expect(unitOfUse({ leasingModel, valuationWay })).toBe(unit);
});
