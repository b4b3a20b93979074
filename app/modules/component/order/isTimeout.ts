import dayjs from 'dayjs';

/** Whether a machine came later than so many minutes after it was expected. Without both times nothing is late. */
export const isTimeout = (arriveTime?: string, preEntryTime?: string, minute = 30): boolean =>
  !!arriveTime && !!preEntryTime && dayjs(arriveTime).isAfter(dayjs(preEntryTime).add(minute, 'minute'));
