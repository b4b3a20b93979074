import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  BusinessList: () => import('./pages/opportunities/BusinessList'),
  BusinessDetail: () => import('./pages/opportunities/details/BusinessDetail'),
});
