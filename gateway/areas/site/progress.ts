import { minBy } from 'es-toolkit';
import type { EnterStatus } from '@/modules/site/records/EnterApply';
import type { ExitStatus } from '@/modules/site/records/ExitApply';
import type { SiteDeviceStatus } from '@/modules/site/records/SiteDevice';

/** The statuses of a machine in their order. That of a refused machine isn't among them. */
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

/** The status of an application or a notice. It counts as cancelled if it has neither awaited machines nor others. */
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
