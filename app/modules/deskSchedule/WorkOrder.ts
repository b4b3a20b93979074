import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';

/** A stretch of work within a day; times are "HH:mm". */
export interface WorkTimeFrame {
  durationBegin: string;
  durationEnd: string;
  /** From 1. */
  sortNum: number;
}

/** Where a shift sheet stands with the customer, and where with the merchant. */
export type ShiftStatus = 'WAIT_CHECK' | 'WAIT_CONFIRM' | 'CONFIRMED' | 'REJECT';

/** What is corrected in a shift sheet, as well as entered. */
export interface WorkHours {
  workDate: string;
  /** The whole day's, and what of that was at night: "HH:mm" as entered, and in half hours as it is billed. */
  workDurationInput: string;
  workDuration: number | string;
  nightWorkDurationInput?: string;
  nightWorkDuration?: number | string;
  /** Who confirms it on the site. */
  customerConfirmId?: string;
  customerConfirmName?: string;
  customerConfirmPhone?: string;
  remark?: string;
}

/** What one machine and its operator did on one day. */
export interface WorkOrder extends WorkHours {
  workOrderId: string;
  /** The machine's work on its order, which all its sheets belong to. */
  workBaseInfoId: string;
  operatorId: string;
  /** WAIT_UPLOAD once it was withdrawn. */
  status?: string;
  customerStatus?: ShiftStatus;
  customerStatusDesc?: string;
  tenantStatus?: ShiftStatus;
  tenantStatusDesc?: string;
  /** The sheet's number on either side. */
  codeCustomer?: string;
  codeTenant?: string;
  projectName?: string;
  deliveryPlace?: string;
  cooperationMode?: string;
  orderType?: string;
  relationCustomerOrderCode?: string;
  lesseeName?: string;
  rentName?: string;
  serviceDeviceCode?: string;
  deviceName?: string;
  deviceCategoryName?: string;
  qrCode?: string;
  serialNumber?: string;
  operatorName?: string;
  operatorPhone?: string;
  workTimeFrameList: WorkTimeFrame[];
  tenantSignerName?: string;
  tenantSignerPhone?: string;
  submitTime?: string;
  workOrderFiles: PdfAttachment[];
  workOrderPaperFileList?: FileAttachment[];
  dispatchUserName?: string;
  approveUserName?: string;
  approveCheckTime?: string;
  rejectReason?: string;
}

interface WorkOrderListQuery extends PagedQuery {
  customerStatus?: string;
  tenantStatus?: string;
  /** Part of the name of an operator, or of the customer or merchant. */
  condition?: string;
}

/** Somebody on the site who may confirm shift sheets for the customer. */
interface CustomerAuthorizer {
  customerAuthorizerId: string;
  authorizerName: string;
  authorizerPhone: string;
}

/** A corrected sheet. */
export interface DeskScheduleRequest extends WorkHours {
  workOrderId?: string;
  operatorId?: string;
  timeFrameList: WorkTimeFrame[];
  paperFileList?: FileAttachment[];
}

/** Whether the day stands on a bill already. */
export interface SheetReply {
  billed: boolean;
}

declare module '@/api/Calls' {
  interface Calls {
    'deskSchedule.listCustomer': (query: WorkOrderListQuery) => PagedResult<WorkOrder>;
    'deskSchedule.listTenant': (query: WorkOrderListQuery) => PagedResult<WorkOrder>;
    'deskSchedule.detailCustomer': (query: { workOrderId: string }) => WorkOrder;
    'deskSchedule.detailTenant': (query: { workOrderId: string }) => WorkOrder;
    'deskSchedule.confirm': (query: { workOrderId: string }) => void;
    'deskSchedule.reject': (form: { workOrderId: string; rejectReason: string }) => SheetReply | undefined;
    'deskSchedule.getCustomerAuthorizer': (query: { workBaseInfoId: string }) => CustomerAuthorizer[];
    'deskSchedule.update': (form: DeskScheduleRequest) => SheetReply | undefined;
    'deskSchedule.add': (form: DeskScheduleRequest) => SheetReply | undefined;
  }
}
