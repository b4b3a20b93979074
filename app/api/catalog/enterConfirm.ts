import { get, post } from '../endpoint';

/** Entry confirmations. */
export const enterConfirm = {
  list: get('/performance/v1/crmapp/enter/confirm/page'),
  detail: get('/performance/v1/crmapp/enter/confirm/detail'),
  enterConfirmInfo: post('/performance/v1/crmapp/enter/confirm/pre-info'),
  enterConfirmAdd: post('/performance/v1/crmapp/enter/confirm/add'),
  enterConfirmLaunch: post('/performance/v1/crmapp/enter/confirm/launch'),
  editEnterInfo: post('/performance/v1/crmapp/enter/confirm/edit-enter-info'),
  operatorList: get('/performance/v1/crmapp/enter/device/list-operator'),
  sendNoticeMsg: post('/performance/v1/crmapp/enter/confirm/send-notice-msg'),
  getShareLink: get('/performance/v1/crmapp/enter/confirm/get-share-link'),
  uploadConfirmOrder: post('/performance/v1/crmapp/enter/confirm/upload'),
  examinePass: post('/performance/v1/crmapp/enter/confirm/examine-pass'),
  examineReject: post('/performance/v1/crmapp/enter/confirm/examine-reject'),
};
