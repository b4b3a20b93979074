import type { Wechat } from './wechat';

const unavailable = () => Promise.reject(new Error('浏览器中没有微信'));

/** Browsers can't share anything with WeChat. */
export const wechat: Wechat = {
  register: () => Promise.resolve(),
  isInstalled: () => Promise.resolve(false),
  shareLink: unavailable,
  shareImage: unavailable,
  shareFile: unavailable,
  shareMiniProgram: unavailable,
};
