import dayjs from 'dayjs';

/** Formats a date. Returns an empty text for an empty value. Anything that isn't a date stays as it is. */
export function formatDate(value: dayjs.ConfigType, pattern = 'YYYY-MM-DD'): string {
  if (!value) return '';
  const date = dayjs(value);
  return date.isValid() ? date.format(pattern) : String(value);
}

export const getCurrentTime = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Today plus the offsets, without leading zeros. Offsets carry over: 31 January plus a month is in March. @public */
export function getToDay({ year = 0, month = 0, day = 0 } = {}): string {
  const date = new Date();
  date.setFullYear(date.getFullYear() + year);
  date.setMonth(date.getMonth() + month);
  date.setDate(date.getDate() + day);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()].join('-');
}

/** 2024年03月05日10时30分 → 2024-03-05 10:30:00 with the time, 2024-03-05-10-30 without. @public */
export function normalizeDate(text: unknown, withTime = false): string | null {
  if (typeof text !== 'string') return null;
  const day = text.replace('年', '-').replace('月', '-');
  if (withTime) return day.replace('日', ' ').replace('时', ':').replace('分', ':00');
  return day
    .replace('日', text.includes('时') ? '-' : '')
    .replace('时', '-')
    .replace('分', '');
}

/** 2024年03月05日10时30分 → 10:30 @public */
export function normalizeDateTime(text: unknown): string {
  if (typeof text !== 'string' || !text.includes('日')) return '-';
  return (text.split('日')[1] ?? '').replace('时', ':').replace('分', '');
}

/** 2:30 → 2小时30分 */
export function changeTimeShowStr(time?: string | number | null): string {
  if (!time) return '-';
  const text = String(time);
  const [hours, minutes] = text.includes(':') ? text.split(':').map(Number) : [0, Number(text)];
  return (hours ? `${hours}小时` : '') + (minutes ? `${minutes}分` : '');
}
