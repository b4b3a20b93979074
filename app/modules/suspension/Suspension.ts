import type { PagedResult, PagedQuery } from '@/api/Calls';
import { toList } from '@/api/normalizeReply';
import type {
  CUSTOMER_APPLY_SUSPENSION_STATUS,
  REASON_TYPE,
  REPAIR_REASON,
  SUSPENSION_APPROVAL_STATUS,
  SuspensionType,
  TAKE_HANDLE,
  TENANT_APPLY_SUSPENSION_STATUS,
} from '@/config/enums/suspensionEnums';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { ServiceDevice } from '@/modules/component/order/fulfillment';
import type { SuspensionOfDevice } from '@/modules/component/order/suspensionNote';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import type { MapAddress } from '@/services/places/MapAddress';

export type CustomerStatus = keyof typeof CUSTOMER_APPLY_SUSPENSION_STATUS;
export type TenantStatus = keyof typeof TENANT_APPLY_SUSPENSION_STATUS;

/** The fields that are entered for a suspension, on either side. Its type decides which of them are used. */
export interface SuspensionTerms {
  beginTime: string;
  endTime: string;
  takeHandle?: keyof typeof TAKE_HANDLE;
  reasonType?: keyof typeof REASON_TYPE;
  reasonExplain?: string;
  repairReason?: keyof typeof REPAIR_REASON;
  repairRemark?: string;
  certificateFiles?: FileAttachment[];
}

/** A device that can be suspended, or already is. */
export interface SuspensionDevice extends ServiceDevice {
  serviceDeviceId: string;
  /** The device's existing suspension. */
  suspensionDevice?: SuspensionOfDevice;
  /** The device already has a suspension for the festival, so it can't get another one. */
  suspendedInSpring?: boolean;
  /** The device is suspended along with others, and doesn't count as chosen. */
  disabled?: boolean;
}

/** Devices of one model. */
export interface SuspensionDeviceGroup {
  deviceName: string;
  deviceLeasingTags: string[];
  num: number;
  /** The devices of the group. Each response has them under one of these names. */
  serviceDevices: SuspensionDevice[];
  composeServiceDevices: SuspensionDevice[];
  devices: SuspensionDevice[];
}

/** The name under which a response has the devices. */
export type DevicesField = 'devices' | 'serviceDevices' | 'composeServiceDevices';

export const listedDevices = (groups: unknown, field: DevicesField): SuspensionDevice[] =>
  toList<SuspensionDeviceGroup>(groups).flatMap(group => toList<SuspensionDevice>(group[field]));

export const idsOf = (devices: SuspensionDevice[]) => devices.map(({ serviceDeviceId }) => serviceDeviceId);

/** The devices as the form holds them. They are sorted, so that a different sequence doesn't count as a change. */
export const tickedText = (devices: SuspensionDevice[]) => idsOf(devices).sort().join();

/** A period in which machines stand idle and no rent is due. */
export interface Suspension extends SuspensionTerms {
  id: string;
  code: string;
  /** TRANSFER_ENTERPRISE if the order replaces one of a person, whose number is `relationCustomerOrderCode`. */
  orderType: string;
  relationCustomerOrderCode?: string;
  type: SuspensionType;
  typeDesc: string;
  takeHandleDesc?: string;
  reasonTypeDesc?: string;
  repairReasonDesc?: string;
  createTime: string;
  deliverBdName?: string;
  regionName?: string;
  protocolFiles: PdfAttachment[];
  rejectedReason?: string;
  projectName: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  projectAddr?: Partial<MapAddress>;
  devices: SuspensionDeviceGroup[];
}

/** A suspension that a customer has applied for. */
export interface CustomerSuspension extends Suspension {
  customerId: string;
  customerName: string;
  customerCode: string;
  customerOrderId: string;
  customerOrderCode: string;
  statusCustomer: CustomerStatus;
  statusCustomerDesc: string;
  applicantName: string;
  salesBdName: string;
  /** Missing until a delivery BD is assigned. */
  deliverBdId?: string;
  contactName: string;
  contactPhone: string;
  /** How many merchants have a related suspension. */
  relatedTenantNum: number;
}

