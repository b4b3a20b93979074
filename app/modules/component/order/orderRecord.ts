import { formatDate } from '@/services/dates';
import { divisionText, phoneEncrypt } from '@/services/formats';
import { pagePath } from '@/services/webPages/pageAddress';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { PARTIES, sideOf } from '../party/PARTIES';
import type { OrderStatus } from './orderStatus';

/** An order of a customer or a merchant, in lists and details. */
export interface OrderListItem extends OrderStatus {
  id?: string;
  code?: string;
  customerName?: string;
  tenantName?: string;
  projectName?: string;
  salesBdName?: string;
  merchantsBdName?: string;
  createTime?: string;
  provinceName?: string;
  cityName?: string;
  districtName?: string;
  regionName?: string;
  signDate?: string;
  customerSignerName?: string;
  customerSignerPhone?: string;
  partyASignerName?: string;
  partyASignerPhone?: string;
  rentingNum?: number;
  /** Set if the order is being transferred from a person to an enterprise, or has been. */
  transferEnterpriseOrderTagDesc?: string;
  payInfoVo?: object | null;
}

/** The fields for the people of an order, which differ between customers and merchants. */
const PEOPLE = {
  customer: {
    name: 'customerName',
    signer: 'customerSignerName',
    phone: 'customerSignerPhone',
  },
  tenant: {
    name: 'tenantName',
    signer: 'partyASignerName',
    phone: 'partyASignerPhone',
  },
} as const;

export const orderTitle = (order: OrderListItem, type: string, titleField?: keyof OrderListItem): string =>
  (order[titleField ?? PEOPLE[sideOf(type)].name] as string) || '-';

export const orderSite = (order: OrderListItem): string => `施工地点：${divisionText(order) || '-'}`;

/** Statuses in which no signing date is shown. An uploaded paper has one even before it is approved. */
const UNSIGNED = ['WAIT_START_SIGN', 'WAIT_SIGN', 'APPROVE_IN', 'APPROVE_NO_PASS'];

interface Extent {
  /** Adds the signer, as in lists of orders. The tabs of a customer leave it out. */
  showMoreInfo?: boolean;
  /** The card is on the order's own page. */
  isDetail?: boolean;
}

export function orderRows(
  order: OrderListItem,
  type: string,
  { showMoreInfo = false, isDetail = false }: Extent,
): InfoCardItem[] {
  const side = sideOf(type);
  const { signer, phone } = PEOPLE[side];
  const { word, bdTitle, bdName } = PARTIES[side];
  const isCustomer = side === 'customer';
  return [
    { name: '在租中：', value: order.rentingNum, visible: isCustomer },
    { name: `${word}签约人：`, value: order[signer], visible: showMoreInfo },
    { name: `${bdTitle}：`, value: order[bdName] },
    { name: '大区门店：', value: order.regionName, numberOfLines: 1 },
    { name: '创建时间：', value: formatDate(order.createTime), visible: isCustomer && !showMoreInfo },
    {
      name: '签约人手机号：',
      value: phoneEncrypt(order[phone]),
      type: 'phone',
      telPhone: order[phone],
      visible: showMoreInfo,
    },
    { name: '签约时间：', value: UNSIGNED.includes(order.status ?? '') ? undefined : order.signDate },
    {
      name: '订单支付信息：',
      value: '点击查看',
      onPress: () => $navigate('CustomWebView', { uri: pagePath`/order/payment-info/customer/${order.id}` }),
      visible: isDetail && !!order.payInfoVo,
    },
  ];
}
