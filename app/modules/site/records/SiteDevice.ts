import type { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { ServiceDevice } from '@/modules/component/order/fulfillment';

export type SiteDeviceStatus = Exclude<keyof typeof EXIT_DEVICE_STATUS, 'ALL'>;

/** Whether the handover takes place on the site or remotely. */
export type HandoverWay = 'SCENE' | 'REMOTE';

/** The notes of a device's handover to the customer. */
export interface EntryHandover {
  arriveTime?: string;
  leaseBeginTime?: string;
  enterDeliverWay?: HandoverWay;
  enterDeliverWayDesc?: string;
  /** Accessories. */
  enterDeliverRemarks?: string;
  /** Running hours. */
  enterUsageTime?: string;
  enterDeliverDesc?: string;
  timeoutReason?: string;
  /** Only visible to our staff. */
  enterRemarks?: string;
  deliverFiles?: FileAttachment[];
}

/** The notes of a device's return by the customer. */
export interface ExitHandover {
  preLeaseEndTime?: string;
  preLeaveTime?: string;
  leaseEndTime?: string;
  leaveTime?: string;
  exitDeliverWay?: HandoverWay;
  exitDeliverWayDesc?: string;
  /** Accessories. */
  exitDeliverRemarks?: string;
  /** Running hours. */
  exitUsageTime?: string;
  /** The condition in which the device was returned. */
  exitDeliverDesc?: string;
  isCompensate?: boolean;
  compensateAmount?: number;
  compensateReason?: string;
  /** Only visible to our staff. */
  exitRemarks?: string;
  exitDeliverFiles?: FileAttachment[];
}

/** A machine that enters a site, is there, or leaves it. All lists of devices have these rows. */
export interface SiteDevice extends Omit<ServiceDevice, 'operators'>, EntryHandover, ExitHandover {
  serviceDeviceId: string;
  /** The number of its service order. Both fields have the same value. */
  serviceDeviceCode: string;
  code: string;
  status: SiteDeviceStatus;
  statusDesc: string;
  deviceName: string;
  /** The name with the maker. Only dedicated devices have it. */
  deviceFullName?: string;
  deviceLeasingTags: string[];
  leasingModel: string;
  operators: DeviceOperator[];
  /** The time of entry that the application asks for. */
  preEntryTime?: string;
  /** Accessories and tools that the merchant has sent along. */
  enterDeviceRemarks?: string;
  /** Pictures of the last step: the departure, the handover or the return. */
  files?: FileAttachment[];
  /** 1 while a paper confirmation waits for the dispatcher's review. The device is locked during that time. */
  examineStatus?: number;
  /** Whether the label of a dedicated device was checked, on entry and on exit. */
  arriveVerified?: 'VERIFIED';
  leaveVerified?: 'VERIFIED';
  /** Whether fees besides the rent may be entered for it. */
  canServiceFee: boolean;
  serviceFee?: { num: number; amountTotal: number; serviceId: string };
  /** Whether it is the only device of its exit application. */
  onlyDeviceInApply?: boolean;
}

/** Devices of one model. */
export interface DeviceGroup {
  /** The id of the line of the order. */
  id: string;
  deviceName: string;
  deviceLeasingTags: string[];
  leasingModel: string;
  devices: SiteDevice[];
}
