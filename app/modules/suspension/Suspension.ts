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

/** What is entered of a suspension on either side. Which fields count goes by its type. */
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

/** A device among those that can be suspended, or are. */
export interface SuspensionDevice extends ServiceDevice {
  serviceDeviceId: string;
  /** The suspension that concerns it already. */
  suspensionDevice?: SuspensionOfDevice;
  /** It can't be suspended for the same festival again. */
  suspendedInSpring?: boolean;
  /** It goes along with others, and doesn't count as chosen. */
  disabled?: boolean;
}

/** Devices of one model. */
export interface SuspensionDeviceGroup {
  deviceName: string;
  deviceLeasingTags: string[];
  num: number;
  /** The same devices by the names that the server's replies have for them. */
  serviceDevices: SuspensionDevice[];
  composeServiceDevices: SuspensionDevice[];
  devices: SuspensionDevice[];
}

/** Which of them a reply has. */
export type DevicesField = 'devices' | 'serviceDevices' | 'composeServiceDevices';

export const listedDevices = (groups: unknown, field: DevicesField): SuspensionDevice[] =>
  toList<SuspensionDeviceGroup>(groups).flatMap(group => toList<SuspensionDevice>(group[field]));

export const idsOf = (devices: SuspensionDevice[]) => devices.map(({ serviceDeviceId }) => serviceDeviceId);

/** As forms hold them: the same devices are the same in any order. */
export const tickedText = (devices: SuspensionDevice[]) => idsOf(devices).sort().join();

/** What rent is not paid for. */
export interface Suspension extends SuspensionTerms {
  id: string;
  code: string;
  /** TRANSFER_ENTERPRISE where the order takes the place of a person's, whose number is the second. */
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

/** What a customer asks for. */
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
  /** Missing until somebody is asked to see to it. */
  deliverBdId?: string;
  contactName: string;
  contactPhone: string;
  /** How many merchants are asked for the same. */
  relatedTenantNum: number;
}

/** The same, asked of a merchant who owns some of the devices. */
export interface TenantSuspension extends Suspension {
  tenantId: string;
  tenantName: string;
  tenantCode: string;
  tenantOrderId: string;
  tenantOrderCode: string;
  customerSuspensionId: string;
  customerSuspensionCode: string;
  /** Under both names. */
  status: TenantStatus;
  statusDesc: string;
  statusTenant: TenantStatus;
  statusTenantDesc: string;
  merchantsBdName: string;
  tenantSignerName?: string;
  tenantSignerPhone?: string;
  /** What the customer has agreed to. */
  originalBeginTime?: string;
  originalEndTime?: string;
  originalServiceDeviceIds?: string[];
}

/** What is sent of the form. */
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

/** What is asked for by its id comes without it. */
type Unnamed<Own extends Suspension> = Omit<Own, 'id'>;

declare module '@/api/Calls' {
  interface Calls {
    'suspension.customerPage': (
      query: PagedQuery & { statusCustomer?: string; condition?: string },
    ) => PagedResult<CustomerSuspension>;
    'suspension.customerDetail': (query: ById) => Unnamed<CustomerSuspension>;
    'suspension.customerDeviceList': (query: ById) => SuspensionDeviceGroup[];
    /** Nothing stands for all of them. */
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
    /** The address of the page where the signer signs. */
    'suspension.customerGetSignUrl': (query: ById & { contactId: string }) => string;
    'suspension.customerSendNoticeMsg': (form: ById & { contactId: string }) => void;

    'suspension.tenantPage': (
      query: PagedQuery & { status?: string; tenantCondition?: string },
    ) => PagedResult<TenantSuspension>;
    /** Those that belong to a customer's. */
    'suspension.relatedTenantList': (query: ById) => TenantSuspension[];
    'suspension.tenantDetail': (query: ById) => Unnamed<TenantSuspension>;
    /** What a new one begins with after a refusal. */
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
