import { get, post } from '../endpoint';

/** Applications to take devices off a site (退场申请). */
export const exit = {
  exitApplyList: get('/performance/v1/crmapp/exit/apply/page'),
  exitApplyCancel: post('/performance/v1/crmapp/exit/apply/cancel'),
  checkApplyCancel: get('/performance/v1/crmapp/exit/apply/check-cancel'),
  exitApplyDetail: get('/performance/v1/crmapp/exit/apply/detail'),
  deviceList: get('/performance/v1/crmapp/exit/device/apply-list-device'),
  deviceDetail: get('/performance/v1/crmapp/exit/device/detail'),
  bdList: get('/performance/v1/crmapp/enter/apply/list-deliver-bd'),
  distributeBD: post('/performance/v1/crmapp/exit/apply/distribute'),
  exitPreApplyInfo: get('/performance/v1/crmapp/exit/apply/pre-exit-apply'),
  exitApplyLaunch: post('/performance/v1/crmapp/exit/apply/launch'),
  cxlExit: post('/performance/v1/crmapp/exit/device/cxl-exit'),
  exitScanVerify: post('/performance/v1/crmapp/exit/device/scan-verify'),
  exitScanAdd: post('/performance/v1/crmapp/exit/device/scan-add'),
  leagueExitPreApplyInfo: get('/h-crm/v1/crmapp/exit/apply/pre-exit-apply'),
  leagueExitApplyLaunch: post('/h-crm/v1/crmapp/exit/apply/launch'),
};
