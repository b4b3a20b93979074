import type { EXIT_DEVICE_STATUS } from '@/config/enums/exitEnums';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { ServiceDevice } from '@/modules/component/order/fulfillment';

export type SiteDeviceStatus = Exclude<keyof typeof EXIT_DEVICE_STATUS, 'ALL'>;

/** Handed over on the site, or from afar. */
export type HandoverWay = 'SCENE' | 'REMOTE';

/** What was noted when a device was handed over to the customer. */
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
  /** For the operator's own people. */
  enterRemarks?: string;
  deliverFiles?: FileAttachment[];
}

/** What was noted when the customer handed it back. */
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
  /** The condition that it was found in. */
  exitDeliverDesc?: string;
  isCompensate?: boolean;
  compensateAmount?: number;
  compensateReason?: string;
  /** For the operator's own people. */
  exitRemarks?: string;
  exitDeliverFiles?: FileAttachment[];
}

/** A machine on its way onto a site, there, or on its way off again: a row of every list of devices. */
export interface SiteDevice extends Omit<ServiceDevice, 'operators'>, EntryHandover, ExitHandover {
  serviceDeviceId: string;
  /** The number of its service order, under both names. */
  serviceDeviceCode: string;
  code: string;
  status: SiteDeviceStatus;
  statusDesc: string;
  deviceName: string;
  /** With its maker; of dedicated devices only. */
  deviceFullName?: string;
  deviceLeasingTags: string[];
  leasingModel: string;
  operators: DeviceOperator[];
  /** Of the apply. */
  preEntryTime?: string;
  /** Accessories and tools on board, as the merchant sent them. */
  enterDeviceRemarks?: string;
  /** Pictures of the last thing that was done with the device. */
  files?: FileAttachment[];
  /** 1 while a paper sheet waits for the dispatcher; until then nothing can be done with the device. */
  examineStatus?: number;
  /** Whether the label of a dedicated device was checked, on its way in and on its way out. */
  arriveVerified?: 'VERIFIED';
  leaveVerified?: 'VERIFIED';
  /** Whether fees besides the rent may be entered for it. */
  canServiceFee: boolean;
  serviceFee?: { num: number; amountTotal: number; serviceId: string };
  /** Without it nothing is left of its exit apply. */
  onlyDeviceInApply?: boolean;
}

/** Devices of one kind. */
export interface DeviceGroup {
  /** Of what was ordered. */
  id: string;
  deviceName: string;
  deviceLeasingTags: string[];
  leasingModel: string;
  devices: SiteDevice[];
}
