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

/** Work that ends earlier than it began has gone on past midnight. */
function span({ startTime, endTime }: Frame) {
  const [begin, end] = [minutes(startTime), minutes(endTime)];
  return { begin, end: end < begin ? end + DAY : end };
}

function overlap(one: Frame, other: Frame): boolean {
  const [a, b] = [span(one), span(other)];
  return [-DAY, 0, DAY].some(shift => a.begin + shift < b.end && b.begin < a.end + shift);
}

/** The place of the first frame that takes up time of one above it; -1 where each has its own. */
export const overlapping = (frames: readonly TimeRangeValue[]): number =>
  frames.findIndex(
    (frame, index) =>
      isCompletePeriod(frame) &&
      frames
        .slice(0, index)
        .filter(isCompletePeriod)
        .some(other => overlap(frame, other)),
  );

/** The frames as they are sent. A row that was left empty is none. */
export const framesRequest = (frames: readonly TimeRangeValue[]): WorkTimeFrame[] =>
  frames.filter(isCompletePeriod).map(({ startTime, endTime }, index) => ({
    durationBegin: startTime,
    durationEnd: endTime,
    sortNum: index + 1,
  }));

/** What a worked time counts as: full and half hours. */
export const halfHours = (time?: string): number => Math.floor(minutes(time) / 30) / 2;
