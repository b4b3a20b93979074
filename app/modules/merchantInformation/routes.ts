import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

export const routes: Routes = {
  CustomerList: lazyScreen('CustomerList', () => import('./pages/customers/CustomerList')),
  NewCustomer: lazyScreen('NewCustomer', () => import('./pages/customers/form/NewCustomer')),
  CustomerDetails: lazyScreen('CustomerDetails', () => import('./pages/customers/CustomerDetails')),
};
