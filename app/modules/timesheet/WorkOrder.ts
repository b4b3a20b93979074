import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';

/** A period of work within a day; times are "HH:mm". */
export interface WorkTimeFrame {
  durationBegin: string;
  durationEnd: string;
  /** Starts at 1. */
  sortNum: number;
}

/** The status of a timesheet. It has one for the customer and one for the merchant. */
export type TimesheetStatus = 'WAIT_CHECK' | 'WAIT_CONFIRM' | 'CONFIRMED' | 'REJECT';

/** The fields of a timesheet that can be corrected. */
export interface WorkHours {
  workDate: string;
  /** The working time of the whole day, and the part of it at night: as entered ("HH:mm"), and in hours as billed. */
  workDurationInput: string;
  workDuration: number | string;
  nightWorkDurationInput?: string;
  nightWorkDuration?: number | string;
  /** The person on the site who confirms the timesheet. */
  customerConfirmId?: string;
  customerConfirmName?: string;
  customerConfirmPhone?: string;
  remark?: string;
}

/** A timesheet: what one machine and its operator did on one day. */
export interface WorkOrder extends WorkHours {
  workOrderId: string;
  /** The id of the machine's `DeskScheduleBaseInfo`, which all its timesheets for the order share. */
  workBaseInfoId: string;
  operatorId: string;
  /** WAIT_UPLOAD once the timesheet has been withdrawn. */
  status?: string;
  customerStatus?: TimesheetStatus;
  customerStatusDesc?: string;
  tenantStatus?: TimesheetStatus;
  tenantStatusDesc?: string;
  /** The timesheet's number for the customer, and for the merchant. */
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
  /** Part of the name of a machine operator, a customer or a merchant. */
  condition?: string;
}

/** A person on the site who may confirm timesheets for the customer. */
interface CustomerAuthorizer {
  customerAuthorizerId: string;
  authorizerName: string;
  authorizerPhone: string;
}

/** The request that saves a corrected timesheet. */
export interface DeskScheduleRequest extends WorkHours {
  workOrderId?: string;
  operatorId?: string;
  timeFrameList: WorkTimeFrame[];
  paperFileList?: FileAttachment[];
}

/** Whether the day has already been billed. */
export interface TimesheetReply {
  billed: boolean;
}

declare module '@/api/Calls' {
  interface Calls {
    'deskSchedule.listCustomer': (query: WorkOrderListQuery) => PagedResult<WorkOrder>;
    'deskSchedule.listTenant': (query: WorkOrderListQuery) => PagedResult<WorkOrder>;
    'deskSchedule.detailCustomer': (query: { workOrderId: string }) => WorkOrder;
    'deskSchedule.detailTenant': (query: { workOrderId: string }) => WorkOrder;
    'deskSchedule.confirm': (query: { workOrderId: string }) => void;
    'deskSchedule.reject': (form: {
      workOrderId: string;
      rejectReason: string;
    }) => TimesheetReply | undefined;
    'deskSchedule.getCustomerAuthorizer': (query: { workBaseInfoId: string }) => CustomerAuthorizer[];
    'deskSchedule.update': (form: DeskScheduleRequest) => TimesheetReply | undefined;
    'deskSchedule.add': (form: DeskScheduleRequest) => TimesheetReply | undefined;
  }
}
