/** How and when an opportunity or order is paid and invoiced. Amounts are in yuan, periods in days. */
export interface SettlementInvoiceTerms {
  /** A code of PAYMENT_TYPE; it decides which of the amounts and days below count. */
  settlementPaymentType?: string | null;
  invoiceType?: string | null;
  invoiceNode?: string | null;
  specialAgreementContent?: string | null;
  contractSigningPay?: number | string | null;
  /** What is left of the tentative total on the day of entry. */
  deviceEnterAfterPay?: number | string | null;
  /** Paid at the signing when the rest follows at the end. */
  contractSigningBeforePay?: number | string | null;
  prePayment?: number | string | null;
  /** Of every month. */
  reconciliationDay?: number | string | null;
  signSealAfterDay?: number | string | null;
  /** Percent of what is due. */
  signSealAfterDayWithinPay?: number | string | null;
  deviceExitAfterDay?: number | string | null;
  deviceLeaveAfterDay?: number | string | null;
  paymentTermsContent?: string | null;
}

/** Whose contract it is worded for: the customer's or a merchant's. */
export type TermsSide = 'customerBusiness' | 'tenantBusiness';
