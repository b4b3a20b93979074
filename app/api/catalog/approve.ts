import { get, put } from '../endpoint';

/** Approvals of customer information. */
export const approve = {
  list: get('/server/v1/crmapp/approve/page'),
  waitCount: get('/server/v1/crmapp/approve/wait-approve-count'),
  pass: put('/server/v1/crmapp/approve/approve'),
  reject: put('/server/v1/crmapp/approve/reject'),
};
