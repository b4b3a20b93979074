import { columnsOf, type WheelSet } from './columns';
import { dayText, type Limits, type Moment, parseMoment, timeText, clampMoment } from './moment';

const at = (text: string): Moment => parseMoment(text) ?? [];
const open: Limits = { min: at('1900-1-1'), max: at('2100-12-31 23:59:59') };
const text = (moment?: Moment) => moment && `${dayText(moment)} ${timeText(moment)}`;

/** The first, the chosen and the last label of each wheel. */
const read = (set: WheelSet, moment: string, limits = open, interval?: number) =>
  columnsOf(set, at(moment), limits, interval).map(({ labels, index }) => [
    labels[0],
    labels[index],
    labels.at(-1),
  ]);

const turn = (set: WheelSet, moment: string, column: number, label: string, limits = open) => {
  const wheel = columnsOf(set, at(moment), limits)[column];
  return text(wheel?.momentAt(wheel.labels.indexOf(label)));
};

test('wheels offer only days that exist', () => {
  expect(read('date', '2024/2/29')).toEqual([
    ['1900年', '2024年', '2100年'],
    ['1月', '2月', '12月'],
    ['1日', '29日', '29日'],
  ]);
  expect(turn('date', '2024-02-29', 0, '2023年')).toBe('2023-02-28 00:00');
  expect(turn('date', '2024-01-31', 1, '4月')).toBe('2024-04-30 00:00');
});

test('wheels offer nothing outside the limits', () => {
  const limits = { min: at('2023-11-20 10:30'), max: at('2024-03-05 14:07') };
  jest.useFakeTimers({ now: new Date(2024, 2, 5) });
  expect(read('datetime', '2024-03-05 14:00', limits)).toEqual([
    ['2023年11月', '3月', '3月'],
    ['1日', '5日', '5日'],
    ['00时', '14时', '14时'],
    ['00分', '00分', '07分'],
  ]);
  expect(turn('datetime', '2024-02-20 18:00', 0, '3月', limits)).toBe('2024-03-05 14:07');
  expect(turn('datetime', '2024-02-10 08:00', 0, '2023年11月', limits)).toBe('2023-11-20 10:30');
  expect(text(clampMoment(at('2030-1-1'), limits))).toBe('2024-03-05 14:07');
});

test('with a minute interval, the first minute on offer is the step before the limit', () => {
  const limits = { ...open, min: at('2024-03-05 10:52') };
  expect(read('time', '2024-03-05 10:52', limits, 15).at(1)).toEqual(['45分', '45分', '45分']);
  expect(read('time', '2024-03-05 11:20', limits, 15).at(1)).toEqual(['00分', '15分', '45分']);
});
