import type { PagedResult } from '@/api/Calls';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { SiteAddress } from '@/modules/component/siteRecord/siteRows';
import type { SiteQuery } from './SiteApply';
import type { SiteDevice } from './SiteDevice';

/** AUTO: confirmed automatically, as the customer didn't answer in time. */
export type ConfirmationStatus =
  'WAITING_CONFIRM' | 'CONFIRMED' | 'AUTO' | 'WAITING_EXAMINE' | 'REJECTED' | 'CANCEL';

/** What the customer confirms, by a link from the app or on paper. */
export interface SiteConfirmation {
  type: 'ELECTRONIC_FORM' | 'PAPER_FORM';
  typeDesc: string;
  status: ConfirmationStatus;
  statusDesc: string;
  rejectedReason?: string;
  /** The document that was signed, or the photos of the paper. */
  confirmFiles: FileAttachment[];
  orderType: string;
  relationCustomerOrderCode?: string;
  partyBName: string;
  projectName: string;
  projectAddr?: SiteAddress;
  cooperationMode: string;
  createTime: string;
  customerConfirmTime?: string;
  customerConfirmName?: string;
  customerConfirmNumber?: string;
  customerId: string;
  customerName: string;
  customerCode: string;
  customerOrderId: string;
  customerOrderCode: string;
  businessId: string;
  businessCode: string;
  regionName?: string;
  salesBdName: string;
  deliverBdName?: string;
  num: number;
  devices: SiteDevice[];
}

export interface EnterConfirmSheet extends SiteConfirmation {
  enterConfirmId: string;
  enterConfirmCode: string;
  enterApplyId: string;
  enterApplyCode: string;
  customerConfirmPhone?: string;
}

export interface ExitConfirmSheet extends SiteConfirmation {
  exitConfirmId: string;
  exitConfirmCode: string;
  exitApplyId: string;
  exitApplyCode: string;
}

/** Uploads the paper confirmation that the customer has signed for some devices. */
export interface ConfirmOrderUploadRequest {
  customerId: string;
  customerConfirmId: string;
  confirmFormFiles: FileAttachment[];
  serviceDeviceIds: string[];
}

type OfEntry<Form = object> = Form & { enterApplyId: string };
type OfExit<Form = object> = Form & { exitApplyId: string };
type BySigner = { customerConfirmId: string };

declare module '@/api/Calls' {
  interface Calls {
    'enterConfirm.list': (query: SiteQuery) => PagedResult<EnterConfirmSheet>;
    'enterConfirm.detail': (query: { enterConfirmId: string }) => EnterConfirmSheet;
    'enterConfirm.examinePass': (form: { enterConfirmId: string }) => void;
    'enterConfirm.examineReject': (form: { enterConfirmId: string; rejectedReason: string }) => void;
    /** The address of the page where the signer confirms. */
    'enterConfirm.getShareLink': (query: OfEntry<BySigner>) => string;
    'enterConfirm.sendNoticeMsg': (form: OfEntry<BySigner>) => void;
    'enterConfirm.uploadConfirmOrder': (form: OfEntry<ConfirmOrderUploadRequest>) => void;
    /** The signer confirms by a code that was sent to them. */
    'enterConfirm.enterConfirmAdd': (
      form: OfEntry<BySigner> & {
        smsCaptcha: string;
        customerId: string;
        devices: { serviceDeviceId: string }[];
      },
    ) => void;

    'exitConfirm.list': (query: SiteQuery) => PagedResult<ExitConfirmSheet>;
    'exitConfirm.detail': (query: { exitConfirmId: string }) => ExitConfirmSheet;
    'exitConfirm.examinePass': (form: { exitConfirmId: string }) => void;
    'exitConfirm.examineReject': (form: { exitConfirmId: string; rejectedReason: string }) => void;
    'exitConfirm.getShareLink': (query: OfExit<BySigner>) => string;
    'exitConfirm.sendNoticeMsg': (form: OfExit<BySigner>) => void;
    'exitConfirm.uploadConfirmOrder': (form: OfExit<ConfirmOrderUploadRequest>) => void;
  }
}
