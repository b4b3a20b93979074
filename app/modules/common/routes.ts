import { lazyScreen, type Routes } from '@/modules/component/screen/lazyScreens';
import { isDevelopment } from '@/platform/isDevelopment';

/** Reached by a long press on the app's version in the settings. */
const forDevelopers: Routes = {
  TestPage: lazyScreen('TestPage', () => import('./pages/TestPage')),
  Gallery: lazyScreen('Gallery', () => import('@/modules/component/gallery/Gallery')),
  VyRegionPicker: lazyScreen(
    'VyRegionPicker',
    () => import('@/VyComponent/complex/VyRegionPicker/VyRegionPicker'),
  ),
};

/** Pages that every feature opens. */
export const routes: Routes = {
  AddressPickerPage: lazyScreen('AddressPickerPage', () => import('./pages/AddressPicker/AddressPickerPage')),
  VyCityPicker: lazyScreen('VyCityPicker', () => import('@/VyComponent/complex/VyCityPicker/VyCityPicker')),
  PdfView: lazyScreen('PdfView', () => import('./pages/files/PdfView')),
  PdfAndImageView: lazyScreen('PdfAndImageView', () => import('./pages/files/PdfAndImageView')),
  CrmWebView: lazyScreen('CrmWebView', () => import('./pages/CrmWebView/CrmWebView')),
  ...(isDevelopment && forDevelopers),
};
