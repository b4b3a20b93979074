/** How and when an opportunity or order is paid and invoiced. Amounts are in yuan, periods in days. */
export interface SettlementInvoiceTerms {
  /** A code of PAYMENT_TYPE; it decides which of the amounts and days below count. */
  settlementPaymentType?: string | null;
  invoiceType?: string | null;
  invoiceNode?: string | null;
  specialAgreementContent?: string | null;
  contractSigningPay?: number | string | null;
  /** The rest of the provisional total, to be paid on the day of entry. */
  deviceEnterAfterPay?: number | string | null;
  /** Paid when the contract is signed, if the rest is paid at the end. */
  contractSigningBeforePay?: number | string | null;
  prePayment?: number | string | null;
  /** The day of the month. */
  reconciliationDay?: number | string | null;
  signSealAfterDay?: number | string | null;
  /** In percent of the amount due. */
  signSealAfterDayWithinPay?: number | string | null;
  deviceExitAfterDay?: number | string | null;
  deviceLeaveAfterDay?: number | string | null;
  paymentTermsContent?: string | null;
}

/** Whose contract the wording is for: the customer's or a merchant's. */
export type TermsSide = 'customerBusiness' | 'tenantBusiness';
