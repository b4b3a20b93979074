import dayjs from 'dayjs';

/** A point in time as the server writes it; `time(-2)` is two days ago at this hour. */
export const time = (days = 0): string => dayjs().add(days, 'day').format('YYYY-MM-DD HH:mm:ss');

export const date = (days = 0): string => time(days).slice(0, 10);

/** So many days ago there were no orders yet: sample customers, merchants, projects and contracts are older. */
export const SAMPLE_ORDER_DAYS = 80;
