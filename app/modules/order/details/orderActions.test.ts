import type { SideName } from '@/modules/component/party/PARTIES';
import type { OrderDetail } from '../OrderDetail';
import { orderActions } from './orderActions';
import { intermediaryRefusal } from './intermediaryRules';

type Side = SideName;

const offered = (side: Side, order: Partial<OrderDetail>) =>
  orderActions(side, jest.fn())
    .filter(({ when }) => !when || when({ id: '1', ...order }))
    .map(({ name, code }) => [name, code].filter(Boolean).join(' '));

const CUSTOMERS = [
  '转交 ORDER_DELIVER',
  '再来一单 CUSTOMER_ORDER_ADD_BUSINESS_MORE',
  '收款码 CUSTOMER_ORDER_CODE',
  '创建费用单',
];

test.each<[string, Side, Partial<OrderDetail>, has: string[], hasNot: string[]]>([
  [
    'a person’s order that waits for an online signature',
    'customer',
    {
      status: 'WAIT_SIGN',
      signMethod: 'ONLINE_SIGN',
      canOperate: true,
      orderCustomerInfoVo: { nature: 'PERSONAL' },
    },
    [
      ...CUSTOMERS,
      '转企业订单 CUSTOMER_ORDER_TRANSFER_ENTERPRISE_ORDER',
      '发起进场 ENTER_APPLY_PRE_APPLY',
      '修改订单 CUSTOMER_ORDER_CHANGE',
      '取消订单 CUSTOMER_ORDER_CANCEL',
      '切换签约方式 CUSTOMER_ORDER_SWITCH_SIGN',
      '通知客户签约 CUSTOMER_ORDER_SEND_SIGN_NOTICE',
    ],
    ['上传签约文件 CUSTOMER_ORDER_SIGN_UPLOAD', '发起签约 CUSTOMER_ORDER_START_SIGN'],
  ],
  [
    'a customer’s order that the user can’t change',
    'customer',
    { status: 'WAIT_SIGN', canOperate: false },
    CUSTOMERS,
    ['修改订单 CUSTOMER_ORDER_CHANGE', '取消订单 CUSTOMER_ORDER_CANCEL'],
  ],
  [
    'an enterprise’s signed order with machines on the site',
    'customer',
    {
      status: 'COMPLETED_SIGN',
      rentingNum: 2,
      canOperate: true,
      orderCustomerInfoVo: { nature: 'ENTERPRISE' },
    },
    ['发起退场 EXIT_APPLY_PRE', '发起进场 ENTER_APPLY_PRE_APPLY'],
    ['修改订单 CUSTOMER_ORDER_CHANGE', '转企业订单 CUSTOMER_ORDER_TRANSFER_ENTERPRISE_ORDER'],
  ],
  [
    'a person’s order that was replaced by an enterprise’s',
    'customer',
    {
      status: 'COMPLETED_SIGN',
      rentingNum: 2,
      orderType: 'ORDINARY',
      transferEnterpriseOrderStatus: 'TRANSFERED',
    },
    CUSTOMERS,
    ['发起退场 EXIT_APPLY_PRE', '发起进场 ENTER_APPLY_PRE_APPLY'],
  ],
  [
    'a merchant’s order that was rejected',
    'tenant',
    { status: 'APPROVE_NO_PASS', signMethod: 'OFFLINE_SIGN' },
    [
      '上传签约文件 MERCHANT_ORDER_SIGN_UPLOAD',
      '审批结果 MERCHANT_ORDER_APPROVAL_RESULT',
      '设备报停 CUSTOMER_ORDER_APPLY_SUSPENSION',
      '分享至微信好友',
    ],
    CUSTOMERS,
  ],
  [
    'a signed order whose early entry waits for approval',
    'customer',
    { status: 'COMPLETED_SIGN', enterApproveStatus: 'APPROVING' },
    ['审批进度 CUSTOMER_ORDER_QUERY_APPROVAL_RESULT'],
    ['审批结果 CUSTOMER_ORDER_QUERY_APPROVAL_RESULT'],
  ],
])('the actions of an order: %s', (_which, side, order, has, hasNot) => {
  const actions = offered(side, order);
  expect(actions).toEqual(expect.arrayContaining(has));
  expect(actions.filter(name => hasNot.includes(name))).toEqual([]);
});

test.each<[string, boolean, Side, Partial<OrderDetail>]>([
  ['an ordinary order', true, 'customer', { orderType: 'ORDINARY' }],
  [
    'an enterprise’s order that replaced a person’s',
    true,
    'customer',
    { orderType: 'TRANSFER_ENTERPRISE', transferEnterpriseOrderStatus: 'TRANSFERED' },
  ],
  ['a rejected order', false, 'customer', { status: 'APPROVE_NO_PASS' }],
  ['a cancelled order', false, 'customer', { status: 'CANCEL' }],
  ['a merchant’s order', false, 'tenant', {}],
])('%s may start an entry: %s', (_which, may, side, order) => {
  expect(offered(side, order).includes('发起进场 ENTER_APPLY_PRE_APPLY')).toBe(may);
});

test.each<[Parameters<typeof intermediaryRefusal>[0], Side, string, string | undefined]>([
  ['change', 'customer', 'UNSIGN', undefined],
  ['change', 'customer', 'SIGNING', '不能修改订单'],
  ['change', 'tenant', 'UNSIGN', '不能修改订单'],
  ['cancel', 'customer', 'SIGNING', '不能取消订单'],
  ['changeSigning', 'customer', 'UNSIGN', '暂不能切换签约方式'],
  ['changeSigning', 'customer', 'SIGNING', undefined],
  ['changeSigning', 'tenant', 'SIGNING', '仅支持电子签约'],
])('in intermediary mode, %s for a %s in %s says: %s', (act, side, signProgress, title) => {
  const order = { id: '1', cooperationMode: 'INTERMEDIATE_MODE', signProgress };
  expect(intermediaryRefusal(act, side, order)?.title).toBe(title);
  expect(intermediaryRefusal(act, side, { id: '1', signProgress })).toBeUndefined();
});
