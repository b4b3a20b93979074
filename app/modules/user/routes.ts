import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

export const routes: Routes = {
  PrivacyAgreement: lazyScreen('PrivacyAgreement', () => import('./pages/PrivacyAgreement')),
};
