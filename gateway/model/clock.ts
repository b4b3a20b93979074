import dayjs from 'dayjs';

/** A time in the server's format. `time(-2)` is two days ago, at the current time of day. */
export const time = (days = 0): string => dayjs().add(days, 'day').format('YYYY-MM-DD HH:mm:ss');

export const date = (days = 0): string => time(days).slice(0, 10);

/** All sample orders were made within this many days. Sample customers, merchants, projects and contracts are older. */
export const SAMPLE_ORDER_DAYS = 80;
