import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

export const routes: Routes = {
  CustomerList: lazyScreen('CustomerList', () => import('./pages/customers/CustomerList')),
  NewCustomer: lazyScreen('NewCustomer', () => import('./pages/customers/form/NewCustomer')),
  CustomerDetails: lazyScreen('CustomerDetails', () => import('./pages/customers/CustomerDetails')),
  CustomerSetAssistBd: lazyScreen(
    'CustomerSetAssistBd',
    () => import('./pages/customers/assistBds/CustomerSetAssistBd'),
  ),
  CustomerSelectAssistBd: lazyScreen(
    'CustomerSelectAssistBd',
    () => import('./pages/customers/assistBds/CustomerSelectAssistBd'),
  ),
  SelectSigner: lazyScreen('SelectSigner', () => import('./pages/customers/SelectSigner')),
};
