import { get, post } from '../endpoint';

/** Enterprise records. */
export const enterprise = {
  getRiskLevel: get('/server/v1/crmapp/enterprise/get-risk-level'),
  getEnterpriseTags: get('/server/v1/crmapp/enterprise/get-tags'),
  checkUpdate: get('/server/v1/admin/enterprise/check-enterprise-info-if-update'),
  add: post('/server/v1/crmapp/enterprise/add'),
  addThirdparty: post('/server/v1/admin/enterprise/add-thirdparty-enterprise'),
  checkExists: get('/server/v1/crmapp/enterprise/check-exists'),
  edit: post('/server/v1/crmapp/enterprise/edit'),
  get: get('/server/v1/crmapp/enterprise/get'),
  pageByName: get('/server/v1/crmapp/enterprise/page-by-name'),
  page: post('/server/v1/crmapp/enterprise/page'),
  pageFromThirdparty: get('/server/v1/crmapp/enterprise/page-from-thirdparty'),
  thirdparty: {
    addCard: post('/server/v1/common/enterprise/thirdparty/add-card'),
    getByCardNo: get('/server/v1/common/enterprise/thirdparty/get-by-cardNo'),
  },
  threeCheck: post('/server/v1/crmapp/enterprise/three-check', { reads: true }),
};
