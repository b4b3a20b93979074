import { api } from '@/api/api';
import { useRequest } from '@/kit/screen/useRequest';
import type { ExitApply } from '../records/ExitApply';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';

/** The data of an exit application that its device lists, and the screens opened from them, need. */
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

/** Loads the devices of an exit application in one state, grouped by model. */
export const useExitDevices = ({ exitApplyId, customerId }: ExitOfDevices, status: string) =>
  useRequest(() => api.exit.deviceList({ exitApplyId, customerId, status }), { refreshOnWindowFocus: true });

export const devicesIn = (groups: readonly DeviceGroup[]): SiteDevice[] =>
  groups.flatMap(({ devices }) => devices);

export const countDevices = (groups: readonly DeviceGroup[]): [number, string][] => [
  [devicesIn(groups).length, '台设备'],
];
