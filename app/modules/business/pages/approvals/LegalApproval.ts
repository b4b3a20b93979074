/** What is agreed with one side in words of its own. */
export interface FreeTerms {
  id: string;
  code?: string;
  /** A code of PAYMENT_TYPE. */
  settlementPaymentType?: string;
  otherValuationRemark?: string;
  paymentTermsContent?: string;
  specialAgreementContent?: string;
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
