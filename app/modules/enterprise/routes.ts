import { lazyScreens } from '@/kit/screen/lazyScreens';

export const routes = lazyScreens({
  EnterpriseList: () => import('./pages/EnterpriseList'),
  EnterpriseDetail: () => import('./pages/EnterpriseDetail'),
  EnterpriseCreate: () => import('./pages/EnterpriseCreate'),
});
