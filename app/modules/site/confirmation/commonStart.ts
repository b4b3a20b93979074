import { uniq } from 'es-toolkit';
import type { SiteDevice } from '../records/SiteDevice';

/** The latest of some times. They can be compared as text, as they share one format. */
const latest = (times: (string | undefined)[]) => times.filter(Boolean).sort().at(-1);

/**
 * Proposes when the rent starts for devices that are handed over together: at the expected time of entry, or on arrival
 * if that is later. Returns nothing if that's not the same day for all of them, or before the limit: the user decides.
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
