import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

export const routes: Routes = {
  CustomerList: lazyScreen('CustomerList', () => import('./pages/customers/CustomerList')),
  CustomerDetails: lazyScreen('CustomerDetails', () => import('./pages/customers/CustomerDetails')),
};
