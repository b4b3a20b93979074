import { lazyScreens } from '@/modules/component/screen/lazyScreens';

export const routes = lazyScreens({
  CustomerList: () => import('./pages/customers/CustomerList'),
  NewCustomer: () => import('./pages/customers/form/NewCustomer'),
  CustomerDetails: () => import('./pages/customers/CustomerDetails'),
  CustomerSetAssistBd: () => import('./pages/customers/assistBds/CustomerSetAssistBd'),
  CustomerSelectAssistBd: () => import('./pages/customers/assistBds/CustomerSelectAssistBd'),
  SelectSigner: () => import('./pages/customers/SelectSigner'),
});
