import { api } from '@/api/api';
import type { Bill } from './Bill';

/** Whether a bill is for a customer or for a merchant. */
export type BillSide = 'BillingCustomer' | 'BillingMerchant';

const party = ({ partyName: name, signUserName: signer, signUserPhone: phone }: Bill) => ({
  name,
  signer,
  phone,
});
const company = ({ signCompanyName: name, signName: signer, signPhone: phone }: Bill) => ({
  name,
  signer,
  phone,
});

const customer = {
  name: '客户账单',
  list: api.billing.billingCustomerPages,
  details: api.billing.billingCustomerDetail,
  progress: api.billing.billCustomerProgress,
  confirm: api.billing.billCustomerConfirm,
  party: 'customer',
  search: { key: 'appCustomer', placeholder: '搜索账单编号或者客户' },
  /** The codes of the list's status filter, which are not the same as the states of bills. */
  filterCodes: [
    'PRE_BILL',
    'BILLED',
    'APPROVING_SIGN_OFFLINE',
    'APPROVE_REJECT_SIGN_OFFLINE',
    'PAY_WAITING',
    'PAY_SUCCESS',
    'PAY_PART_SUCCESS',
  ],
  /** The tag of a confirmed bill, which says what comes next. */
  confirmed: '待支付',
  lessee: party,
  lessor: company,
  template: 'CUSTOMER_BILL',
  intermediaryTemplate: 'CUSTOMER_INTERMEDIATE_BILL',
} as const;

const merchant = {
  name: '商户账单',
  list: api.billing.billingMerchantPages,
  details: api.billing.billingMerchantDetail,
  progress: api.billing.billMerchantProgress,
  confirm: api.billing.billMerchantConfirm,
  party: 'tenant',
  search: { key: 'appMerchant', placeholder: '搜索账单编号或者商户' },
  filterCodes: [
    'PRE_BILL',
    'BILLED',
    'APPROVING_SIGN_OFFLINE',
    'APPROVE_REJECT_SIGN_OFFLINE',
    'SETTLE_WAITING',
    'SETTLE_ABLE',
    'SETTLE_IN_THE',
    'SETTLE_COMPLETED',
    'SETTLE_FAILED',
  ],
  confirmed: '待结算',
  lessee: company,
  lessor: party,
  template: 'MERCHANT_BILL',
  intermediaryTemplate: 'TENANT_INTERMEDIATE_BILL',
} as const;

/** Everything in which the bills of customers and merchants differ. */
export const billSides = { BillingCustomer: customer, BillingMerchant: merchant };

export const isCustomerBill = (side: BillSide): boolean => side === 'BillingCustomer';
