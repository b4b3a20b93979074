import { get, post, put } from '../endpoint';

/** Merchants. */
export const merchant = {
  checkCustomerName: get('/server/v1/admin/tenant/tenant-info/check-name-exist'),
  list: get('/server/v1/crmapp/tenant/tenant-info/page'),
  selectGroupList: get('/server/v1/crmapp/customer/tenant-group-list'),
  transfer: put('/server/v1/crmapp/tenant/tenant-info/transfer'),
  listByCustomerId: get('/server/v1/crmapp/business/business-info/get-page-by-customer-id'),
  add: post('/server/v1/crmapp/tenant/tenant-info/add'),
  edit: put('/server/v1/crmapp/tenant/tenant-info/edit'),
  addWithCustomer: post('/server/v1/crmapp/tenant/tenant-info/add-with-customer'),
  details: get('/server/v1/crmapp/tenant/tenant-info/get'),
  checkTenantName: get('/server/v1/crmapp/tenant/tenant-info/check-tenant-name-exist'),
  getPurposeList: get('/server/v1/crmapp/visit/visit-tenant/list-purpose'),
  checkTenantAuth: get('/server/v1/crmapp/tenant/tenant-info/check-tenant-auth'),
};
