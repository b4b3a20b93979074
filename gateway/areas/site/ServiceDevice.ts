import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceOperator } from '@/modules/component/operator/DeviceOperator';
import type { EntryHandover, ExitHandover, SiteDeviceStatus } from '@/modules/site/records/SiteDevice';
import type { MachineOperator } from '../operators/MachineOperator';

/**
 * One machine of an order, from its departure to the site until it is home again. All that is listed or counted of
 * machines on a site comes from here, and so does the state of whatever concerns them.
 */
export interface ServiceDevice {
  id: string;
  /** The order of the customer or of the joint venture. */
  orderId: string;
  /** What a merchant supplies: it tells the merchant, their order, and the kind of machine. */
  subletId: string;
  status: SiteDeviceStatus;
  serialNumber: string;
  /** What it really is, where that was corrected. */
  deviceName?: string;
  /** Only a machine that was made ready for this site carries one. */
  qrCode?: string;
  selfNo?: string;
  operators: DeviceOperator[];
  enter: DeviceEntry;
  exit: DeviceExit;
}

/** How it came. */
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

/** How it leaves again. Nothing of it is left if it stays after all. */
interface DeviceExit extends ExitHandover {
  applyId?: string;
  leaveVerified?: 'VERIFIED';
}

export const deviceOperator = ({ id, name, phone }: MachineOperator): DeviceOperator => ({
  operatorId: id,
  operatorName: name,
  operatorPhone: phone,
});
