import type { links as Links } from './links';

export const links: typeof Links = {
  canOpen: url => Promise.resolve(/^(https?|tel):/.test(url)),
  open: url => Promise.resolve(window.open(url, url.startsWith('tel:') ? '_self' : '_blank', 'noopener')),
  openSettings: async () => {
    await $alert('网站权限', '请点击浏览器地址栏左侧的图标，在其中设置本网站的权限。');
  },
};
