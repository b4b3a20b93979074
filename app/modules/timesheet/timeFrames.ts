import type { TimeRangeValue } from '@/form/dates/RangeField';
import type { WorkTimeFrame } from './WorkOrder';

const DAY = 24 * 60;

const minutes = (time = ''): number => {
  const [hours = 0, rest = 0] = String(time).split(':').map(Number);
  return hours * 60 + rest;
};

type Frame = Required<TimeRangeValue>;

export const isCompletePeriod = (frame: TimeRangeValue): frame is Frame =>
  !!frame.startTime && !!frame.endTime;

/** An end before the beginning means that the work went on past midnight. */
function span({ startTime, endTime }: Frame) {
  const [begin, end] = [minutes(startTime), minutes(endTime)];
  return { begin, end: end < begin ? end + DAY : end };
}

function overlap(one: Frame, other: Frame): boolean {
  const [a, b] = [span(one), span(other)];
  return [-DAY, 0, DAY].some(shift => a.begin + shift < b.end && b.begin < a.end + shift);
}

/** The index of the first period that overlaps with an earlier one of the list; -1 if there is none. */
export const overlapping = (frames: readonly TimeRangeValue[]): number =>
  frames.findIndex(
    (frame, index) =>
      isCompletePeriod(frame) &&
      frames
        .slice(0, index)
        .filter(isCompletePeriod)
        .some(other => overlap(frame, other)),
  );

/** The periods as they are sent, without empty rows. */
export const framesRequest = (frames: readonly TimeRangeValue[]): WorkTimeFrame[] =>
  frames.filter(isCompletePeriod).map(({ startTime, endTime }, index) => ({
    durationBegin: startTime,
    durationEnd: endTime,
    sortNum: index + 1,
  }));

/** The hours of a working time, rounded down to half hours. */
export const halfHours = (time?: string): number => Math.floor(minutes(time) / 30) / 2;
