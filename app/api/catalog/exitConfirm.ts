import { get, post } from '../endpoint';

/** Exit confirmations. */
export const exitConfirm = {
  list: get('/performance/v1/crmapp/exit/confirm/page'),
  detail: get('/performance/v1/crmapp/exit/confirm/detail'),
  exitConfirmAdd: post('/performance/v1/crmapp/exit/confirm/add'),
  exitConfirmLaunch: post('/performance/v1/crmapp/exit/confirm/launch'),
  editExitInfo: post('/performance/v1/crmapp/exit/confirm/edit'),
  confirmLeave: post('/performance/v1/crmapp/exit/confirm/leave'),
  getShareLink: get('/performance/v1/crmapp/exit/confirm/get-share-link'),
  sendNoticeMsg: post('/performance/v1/crmapp/exit/confirm/send-notice-msg'),
  uploadConfirmOrder: post('/performance/v1/crmapp/exit/confirm/upload'),
  examinePass: post('/performance/v1/crmapp/exit/confirm/examine-pass'),
  examineReject: post('/performance/v1/crmapp/exit/confirm/examine-reject'),
};
