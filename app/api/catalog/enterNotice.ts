import { get, post, put } from '../endpoint';

/** Entry notices and arrivals. */
export const enterNotice = {
  list: get('/performance/v1/crmapp/enter/notice/page'),
  detail: get('/performance/v1/crmapp/enter/notice/detail'),
  cancel: post('/performance/v1/crmapp/enter/notice/cancel'),
  notifyDeviceList: get('/performance/v1/crmapp/enter/notice/list-device'),
  enterDeviceConfirm: post('/performance/v1/crmapp/enter/device/confirm'),
  getPreInfo: get('/performance/v1/crmapp/enter/device/pre-info'),
  saveLogistics: post('/performance/v1/crmapp/enter/device/edit-logistics'),
  updateDevice: post('/performance/v1/crmapp/enter/device/edit-device'),
  addDevice: post('/performance/v1/crmapp/enter/device/add-device'),
  editLogisticsInfo: get('/performance/v1/crmapp/enter/device/edit-logistics-info'),
  updateCarrier: put('/performance/v1/crmapp/enter/notice/update-carrier'),
};
