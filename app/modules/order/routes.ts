import { lazyScreens } from '@/kit/screen/lazyScreens';

/**
 * No code of the app opens `OrderDeviceAdd`, `TenantOrderSign` or `LeagueFulfillmentDetail`, but web pages and
 * notifications can.
 */
export const routes = lazyScreens({
  Order: () => import('./list/Order'),
  OrderDetails: () => import('./details/OrderDetails'),
  OrderCreate: () => import('./editor/OrderCreate'),
  OrderCreateSuccess: () => import('./editor/OrderCreateSuccess'),
  OrderCancel: () => import('./cancel/OrderCancel'),
  OrderSignUpload: () => import('./signing/OrderSignUpload'),
  OrderDeviceAdd: () => import('./editor/OrderDeviceAdd'),
  TenantOrderSign: () => import('./signing/TenantOrderSign'),
  OrderEnterApprove: () => import('./entry/OrderEnterApprove'),
  FulfillmentDetail: () => import('./fulfillment/FulfillmentDetail'),
  FulfillmentSelectOperater: () => import('./fulfillment/FulfillmentSelectOperater'),
  LeagueOrder: () => import('./list/LeagueOrder'),
  LeagueOrderDetails: () => import('./details/LeagueOrderDetails'),
  LeagueOrderCreate: () => import('./editor/LeagueOrderCreate'),
  LeagueOrderCreateSuccess: () => import('./editor/LeagueOrderCreateSuccess'),
  LeagueOrderCancel: () => import('./cancel/OrderCancel'),
  LeagueOrderSignUpload: () => import('./signing/OrderSignUpload'),
  LeagueOrderEnterApprove: () => import('./entry/OrderEnterApprove'),
  LeagueFulfillmentDetail: () => import('./fulfillment/FulfillmentDetail'),
  LeagueFulfillmentSelectOperater: () => import('./fulfillment/FulfillmentSelectOperater'),
  SectionFileViewer: () => import('./files/SectionFileViewer'),
});
