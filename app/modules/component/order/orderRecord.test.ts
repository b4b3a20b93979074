import { readRows } from '@tests/readRows';
import { leagueDevices, leagueParties } from './leagueOrder';
import { orderRows, orderTitle } from './orderRecord';
import { orderStatusColor, signingStatusText } from './orderStatus';

test.each([
  ['WAIT_SIGN', 'ONLINE_SIGN', '待签约(线上)'],
  ['WAIT_SIGN', undefined, '待签约'],
  ['CANCEL', 'ONLINE_SIGN', '待签约'],
] as const)('in status %s with the sign method %s, the tag shows %s', (status, signMethod, text) => {
  expect(signingStatusText({ status, signMethod, statusLabel: '待签约' })).toBe(text);
});

test('an unknown status has no colour', () => {
  expect([orderStatusColor('CANCEL'), orderStatusColor('NEW'), orderStatusColor()]).toEqual([
    'gray',
    'none',
    'none',
  ]);
});

const order = {
  customerName: '陈志远',
  tenantName: '顺达',
  salesBdName: '王强',
  merchantsBdName: '李敏',
  partyASignerPhone: '13912345678',
  createTime: '2024-03-05 10:20:00',
};

test('the orders of customers and merchants each show their own people', () => {
  expect([orderTitle(order, 'customer'), orderTitle(order, 'tenant'), orderTitle({}, 'tenant')]).toEqual([
    '陈志远',
    '顺达',
    '-',
  ]);
  expect(readRows(orderRows(order, 'customer', {}))).toEqual([
    '在租中： -',
    '客户BD： 王强',
    '大区门店： -',
    '创建时间： 2024-03-05',
    '签约时间： -',
  ]);
  expect(readRows(orderRows(order, 'tenant', { showMoreInfo: true }))).toEqual([
    '商户签约人： -',
    '商户BD： 李敏',
    '大区门店： -',
    '签约人手机号： 139****5678',
    '签约时间： -',
  ]);
});

test('a league order without participants and devices can still be shown', () => {
  expect(leagueParties({}).map(({ person }) => person)).toEqual(['签约人: -', '客户BD: -']);
  expect(leagueDevices({ devicesRequirements: [{ customerSellItemName: '剪叉车' }] })).toEqual(['剪叉车 ×1']);
});
