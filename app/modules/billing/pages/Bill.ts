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
  /** The search text: the first for customers' bills, the second for merchants'. */
  appCustomer?: string;
  appMerchant?: string;
}

/** An amount in yuan. The app shows it exactly as the server sends it. */
type Amount = number | string;

interface SettleRecord {
  /** "SUBLET_BILL" for the rent; anything else is the service fee. */
  settleType?: string;
  settleAmount?: Amount;
  settleSeqNo?: string;
  settleSuccessTime?: string;
  remark?: string;
}

/** The amounts due. In the details of a bill they are in its `summary`. */
interface Owed {
  /**
   * What the customer owes in intermediary mode, in which a bill is paid as a whole. In other modes, the checkout page
   * gets it, and the details may show it.
   */
  amount2Received?: Amount;
  amount2Paid?: Amount;
  /** What the customer still owes in all other modes. */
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

/** The bill for a month's rent: what a customer owes, or what a merchant gets. */
export interface Bill extends Owed {
  id: string;
  billCode?: string;
  status?: string;
  cooperationMode?: string;
  /** The customer or the merchant. */
  partyName?: string;
  signUserName?: string;
  signUserPhone?: string;
  /** Our company that signs with them. */
  signCompanyId?: string;
  signCompanyName?: string;
  signName?: string;
  signPhone?: string;
  bdUserName?: string;
  billStartDate?: string;
  billEndDate?: string;
  /** The month, either as 2026-11 or as a day in it. */
  billCycle?: string;
  confirmType?: string;
  confirmTime?: string;
  sourceType?: string;
  sourceTypeDesc?: string;
}

/** A file with the confirmation of a bill, which was signed online or uploaded. */
export interface BillFile extends StoredFile {
  fileId?: string;
  /** Whether it confirms the rent, or the service fee that belongs to it. */
  filetype: 'rent' | 'commission';
}

/** The server's response. `loadBill` adds the omitted fields. */
type BillDetails = Omit<OpenBill, 'id' | 'filelist' | 'billDay'>;

/** A bill with all its details. */
export interface OpenBill extends Bill {
  /** The state of the bill on the lessor's side. */
  tenantStatus?: string;
  /** The state of the bill on the lessee's side. */
  customerStatus?: string;
  /** "IS_CONFIRM_UPDATE": its fees have changed, so it has to be confirmed again. */
  billConfirmUpdate?: string;
  /** The id of the bill for the service fee, which merchants pay in intermediary mode. */
  commissionBillId?: string;
  showCancelField?: boolean;
  summary?: BillTotals;
  payRecordDetails?: { payAmount?: Amount; payOrderId?: string; payWayDesc?: string; payTime?: string }[];
  amountSettleable?: Amount;
  settleRecordDetails?: SettleRecord[];
  /** The files of its confirmation. */
  filelist: BillFile[];
  /** The day of the month on which bills are sent out; undefined if it failed to load. */
  billDay?: number;
}
