import { sumBy } from 'es-toolkit';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { useRequest } from '@/kit/screen/useRequest';
import type { EnterApply } from '../records/EnterApply';
import type { SiteDevice } from '../records/SiteDevice';
import type { LoadedVehicle } from '../records/LogisticsVehicle';

/** What the lists of an apply's devices, and the screens that they lead to, know of the apply. */
export type EnterDeviceListParams = Pick<
  EnterApply,
  | 'enterApplyId'
  | 'customerId'
  | 'customerName'
  | 'customerOrderId'
  | 'partyBName'
  | 'projectName'
  | 'projectAddr'
  | 'preEntryTime'
>;

/** The devices of an apply in one state, on the vehicles that bring them. */
export const useEnterDevices = ({ enterApplyId, customerId }: EnterDeviceListParams, status: string) =>
  useRequest<LoadedVehicle[]>(
    async () => {
      const vehicles = await api.enter.deviceList({ enterApplyId, customerId, status });
      // An empty list may come as {}.
      return vehicles && toList(vehicles);
    },
    { refreshOnWindowFocus: true },
  );

export const devicesOn = (vehicles: readonly LoadedVehicle[]): SiteDevice[] =>
  vehicles.flatMap(({ serviceDevices }) => serviceDevices);

export const countVehicles = (vehicles: readonly LoadedVehicle[]): [number, string][] => [
  [vehicles.length, '辆物流车'],
  [sumBy(vehicles, ({ serviceDevices }) => serviceDevices.length), '台设备'],
];
