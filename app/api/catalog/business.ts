import { get, post, put } from '../endpoint';

/** Business opportunities. */
export const business = {
  list: get('/server/v1/crmapp/business/business-info/page'),
  detail: get('/server/v1/crmapp/business/business-info/get'),
  add: post('/server/v1/crmapp/business/business-info/add'),
  commitAdd: put('/server/v1/crmapp/business/business-info/commit-add'),
  commitEdit: put('/server/v1/crmapp/business/business-info/commit-edit'),
  edit: put('/server/v1/crmapp/business/business-info/edit'),
  defeat: put('/server/v1/crmapp/business/business-info/defeat'),
  estimateDetail: get('/server/v1/crmapp/business/business-estimate/get-estimate-detail'),
  initiateApproval: post('/server/v1/crmapp/business/business-approval/initiate-approval'),
  approvalProgress: get('/server/v1/crmapp/business/business-approval/query-approval-progress'),
  approvalResult: get('/server/v1/crmapp/business/business-approval/query-approval-result'),
  subletList: get('/server/v1/crmapp/business/business-sublet/business-sub-page'),
  subletDetail: get('/server/v1/crmapp/business/business-dispatch/get'),
  subletDefeat: put('/server/v1/crmapp/business/business-dispatch/defeat-sub'),
  getCostList: get('/server/v1/admin/common/cost/get-cost-list'),
  getDefeatList: post('/server/v1/admin/common/defeat/get-defeat-list'),
  deliver: put('/server/v1/crmapp/business/business-info/transfer'),
  getSinger: get('/server/v1/crmapp/business/business-info/get-singer'),
  getSignSubjectList: get('/server/v1/crmapp/business/business-info/get-subjects-by-customer-id'),
  getTaxRateList: get('/server/v1/admin/common/tax-rate/get-tax-rate-list'),
  getPreferentialDevicesCategoryId: get(
    '/server/v1/crmapp/business/business-info/get-preferential-devices-category-id',
  ),
};
