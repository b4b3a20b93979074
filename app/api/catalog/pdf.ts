import { get } from '../endpoint';

/** Signing and export of documents. */
export const pdf = {
  sign: get('/server/v1/crmapp/pdf/sign'),
  leagueSign: get('/h-crm/v1/crmapp/customerorder/sign'),
  signBill: get('/billing/v1/common/pdf/sign'),
  leagueExport: get('/h-crm/v1/crmapp/customerorder/export'),
  leagueExportWithSeal: get('/h-crm/v1/crmapp/customerorder/export-with-seal'),
};
