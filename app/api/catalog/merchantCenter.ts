import { get, post, put } from '../endpoint';

/** Merchant warehouses, single devices and stock. */
export const merchantCenter = {
  warehouse: {
    list: get('/merchant-center/v1/crmapp/merchant/merchant-warehouse/page'),
  },
  device: {
    getDeviceInstanceDetail: get('/merchant-center/v1/crmapp/merchant/device-instance/get-device-detail'),
    updateInstanceStatus: put(
      '/merchant-center/v1/crmapp/merchant/device-instance/on-offline-device-instance',
    ),
    bindingInstance: post('/merchant-center/v1/crmapp/merchant/device-instance/save-device-instance'),
    editBindingInstance: put('/merchant-center/v1/crmapp/merchant/device-instance/edit-device-instance'),
    snNoList: get('/merchant-center/v1/crmapp/merchant/merchant-device-sn/page-merchant-sn-no'),
    merchantBrands: get('/merchant-center/v1/crmapp/merchant/merchant-device/list-merchant-brands'),
    merchantCategories: get('/merchant-center/v1/crmapp/merchant/merchant-device/list-merchant-categories'),
    deviceInventories: get(
      '/merchant-center/v1/crmapp/merchant/merchant-device/page-merchant-device-inventories',
    ),
    deviceInventoryDetail: get('/merchant-center/v1/crmapp/merchant/merchant-device/device-inventory-detail'),
    editDeviceInventory: put('/merchant-center/v1/crmapp/merchant/merchant-device/edit-device-inventory'),
    inventoryStatistics: get(
      '/merchant-center/v1/crmapp/merchant/merchant-device/merchant-inventory-statistics',
    ),
    enableTree: get('/merchant-center/v1/crmapp/device/device-category/enable-tree'),
    enableBrandList: get('/merchant-center/v1/crmapp/device/device-brand/enable-list'),
    deviceCategoryParamList: get(
      '/merchant-center/v1/crmapp/device/device-category/already-relevant-param-list',
    ),
  },
};
