import { uniq } from 'es-toolkit';
import { formatDate } from '@/services/dates';
import type { SiteDevice } from '../records/SiteDevice';

/** Times of different records may differ in format. To be compared and sent, they need the one that forms submit. */
const plain = (time: string | undefined) => formatDate(time, 'YYYY-MM-DD HH:mm:ss');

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
  const starts = devices.map(({ arriveTime }) => latest([plain(preEntryTime), plain(arriveTime)]));
  const start = latest(starts);
  const isSameDay = uniq(starts.map(time => time?.slice(0, 10))).length === 1;
  return isSameDay && start && start >= plain(limit) ? start : undefined;
}
