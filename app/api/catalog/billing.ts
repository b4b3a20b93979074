import { get, post, put } from '../endpoint';

/** Bills. */
export const billing = {
  billingMerchantPages: get('/billing/v1/crmapp/bill/merchant/page'),
  billingMerchantDetail: get('/billing/v1/crmapp/bill/merchant/get'),
  billingCustomerPages: get('/billing/v1/crmapp/bill/customer/page'),
  billingCustomerDetail: get('/billing/v1/crmapp/bill/customer/get'),
  billLog: get('/billing/v1/common/log/record/list'),
  billFiles: get('/billing/v1/common/sign/files'),
  billMerchantConfirm: put('/billing/v1/crmapp/bill/merchant/confirm'),
  billCustomerConfirm: put('/billing/v1/crmapp/bill/customer/confirm'),
  billMerchantProgress: get('/billing/v1/crmapp/bill/merchant/query-approval-progress'),
  billCustomerProgress: get('/billing/v1/crmapp/bill/customer/query-approval-progress'),
  billRule: get('/billing/v1/common/rule/get'),
  billCommissionDetail: get('/billing/v1/crmapp/bill/commission/detail'),
  billCodePay: post('/billing/v1/crmapp/bill/customer/pay/union-qr-code'),
  billSubjectDetail: get('/server/v1/crmapp/subject/get'),
};
