import { sumBy } from 'es-toolkit';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import { useRequest } from '@/kit/screen/useRequest';
import type { EnterApply } from '../records/EnterApply';
import type { SiteDevice } from '../records/SiteDevice';
import type { LoadedVehicle } from '../records/LogisticsVehicle';

/** The data of an entry application that its device lists, and the screens opened from them, need. */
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

/** Loads the devices of an application in one state, grouped by vehicle. */
export const useEnterDevices = ({ enterApplyId, customerId }: EnterDeviceListParams, status: string) =>
  useRequest<LoadedVehicle[]>(
    async () => {
      const vehicles = await api.enter.deviceList({ enterApplyId, customerId, status });
      // The server may return {} instead of an empty list.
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
