import { get, put } from '../endpoint';

/** Exit notices. */
export const exitNotice = {
  list: get('/performance/v1/crmapp/exit/notice/page'),
  detail: get('/performance/v1/crmapp/exit/notice/detail'),
  notifyDeviceList: get('/performance/v1/crmapp/exit/device/notice-list-device'),
  notifyTenantList: get('/performance/v1/crmapp/exit/apply/notice-tenant/list'),
  exitUpdateCarrier: put('/performance/v1/crmapp/exit/notice/update-carrier'),
};
