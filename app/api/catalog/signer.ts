import { get, put } from '../endpoint';

/** Signers. */
export const signer = {
  page: get('/server/v1/crmapp/signer/page'),
  update: put('/server/v1/crmapp/signer/update'),
};
