import { lazyScreens } from '@/kit/screen/lazyScreens';
import { isDevelopment } from '@/platform/isDevelopment';

/** Reached by a long press on the app's version in the settings. Nothing opens `VyRegionPicker`. */
const forDevelopers = lazyScreens({
  TestPage: () => import('./pages/TestPage'),
  Gallery: () => import('./pages/gallery/Gallery'),
  VyRegionPicker: () => import('@/VyComponent/complex/VyRegionPicker/VyRegionPicker'),
});

/**
 * Screens that any feature may open. None opens `WebView`, `DownloadList`, `QRCodeIncorrect` or `DateTimePickerDemo`,
 * but web pages and notifications can.
 */
export const routes = {
  ...lazyScreens({
    AddressPickerPage: () => import('./pages/AddressPicker/AddressPickerPage'),
    VyCityPicker: () => import('@/VyComponent/complex/VyCityPicker/VyCityPicker'),
    WebView: () => import('./pages/files/WebView'),
    PdfView: () => import('./pages/files/PdfView'),
    PdfAndImageView: () => import('./pages/files/PdfAndImageView'),
    DownloadList: () => import('./pages/files/DownloadList'),
    SelectListPage: () => import('./pages/selectList/SelectListPage'),
    EnterprisePicker: () => import('./pages/enterprise/EnterprisePicker'),
    EnterpriseCreator: () => import('./pages/enterprise/EnterpriseCreator'),
    MultipleSelectList: () => import('./pages/authorizers/MultipleSelectList'),
    AddMultipleSelectItem: () => import('./pages/authorizers/AddMultipleSelectItem'),
    PayCode: () => import('./pages/payment/PayCode'),
    PayCodeSet: () => import('./pages/payment/PayCodeSet'),
    QRCodeScanner: () => import('./pages/scanner/SiteScanner'),
    QRCodeIncorrect: () => import('./pages/scanner/QRCodeIncorrect'),
    QrCodeScanner: () => import('./pages/scanner/MerchantScanner'),
    QrCodeNotSupport: () => import('./pages/scanner/QrCodeNotSupport'),
    DateTimePickerDemo: () => import('./pages/DateTimePickerDemo'),
    CustomWebView: () => import('./pages/webPages/CustomWebView'),
    MobileWebView: () => import('./pages/webPages/MobileWebView'),
    CrmWebView: () => import('./pages/webPages/CrmWebView'),
  }),
  ...(isDevelopment ? forDevelopers : ({} as typeof forDevelopers)),
};
