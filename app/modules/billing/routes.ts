import { lazyScreens } from '@/kit/screen/lazyScreens';

/** No code of the app opens `LeagueBill` or `ServiceBill`, but web pages and notifications can. */
export const routes = lazyScreens({
  Billing: () => import('./pages/list/Billing'),
  LeagueBill: () => import('./pages/list/LeagueBill'),
  BillingDetail: () => import('./pages/details/BillingDetail'),
  ServiceBill: () => import('./pages/details/ServiceBill'),
  BillLog: () => import('./pages/details/BillLog'),
  BillConfirm: () => import('./pages/confirmation/BillConfirm'),
  PdfTabView: () => import('./pages/confirmation/PdfTabView'),
  PayInfo: () => import('./pages/payment/PayInfo'),
});
