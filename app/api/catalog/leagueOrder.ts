import { get, post, put } from '../endpoint';

/** League (joint-venture) orders. */
export const leagueOrder = {
  createOrderPreCheck: get('/server/v1/crmapp/joint-venture/create-order-pre-check'),
  createOrder: post('/server/v1/crmapp/joint-venture/create-order'),
  updateOrder: put('/h-crm/v1/crmapp/customerorder/update'),
  cancelOrder: put('/h-crm/v1/crmapp/customerorder/cancel'),
  leagueOrderPage: get('/h-crm/v1/crmapp/customerorder/page'),
  leagueOrderDetail: get('/h-crm/v1/crmapp/customerorder/detail'),
  leagueContractSelect: get('/server/v1/crmapp/joint-venture/list-joint-venture-contract'),
  orderApprovalProgress: get('/h-crm/v1/crmapp/customerorder/query-approval-progress'),
  orderApprovalResult: get('/h-crm/v1/crmapp/customerorder/query-approval-result'),
  orderApprovalResultList: get('/h-crm/v1/crmapp/customerorder/query-approval-result-list'),
  customerOfflineSign: post('/h-crm/v1/crmapp/customerorder/upload-sign-file'),
  customerOrderQCode: get('/h-crm/v1/crmapp/customerorder/qrcode/get'),
  customerOrderSetQCode: post('/h-crm/v1/crmapp/customerorder/customer-qrcode'),
  pageByName: get('/h-crm/v1/crmapp/enterprise/page-by-name'),
  getAllSignFiles: get('/h-crm/v1/crmapp/customerorder/get-all-sign-files'),
};
