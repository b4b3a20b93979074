import { lazyScreens } from '@/kit/screen/lazyScreens';

export const routes = lazyScreens({
  PrivacyAgreement: () => import('./pages/PrivacyAgreement'),
  Setting: () => import('./pages/Setting/Setting'),
  MessageCenter: () => import('./pages/MessageCenter/MessageCenter'),
});
