import { api } from '@/api/api';
import { useRequest } from '@/kit/screen/useRequest';
import type { ExitApply } from '../records/ExitApply';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';

/** What the lists of an exit's devices, and the screens that they lead to, know of the apply. */
export type ExitOfDevices = Pick<
  ExitApply,
  | 'exitApplyId'
  | 'status'
  | 'customerId'
  | 'customerName'
  | 'customerOrderId'
  | 'partyBName'
  | 'projectName'
  | 'projectAddr'
  | 'preLeaseEndTime'
  | 'preLeaveTime'
>;

/** The devices of an exit in one state, by their model. */
export const useExitDevices = ({ exitApplyId, customerId }: ExitOfDevices, status: string) =>
  useRequest(() => api.exit.deviceList({ exitApplyId, customerId, status }), { refreshOnWindowFocus: true });

export const devicesIn = (groups: readonly DeviceGroup[]): SiteDevice[] =>
  groups.flatMap(({ devices }) => devices);

export const countDevices = (groups: readonly DeviceGroup[]): [number, string][] => [
  [devicesIn(groups).length, '台设备'],
];
