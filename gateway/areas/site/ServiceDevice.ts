import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { EntryHandover, ExitHandover, SiteDeviceStatus } from '@/modules/site/records/SiteDevice';
import type { MachineOperator } from '../operators/MachineOperator';

/**
 * One machine of an order, from its departure to the site until its return. All lists and counts of machines on sites
 * are computed from these records, and so is the status of applications, notices and confirmations.
 */
export interface ServiceDevice {
  id: string;
  /** The order of the customer or of the joint venture. */
  orderId: string;
  /** The part of the order that a merchant supplies. It determines the merchant and the kind of machine. */
  subletId: string;
  status: SiteDeviceStatus;
  serialNumber: string;
  /** The name of the machine, if it was corrected when the machine was handed back. */
  deviceName?: string;
  /** The number on its label. Only dedicated devices (专供设备) have one. */
  qrCode?: string;
  selfNo?: string;
  operators: DeviceOperator[];
  enter: DeviceEntry;
  exit: DeviceExit;
}

/** How it came to the site. */
interface DeviceEntry extends EntryHandover {
  applyId: string;
  noticeId: string;
  vehicleId: string;
  /** When the customer expected it. */
  preEntryTime: string;
  departTime: string;
  /** Accessories and tools on board. */
  enterDeviceRemarks?: string;
  /** Pictures of its departure. */
  logisticsFiles?: FileAttachment[];
  arriveVerified?: 'VERIFIED';
  refuseEnterRemarks?: string;
  refuseEnterFiles?: FileAttachment[];
}

/** How it leaves the site. Empty again if the machine stays after all. */
interface DeviceExit extends ExitHandover {
  applyId?: string;
  leaveVerified?: 'VERIFIED';
}

export const deviceOperator = ({ id, name, phone }: MachineOperator): DeviceOperator => ({
  operatorId: id,
  operatorName: name,
  operatorPhone: phone,
});
