import { del, get, post } from '../endpoint';

/** Device models and categories. */
export const devices = {
  list: post('/server/v1/crmapp/device/query'),
  addDevice: post('/server/v1/crmapp/device/device-type/save'),
  details: get('/server/v1/crmapp/device/device-type/getById'),
  brandList: get('/server/v1/crmapp/device/device-brand/list'),
  deleteDevice: del('/server/v1/crmapp/device/device-type/del'),
  deviceTree: get('/server/v1/crmapp/device/device-category/tree'),
  deviceTreeByTenantId: get('/server/v1/crmapp/device/device-category/tree-by-tenant-id'),
  deviceTypeAll: get('/server/v1/crmapp/device/device-category/all'),
  deviceType: get('/server/v1/crmapp/device/device-category/sub-list'),
  deviceModel: get('/server/v1/crmapp/device/device-category/params'),
  deviceDetailSave: post('/server/v1/crmapp/device/device-detail/edit'),
  deviceDetailDel: post('/server/v1/crmapp/device/device-detail/del'),
  deviceDetailAdd: post('/server/v1/crmapp/device/device-detail/add'),
  deviceDetailList: get('/server/v1/crmapp/device/device-detail/getDetails'),
};
