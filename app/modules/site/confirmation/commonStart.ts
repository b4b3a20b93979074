import { uniq } from 'es-toolkit';
import type { SiteDevice } from '../records/SiteDevice';

/** The last of some times, which read alike. */
const latest = (times: (string | undefined)[]) => times.filter(Boolean).sort().at(-1);

/**
 * From when on the customer pays for devices that are handed over together: once they are there, and were expected.
 * Where that is another day for some of them, or a day before the limit, it is for the user to say.
 */
export function commonStart(
  devices: Pick<SiteDevice, 'arriveTime'>[],
  preEntryTime: string | undefined,
  limit: string,
): string | undefined {
  const starts = devices.map(({ arriveTime }) => latest([preEntryTime, arriveTime]));
  const start = latest(starts);
  const isSameDay = uniq(starts.map(time => time?.slice(0, 10))).length === 1;
  return isSameDay && start && start >= limit ? start : undefined;
}
