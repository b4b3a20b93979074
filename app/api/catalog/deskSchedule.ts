import { get, post } from '../endpoint';

/** Timesheets of machines on a site. The server calls them work orders, or desk schedules. */
export const deskSchedule = {
  listOrder: post('/performance/v1/crmapp/work-order/list-order'),
  listOrderCalendar: post('/performance/v1/crmapp/work-order/list-order-calendar'),
  detailBaseInfo: get('/performance/v1/crmapp/work-order/detail-base-info'),
  getCustomerAuthorizer: get('/performance/v1/crmapp/work-order/get-customer-authorizer'),
  add: post('/performance/v1/crmapp/work-order/add'),
  update: post('/performance/v1/crmapp/work-order/update'),
  detailCustomer: get('/performance/v1/crmapp/work-order/detail-for-customer'),
  detailTenant: get('/performance/v1/crmapp/work-order/detail-for-tenant'),
  listCustomer: post('/performance/v1/crmapp/work-order/list-for-customer'),
  listTenant: post('/performance/v1/crmapp/work-order/list-for-tenant'),
  confirm: get('/performance/v1/crmapp/work-order/confirm'),
  reject: post('/performance/v1/crmapp/work-order/reject'),
  rest: post('/performance/v1/crmapp/work-order/rest'),
  check: post('/performance/v1/crmapp/work-order/check'),
  setCancel: post('/performance/v1/crmapp/work-order/cancel'),
  listTenantDevice: post('/performance/v1/crmapp/work-order/list-tenant-device'),
};
