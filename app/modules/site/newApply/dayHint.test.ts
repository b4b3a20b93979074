import { dayHint } from './dayHint';

test.each([
  ['Entry', '', '干租设备12:00(不含)前进场，当天计1天租金'],
  ['Entry', '11:30', '干租设备12:00(不含)前进场，当天计1天租金'],
  ['Entry', '12:00', '干租设备12:00(含)至18:00间进场，当天计0.5天租金'],
  ['Entry', '18:00', '干租设备18:00及之后进场，当天不计租金'],
  ['Exit', '11:59', '干租设备12:00(不含)前退场，当天不计租金'],
  ['Exit', '17:59', '干租设备12:00(含)至18:00间退场，当天计0.5天租金'],
  ['Exit', '18:00', '干租设备18:00及之后退场，当天计1天租金'],
] as const)('the hint for %s at %s', (day, clock, hint) => {
  expect(dayHint(day, `2026-06-05 ${clock}`, '12:00', '18:00')).toBe(hint);
});

test('there is no hint without a time, or without the limits that divide the day', () => {
  expect(dayHint('Entry', null, '12:00', '18:00')).toBeUndefined();
  expect(dayHint('Entry', '2026-06-05 09:00:00', undefined, '18:00')).toBeUndefined();
});
