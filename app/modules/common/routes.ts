import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';

/** Pages that every feature opens. */
export const routes: Routes = {
  CrmWebView: lazyScreen('CrmWebView', () => import('./pages/CrmWebView/CrmWebView')),
};
