import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

export const routes: Routes = {
  PrivacyAgreement: lazyScreen('PrivacyAgreement', () => import('./pages/PrivacyAgreement')),
  Setting: lazyScreen('Setting', () => import('./pages/Setting/Setting')),
  MessageCenter: lazyScreen('MessageCenter', () => import('./pages/MessageCenter/MessageCenter')),
};
