import { minBy } from 'es-toolkit';
import type { EnterStatus } from '@/modules/site/records/EnterApply';
import type { ExitStatus } from '@/modules/site/records/ExitApply';
import type { SiteDeviceStatus } from '@/modules/site/records/SiteDevice';

/** The way of a machine. One that was refused has left it. */
const STEPS: SiteDeviceStatus[] = [
  'ALREADY_DEPART',
  'ALREADY_ARRIVE',
  'WAITING_CONFIRM_APPROACH',
  'RENTING',
  'WAITING_QUIT',
  'WAITING_CONFIRM_EXIT',
  'WAITING_EXIT',
  'COMPLETE_EXIT',
];

export const hasReached = (status: SiteDeviceStatus, step: SiteDeviceStatus): boolean =>
  STEPS.indexOf(status) >= STEPS.indexOf(step);

const furthestBehind = (states: SiteDeviceStatus[]) =>
  minBy(
    states.filter(status => status !== 'REFUSE_APPROACH'),
    status => STEPS.indexOf(status),
  );

const ENTRY: Partial<Record<SiteDeviceStatus, EnterStatus>> = {
  ALREADY_DEPART: 'WAITING_FOR_DELIVER',
  ALREADY_ARRIVE: 'WAITING_FOR_DELIVER',
  WAITING_CONFIRM_APPROACH: 'WAITING_FOR_CONFIRM',
};

/** Of an apply or a notice, by its free places and the machines that have left. With neither nobody waits any more. */
export function enterStatusOf(awaitedCount: number, states: SiteDeviceStatus[]): EnterStatus {
  const last = furthestBehind(states);
  if (awaitedCount) return last ? 'PARTIAL_DEPART' : 'WAITING_FOR_DEPART';
  return last ? (ENTRY[last] ?? 'COMPLETE_APPROACH') : 'CANCEL';
}

const EXIT: Partial<Record<SiteDeviceStatus, ExitStatus>> = {
  WAITING_QUIT: 'WAITING_END_LEASE',
  WAITING_CONFIRM_EXIT: 'WAITING_CONFIRM',
  WAITING_EXIT: 'WAITING_LEAVE',
};

export function exitStatusOf(states: SiteDeviceStatus[]): ExitStatus {
  const last = furthestBehind(states);
  return last ? (EXIT[last] ?? 'COMPLETE_LEAVE') : 'CANCEL';
}
