import { get, post } from '../endpoint';

/** Machine operators. */
export const operator = {
  list: post('/merchant-center/v1/crmapp/operator-info/list'),
  details: get('/merchant-center/v1/crmapp/operator-info/detail'),
  listDevice: post('/performance/v1/crmapp/work-order/list-device'),
  getListByMerchantsbd: get('/server/v1/crmapp/tenant/tenant-info/get-list-by-merchantsbd'),
  operatorAdd: post('/merchant-center/v1/crmapp/operator-info/add'),
  operatorEdit: post('/merchant-center/v1/crmapp/operator-info/edit'),
  operatorCanunbind: post('/merchant-center/v1/crmapp/operator-info/can-unbind'),
};
