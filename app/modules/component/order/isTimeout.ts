import dayjs from 'dayjs';

/** Whether a machine arrived more than `minute` minutes late. False if one of the two times is missing. */
export const isTimeout = (arriveTime?: string, preEntryTime?: string, minute = 30): boolean =>
  !!arriveTime && !!preEntryTime && dayjs(arriveTime).isAfter(dayjs(preEntryTime).add(minute, 'minute'));
