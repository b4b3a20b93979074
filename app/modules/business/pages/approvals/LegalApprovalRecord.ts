import type { PagedResult, PagedQuery } from '@/api/Calls';

declare module '@/api/Calls' {
  interface Calls {
    'businessApproval.list': (query: PagedQuery & { code?: string }) => PagedResult<LegalApprovalRecord>;
    'businessApproval.detail': (query: { id: string }) => LegalApprovalRecord;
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
  tenantBusinessList?: FreeTerms[];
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
export interface LegalApprovalSublet extends FreeTerms {
  tenantName?: string;
  merchantsBdName?: string;
  merchantsBdPhone?: string;
}

/** An opportunity whose terms a lawyer has to agree with. */
export interface LegalApprovalRecord extends FreeTerms {
  customerName?: string;
  salesBdName?: string;
  salesBdPhone?: string;
  entryDate?: string;
  districtName?: string;
  cooperationMode?: string;
  legalApprovalStatus?: string;
  legalApprovalStatusDesc?: string;
  approvalOpinion?: string;
  tenantBusinessList?: LegalApprovalSublet[];
}

export const isPendingLegalApproval = ({ legalApprovalStatus }: Partial<LegalApprovalRecord>): boolean =>
  legalApprovalStatus === 'WAIT_APPROVAL';

const LegalApprovalStatusColor: Record<string, string | undefined> = {
  WAIT_APPROVAL: 'sapphire',
  APPROVED: 'green',
  APPROVAL_FAILED: 'red',
};

export const approvalColor = ({ legalApprovalStatus = '' }: Partial<LegalApprovalRecord>): string =>
  LegalApprovalStatusColor[legalApprovalStatus] ?? 'default';
