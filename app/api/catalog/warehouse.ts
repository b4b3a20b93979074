import { del, get, post, put } from '../endpoint';

/** Merchant warehouses. */
export const warehouse = {
  add: post('/server/v1/crmapp/tenant/tenant-storage/add'),
  edit: put('/server/v1/crmapp/tenant/tenant-storage/edit'),
  delete: del('/server/v1/crmapp/tenant/tenant-storage/del'),
  warehouseList: get('/server/v1/crmapp/tenant/tenant-storage/page'),
  warehouseDetails: get('/server/v1/crmapp/tenant/tenant-storage/get'),
};
