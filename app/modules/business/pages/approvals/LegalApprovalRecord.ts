import type { PagedResult, PagedQuery } from '@/api/Calls';

declare module '@/api/Calls' {
  interface Calls {
    'businessApproval.list': (query: PagedQuery & { code?: string }) => PagedResult<LegalApprovalRecord>;
    'businessApproval.detail': (query: { id: string }) => LegalApprovalRecord;
    'businessApproval.approval': (form: LegalDecision) => void;
  }
}

/** A lawyer's decision, with the terms as the lawyer has edited them. */
export interface LegalDecision extends Pick<
  FreeTerms,
  'id' | 'otherValuationRemark' | 'paymentTermsContent' | 'specialAgreementContent'
> {
  approvalPass: boolean;
  approvalOpinion?: string;
  tenantBusinessList?: FreeTerms[];
}

/** The terms of one party that are written as free text. */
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

/** An opportunity whose terms need a lawyer's approval. */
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
