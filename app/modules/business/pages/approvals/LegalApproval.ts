import type { Page, PageQuery } from '@/api/Calls';

declare module '@/api/Calls' {
  interface Calls {
    'businessApproval.list': (query: PageQuery & { code?: string }) => Page<LegalApproval>;
    'businessApproval.detail': (query: { id: string }) => LegalApproval;
    'businessApproval.approval': (form: LegalDecision) => void;
  }
}

/** The terms as a lawyer worded them, and what was decided about them. */
export interface LegalDecision extends Pick<
  FreeTerms,
  'id' | 'otherValuationRemark' | 'paymentTermsContent' | 'specialAgreementContent'
> {
  approvalPass: boolean;
  approvalOpinion?: string;
  tenantBusinessList: FreeTerms[];
}

/** What is agreed with one side in words of its own. */
export interface FreeTerms {
  id: string;
  code?: string;
  /** A code of PAYMENT_TYPE. */
  settlementPaymentType?: string | null;
  otherValuationRemark?: string | null;
  paymentTermsContent?: string | null;
  specialAgreementContent?: string | null;
}

/** The part of an opportunity that a merchant supplies. */
export interface MerchantTerms extends FreeTerms {
  tenantName?: string;
  merchantsBdName?: string;
  merchantsBdPhone?: string;
}

/** An opportunity whose terms a lawyer has to agree with. */
export interface LegalApproval extends FreeTerms {
  customerName?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  entryDate?: string;
  districtName?: string;
  cooperationMode?: string;
  legalApprovalStatus?: string;
  legalApprovalStatusDesc?: string;
  approvalOpinion?: string;
  tenantBusinessList?: MerchantTerms[];
}

export const awaitsLawyer = ({ legalApprovalStatus }: Partial<LegalApproval>): boolean =>
  legalApprovalStatus === 'WAIT_APPROVAL';

const STATUS_COLORS: Record<string, string | undefined> = {
  WAIT_APPROVAL: 'sapphire',
  APPROVED: 'green',
  APPROVAL_FAILED: 'red',
};

export const approvalColor = ({ legalApprovalStatus = '' }: Partial<LegalApproval>): string =>
  STATUS_COLORS[legalApprovalStatus] ?? 'default';
