import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { StoredFile } from '@/services/documents/StoredFile';

type List = (query: BillQuery) => PagedResult<Bill>;
type Details = (query: { billId: string }) => BillDetails;

declare module '@/api/Calls' {
  interface Calls {
    'billing.billingCustomerPages': List;
    'billing.billingMerchantPages': List;
    'billing.billingCustomerDetail': Details;
    'billing.billingMerchantDetail': Details;
    'billing.billRule': () => { billDay?: number } | undefined;
  }
}

interface BillQuery extends PagedQuery {
  salesBdId?: string;
  merchantsBdId?: string;
  regionId?: string;
  queryStatus?: string;
  /** What customers' bills are searched by, and merchants'. */
  appCustomer?: string;
  appMerchant?: string;
}

/** In yuan, shown exactly as the server has it. */
type Amount = number | string;

interface SettleRecord {
  /** "SUBLET_BILL" for the rent; anything else is the service fee. */
  settleType?: string;
  settleAmount?: Amount;
  settleSeqNo?: string;
  settleSuccessTime?: string;
  remark?: string;
}

/** What is to be paid. Details have it in their `summary`. */
interface Owed {
  /** Of an intermediary's bill, which is paid as a whole. */
  amount2Received?: Amount;
  amount2Paid?: Amount;
  /** What a customer still owes. */
  custAmount2Received?: Amount;
  custAmountPaid?: Amount;
}

interface BillTotals extends Owed {
  billWorkingDaysFee?: Amount;
  billTimeoutFee?: Amount;
  billNightFee?: Amount;
  changeFee?: Amount;
  billOtherFee?: Amount;
  billDerateFee?: Amount;
  totalFee?: Amount;
  amountReceivableHistory?: Amount;
  amountPayableHistory?: Amount;
}

/** A month of rent: what a customer owes for it, or what a merchant gets. */
export interface Bill extends Owed {
  id: string;
  billCode?: string;
  status?: string;
  cooperationMode?: string;
  /** The customer or the merchant. */
  partyName?: string;
  signUserName?: string;
  signUserPhone?: string;
  /** The company that signs with them. */
  signCompanyId?: string;
  signCompanyName?: string;
  signName?: string;
  signPhone?: string;
  bdUserName?: string;
  billStartDate?: string;
  billEndDate?: string;
  /** The month: 2026-11, or a day in it. */
  billCycle?: string;
  confirmType?: string;
  confirmTime?: string;
  sourceType?: string;
  sourceTypeDesc?: string;
}

/** A confirmation that was signed or uploaded. */
export interface BillFile extends StoredFile {
  fileId?: string;
  /** Of the rent, or of the service fee that belongs to it. */
  filetype: 'rent' | 'commission';
}

/** The server tells a bill without what is fetched beside it. */
type BillDetails = Omit<OpenBill, 'id' | 'filelist' | 'billDay'>;

/** A bill as it is opened. */
export interface OpenBill extends Bill {
  /** How far the one who lets has come with the bill. */
  tenantStatus?: string;
  /** How far the one who rents has come. */
  customerStatus?: string;
  /** "IS_CONFIRM_UPDATE": its fees have changed since. */
  billConfirmUpdate?: string;
  /** Of the service fee that a merchant pays to an intermediary. */
  commissionBillId?: string;
  showCancelField?: boolean;
  summary?: BillTotals;
  payRecordDetails?: { payAmount?: Amount; payOrderId?: string; payWayDesc?: string; payTime?: string }[];
  amountSettleable?: Amount;
  settleRecordDetails?: SettleRecord[];
  /** Its confirmation. */
  filelist: BillFile[];
  /** On that day of a month bills go out; unknown as long as the server hasn't told it. */
  billDay?: number;
}
