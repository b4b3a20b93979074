import type { PagedResult, PagedQuery } from '@/api/Calls';
import { colorBy } from '@/kit/display/colorBy';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

declare module '@/api/Calls' {
  interface Calls {
    'operator.listDevice': (
      query: PagedQuery & { operatorId: string; status?: string; projectName?: string },
    ) => PagedResult<OperatedDevice>;
  }
}

/** A machine operator in the list of operators. */
export interface OperatorItem {
  name?: string;
  phone?: string;
  realNameAuth?: string;
  realNameAuthDesc?: string;
  /** The merchants that the operator works for. */
  correlationTenantInfo?: string;
}

export const realNameColor = colorBy({
  brown: ['UN_VERIFIED'],
  green: ['VERIFIED'],
  sapphire: ['ALREADY_CREATED_ACCOUNT'],
});

/** A device that an operator works on. */
export interface OperatedDevice {
  projectName?: string;
  deliveryPlace?: string;
  deviceName?: string;
  serialNumber?: string;
  preEntryTime?: string;
  preLeaveTime?: string;
  workOrderDeviceStatus?: string;
  workOrderDeviceStatusDesc?: string;
  workBaseInfoId?: string;
  entryTime?: string;
  leaseBeginTime?: string;
}

export const workStatusColor = colorBy({
  brown: ['WAITING_FOR_APPROACH'],
  green: ['COMPLETE_APPROACH'],
  gray: ['COMPLETE_EXIT'],
});

export const operatedDeviceRows = (device: OperatedDevice): InfoCardItem[] => [
  { name: '操作设备:', value: device.deviceName },
  { name: '设备编号:', value: device.serialNumber },
  { name: '预计进场时间:', value: device.preEntryTime },
  { name: '预计离场时间:', value: device.preLeaveTime },
];

/** Whether there are timesheets (台班单), which begin once the device has arrived. */
export const hasTimesheets = ({ workOrderDeviceStatus = '' }: OperatedDevice): boolean =>
  ['COMPLETE_APPROACH', 'COMPLETE_EXIT'].includes(workOrderDeviceStatus);
