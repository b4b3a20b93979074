import { get, post } from '../endpoint';

/** Suspensions of rent. */
export const suspension = {
  applySuspension: post('/performance/v1/crmapp/suspension/customer/submit'),
  rentingDeviceList: get('/performance/v1/crmapp/suspension/customer/renting-device-list'),
  customerCancel: post('/performance/v1/crmapp/suspension/customer/cancel'),
  customerUpdate: post('/performance/v1/crmapp/suspension/customer/update'),
  customerDetail: get('/performance/v1/crmapp/suspension/customer/detail'),
  customerDeviceList: get('/performance/v1/crmapp/suspension/customer/device-list'),
  customerDistributeDeliverBD: post('/performance/v1/crmapp/suspension/customer/distribute-deliver-bd'),
  customerGetSignUrl: get('/performance/v1/crmapp/suspension/customer/get-sign-url'),
  customerSendNoticeMsg: post('/performance/v1/crmapp/suspension/customer/send-notice-msg'),
  initiateApprove: post('/performance/v1/crmapp/suspension/customer/initiate-approve'),
  customerPage: post('/performance/v1/crmapp/suspension/customer/page'),
  queryApprovalResult: get('/performance/v1/crmapp/suspension/customer/query-approval-result'),
  relatedTenantList: get('/performance/v1/crmapp/suspension/customer/related-tenant-list'),
  tenantCancel: post('/performance/v1/crmapp/suspension/tenant/cancel'),
  tenantDetail: get('/performance/v1/crmapp/suspension/tenant/detail'),
  tenantDeviceList: get('/performance/v1/crmapp/suspension/tenant/device-list'),
  tenantPage: get('/performance/v1/crmapp/suspension/tenant/page'),
  tenantRenew: post('/performance/v1/crmapp/suspension/tenant/renew'),
  tenantRenewDetail: get('/performance/v1/crmapp/suspension/tenant/renew/detail'),
  tenantSubmit: post('/performance/v1/crmapp/suspension/tenant/submit'),
  tenantUpdate: post('/performance/v1/crmapp/suspension/tenant/update'),
  tenantRentingDeviceList: get('/performance/v1/crmapp/suspension/tenant/renting-device-list'),
  customerSuspensionTypes: get('/performance/v1/crmapp/suspension/customer/suspension-types'),
};
