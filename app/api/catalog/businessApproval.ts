import { get, put } from '../endpoint';

/** Approvals of business opportunities. */
export const businessApproval = {
  list: get('/server/v1/crmapp/business/business-approval/page'),
  detail: get('/server/v1/crmapp/business/business-approval/detail'),
  approval: put('/server/v1/crmapp/business/business-approval/approval'),
};
