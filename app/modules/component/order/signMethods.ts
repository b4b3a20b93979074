import type { SIGN_METHOD } from '@/config/enums/leaseEnums';
import type { PictureName } from '@/VyComponent/common/images/images';

declare module '@/api/Calls' {
  interface Calls {
    'order.checkCustomerOrderSign': (query: { id: string }) => SignCheckResult | undefined;
    'order.startSignCheck': (query: { id: string }) => SignCheckResult | undefined;
    'order.startCustomerOrderSign': (order: { id: string; signMethod: SignMethod }) => void;
    'order.switchCustomerOrderSign': (order: { id: string; signMethod: SignMethod }) => void;
    'order.setTenantOrderSign': (order: { id: string; signMethod: SignMethod }) => void;
    'order.smsCustomerOrderSign': (order: { id: string }) => boolean;
    'order.smsTenantOrderSign': (order: { id: string }) => boolean;
  }
}

export type SignMethod = keyof typeof SIGN_METHOD;

/** Which of the two ways to sign an order the server allows. A way that is missing here isn't allowed. */
export interface SignCheckResult {
  onlineSignCheck?: boolean;
  offlineSignCheck?: boolean;
  /** Why it can't be signed online. */
  onlineSignCheckMsg?: string;
}

export interface SignOption {
  method: SignMethod;
  isAllowed: boolean;
  picture: PictureName;
  title: string;
  subtitle: string;
}

/** Both ways to sign an order, for its customer or its merchant. */
export function signOptions(orderType: string, check: SignCheckResult): SignOption[] {
  const isCustomer = orderType === 'customer';
  const online = check.onlineSignCheck === true;
  const offline = check.offlineSignCheck === true;
  return [
    {
      method: 'ONLINE_SIGN',
      isAllowed: online,
      picture: online ? 'order_online_sign_nor' : 'order_online_sign_gray',
      title: '线上签约',
      subtitle: isCustomer ? '客户可通过小程序或App签约' : '商户通过App完成订单签约',
    },
    {
      method: 'OFFLINE_SIGN',
      isAllowed: offline,
      picture: offline ? 'order_offline_sign' : 'order_offline_sign_gray',
      title: '线下签约',
      subtitle: `${isCustomer ? '客户' : '商户'}需要纸质合同签约`,
    },
  ];
}
