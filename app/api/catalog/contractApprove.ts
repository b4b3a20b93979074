import { get, put } from '../endpoint';

/** Approvals of contract parties. */
export const contractApprove = {
  enterprisePage: get('/server/v1/crmapp/contract/approve/enterprise-page'),
  personPage: get('/server/v1/crmapp/contract/approve/person-page'),
  enterpriseApprove: put('/server/v1/crmapp/contract/approve/enterprise-approve'),
  personApprove: put('/server/v1/crmapp/contract/approve/person-approve'),
  enterpriseReject: put('/server/v1/crmapp/contract/approve/enterprise-reject'),
  personReject: put('/server/v1/crmapp/contract/approve/person-reject'),
};
