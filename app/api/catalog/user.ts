import { NO_TOKEN, get, post, put } from '../endpoint';

/** Login, token, user info, permission codes, captchas, home statistics. */
export const user = {
  login: post('/iam/v1/user/login', NO_TOKEN),
  loginByCode: post('/iam/v1/user/login-by-sms', NO_TOKEN),
  getAuthorityList: get('/iam/v1/user/get-user-menu-code'),
  checkToken: get('/iam/v1/user/check-token', NO_TOKEN),
  refreshToken: post('/iam/v1/user/refresh-token', NO_TOKEN),
  getUserInfo: get('/iam/v1/user/get-user-info'),
  logout: get('/iam/v1/user/logout'),
  resetPassword: put('/iam/v1/user/reset-pwd'),
  changePassword: put('/iam/v1/user/update-pwd', NO_TOKEN),
  getCaptchaCode: post('/third-party/v1/common/captcha/get-sms-captcha', NO_TOKEN),
  getImageCode: get('/third-party/v1/common/captcha/get-img-captcha', NO_TOKEN),
  getHomeInfo: get('/server/v1/crmapp/home/get-statistics'),
  sendSmsCaptchaThird: post('/third-party/v1/common/captcha/get-sms-captcha', NO_TOKEN),
  sendSmsCaptchaOnlyThird: post('/third-party/v1/common/captcha/get-sms-captcha-only', NO_TOKEN),
  getImageCodeThird: get('/third-party/v1/common/captcha/get-img-captcha', NO_TOKEN),
  oauth2Diduda: get('/iam/v1/diduda/oauth2/proxy'),
  getEnterLimitDate: get('/performance/v1/common/config/date'),
};