/** The related suspension of a merchant who owns some of the devices. */
export interface TenantSuspension extends Suspension {
  tenantId: string;
  tenantName: string;
  tenantCode: string;
  tenantOrderId: string;
  tenantOrderCode: string;
  customerSuspensionId: string;
  customerSuspensionCode: string;
  /** Some responses have the status as `status`, others as `statusTenant`. */
  status: TenantStatus;
  statusDesc: string;
  statusTenant: TenantStatus;
  statusTenantDesc: string;
  merchantsBdName: string;
  tenantSignerName?: string;
  tenantSignerPhone?: string;
  /** The terms of the customer's suspension. */
  originalBeginTime?: string;
  originalEndTime?: string;
  originalServiceDeviceIds?: string[];
}

/** The part of the request that both sides have in common. */
interface SuspensionForm extends SuspensionTerms {
  type: SuspensionType;
  serviceDeviceIds: string[];
}

export interface CustomerSuspensionRequest extends SuspensionForm {
  customerOrderId: string;
  contactName: string;
  contactPhone: string;
}

interface ApprovalResult {
  approvalStatus: keyof typeof SUSPENSION_APPROVAL_STATUS;
  approvalStatusDesc: string;
  approvalNode: string;
  approvalOpinion?: string;
}

type ById = { id: string };

/** Responses don't include the id that was asked for. */
type Unnamed<Own extends Suspension> = Omit<Own, 'id'>;

declare module '@/api/Calls' {
  interface Calls {
    'suspension.customerPage': (
      query: PagedQuery & { statusCustomer?: string; condition?: string },
    ) => PagedResult<CustomerSuspension>;
    'suspension.customerDetail': (query: ById) => Unnamed<CustomerSuspension>;
    'suspension.customerDeviceList': (query: ById) => SuspensionDeviceGroup[];
    /** Returns nothing if all types are allowed. */
    'suspension.customerSuspensionTypes': () => SuspensionType[] | undefined;
    'suspension.rentingDeviceList': (query: {
      customerOrderId: string;
      suspensionType: SuspensionType;
    }) => SuspensionDeviceGroup[];
    'suspension.applySuspension': (form: CustomerSuspensionRequest) => ById | undefined;
    'suspension.customerUpdate': (form: CustomerSuspensionRequest & ById) => ById | undefined;
    'suspension.customerCancel': (form: ById) => void;
    'suspension.customerDistributeDeliverBD': (
      form: ById & { deliverBdId: string; deliverBdName: string; deliverBdPhone: string },
    ) => void;
    'suspension.initiateApprove': (form: ById) => void;
    'suspension.queryApprovalResult': (query: ById) => ApprovalResult | undefined;
    /** Returns the URL of the page where the signer signs. */
    'suspension.customerGetSignUrl': (query: ById & { contactId: string }) => string;
    'suspension.customerSendNoticeMsg': (form: ById & { contactId: string }) => void;

    'suspension.tenantPage': (
      query: PagedQuery & { status?: string; tenantCondition?: string },
    ) => PagedResult<TenantSuspension>;
    /** The merchants' suspensions that are related to the customer's suspension with this id. */
    'suspension.relatedTenantList': (query: ById) => TenantSuspension[];
    'suspension.tenantDetail': (query: ById) => Unnamed<TenantSuspension>;
    /** The data for a new suspension that replaces a refused or cancelled one. */
    'suspension.tenantRenewDetail': (query: ById) => Unnamed<TenantSuspension>;
    'suspension.tenantDeviceList': (query: ById) => SuspensionDeviceGroup[];
    'suspension.tenantSubmit': (form: SuspensionForm & { tenantSuspensionId: string }) => void;
    'suspension.tenantUpdate': (form: SuspensionForm & { tenantSuspensionId: string }) => void;
    'suspension.tenantRenew': (
      form: SuspensionForm & ById & { customerSuspensionId: string },
    ) => ById | undefined;
    'suspension.tenantCancel': (form: ById) => void;
  }
}
