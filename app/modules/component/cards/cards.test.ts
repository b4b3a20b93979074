import type { InfoCardItem } from '../InfoCard/InfoCardItem';
import { costRows, costTotal } from './costs';
import { deviceTags, quantityRows } from './deviceLine';
import { canAddOperator, deviceRows, deviceStatusText, isPaperInReview } from './fulfillment';
import { leagueDevices, leagueParties } from './leagueOrder';
import { leaseTags } from './leaseTags';
import { orderRows, orderTitle } from './orderRecord';
import { orderStatusColor, signingStatusText } from './orderStatus';
import { visitPurposes, visitRows, whenAndHow } from './visits';

/** The rows as a reader sees them. */
const read = (rows: readonly InfoCardItem[]) =>
  rows
    .filter(({ visible = true }) => visible)
    .map(({ name = '', value, unit = '' }) => `${name} ${value == null ? '-' : `${value as string}${unit}`}`);

const shown = (tags: readonly unknown[]) => tags.filter(Boolean);

describe('costs', () => {
  test('negative and missing amounts add nothing', () => {
    expect(costTotal([{ money: -50 }, { money: 120 }, {}])).toBe('120.00');
    expect(costTotal([])).toBe('0.00');
  });

  test.each([
    [{ undertakeObjectCode: 'PARTY_B', money: 0 }, ['承担对象 承租方', '金额(元) 0']],
    [{ undertakeObjectCode: 'PARTY_B', money: -1 }, ['承担对象 承租方']],
    [{ undertakeObjectCode: 'PARTY_B' }, ['承担对象 承租方', '金额(元) 0']],
    [{ undertakeObjectCode: 'PARTY_A', money: 5 }, ['承担对象 出租方']],
    [{ undertakeObjectCode: 'SHARED', undertakeObjectDesc: '双方' }, ['承担对象 双方']],
    [{}, ['承担对象 -']],
  ])('%j reads %j', (cost, rows) => {
    expect(read(costRows(cost))).toEqual(rows);
  });
});

describe('devices', () => {
  test.each([
    [
      { valuationWay: 'MONTH', leasingDays: 0, initPrice: null, minimumPrice: 0 },
      ['预计进场时间 -', '预计租赁时长 0天', '保底租赁时长 -', '单台保底金额 0.00元', '单台起步价 -'],
    ],
    [
      { valuationWay: 'CUBIC', workload: 300 },
      ['预计进场时间 -', '预计工作量 300方', '保底工作量 -', '单台保底金额 -', '单台起步价 -'],
    ],
    [
      { valuationWay: 'OTHER', unit: '车', workload: 2, minimumWorkload: 1 },
      ['预计进场时间 -', '预计工作量 2车', '保底工作量 1车', '单台保底金额 -', '单台起步价 -'],
    ],
  ])('%j counts what it is paid by', (line, rows) => {
    expect(read(quantityRows(line))).toEqual(rows);
  });

  test('terms, prices and tax stand in tags; a price of 0 was not agreed, a tax of 0 was', () => {
    const terms = {
      leasingModel: 'WET_LEASE',
      valuationWay: 'HOUR',
      unit: null,
      taxMonthPrice: 0,
      taxPrice: 99.5,
    };
    expect(shown(leaseTags(terms))).toEqual(['湿租', '按小时', '99.50元/小时']);
    expect(shown(deviceTags({ taxRate: 0, threeOrTwoPreferentialPolicy: true }))).toEqual([
      '税率0%',
      '三免两减半',
    ]);
  });
});

describe('orders', () => {
  test.each([
    ['WAIT_SIGN', 'ONLINE_SIGN', '待签约(线上)'],
    ['WAIT_SIGN', undefined, '待签约'],
    ['CANCEL', 'ONLINE_SIGN', '待签约'],
  ])('in state %s signed by %s the tag reads %s', (status, signMethod, text) => {
    expect(signingStatusText({ status, signMethod, statusLabel: '待签约' })).toBe(text);
  });

  test('an unknown state has no colour', () => {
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

  test('each side reads its own people', () => {
    expect([orderTitle(order, 'customer'), orderTitle(order, 'tenant'), orderTitle({}, 'tenant')]).toEqual([
      '陈志远',
      '顺达',
      '-',
    ]);
    expect(read(orderRows(order, 'customer', {}))).toEqual([
      '在租中： -',
      '客户BD： 王强',
      '大区门店： -',
      '创建时间： 2024-03-05',
      '签约时间： -',
    ]);
    expect(read(orderRows(order, 'tenant', { showMoreInfo: true }))).toEqual([
      '商户签约人： -',
      '商户BD： 李敏',
      '大区门店： -',
      '签约人手机号： 139****5678',
      '签约时间： -',
    ]);
  });

  test('a league order without participants and devices still reads', () => {
    expect(leagueParties({}).map(({ name, person }) => `${name} ${person}`)).toEqual([
      '- 签约人: -',
      '- 客户BD: -',
    ]);
    expect(leagueDevices({ devicesRequirements: [{ customerSellItemName: '剪叉车' }] })).toEqual([
      '剪叉车 ×1',
    ]);
  });
});

describe('fulfilment', () => {
  const wet = { leasingModel: 'WET_LEASE' };

  test.each([
    [wet, 'RENTING', ['设备服务单： -', '进场起租时间： -', '机手： -']],
    [{}, 'WAITING_CONFIRM_EXIT', ['设备服务单： -', '计划退租时间： -', '实际退租时间： -']],
    [{}, 'A_NEW_STATE', ['设备服务单： -']],
  ])('%j in state %s tells the times that matter', (group, status, rows) => {
    expect(read(deviceRows(group, { status }))).toEqual(rows);
  });

  test.each([
    [{ num: 2, amountTotal: 0 }, '附加费用： 共2项'],
    [{ num: 2, amountTotal: 80.5 }, '附加费用： 共2项，合计80.5元'],
    [{ num: 0 }, undefined],
  ])('extra fees %j read %s', (serviceFee, row) => {
    expect(read(deviceRows({}, { serviceFee })).find(text => text.startsWith('附加费用'))).toBe(row);
  });

  test('a state that is not known shows no text of its own', () => {
    expect(deviceStatusText({ status: 'RENTING', statusDesc: '在租中' })).toBe('在租中');
    expect(deviceStatusText({ status: 'A_NEW_STATE', statusDesc: '新状态' })).toBe('-');
  });

  test('operators are added to wet leases of merchants until the device stops', () => {
    expect(canAddOperator(wet, { status: 'RENTING' }, 'tenant')).toBe(true);
    expect(canAddOperator(wet, { status: 'RENTING' }, 'customer')).toBe(false);
    expect(canAddOperator(wet, { status: 'WAITING_QUIT' }, 'tenant')).toBe(false);
    expect(canAddOperator({ leasingModel: 'DRY_LEASE' }, { status: 'RENTING' }, 'tenant')).toBe(false);
  });

  test('a paper sheet counts only while its step waits for it', () => {
    const papers = { auditingPaperEnterConfirm: 1, auditingPaperExitConfirm: 0 };
    expect(isPaperInReview({ status: 'WAITING_CONFIRM_APPROACH', ...papers })).toBe(true);
    expect(isPaperInReview({ status: 'WAITING_CONFIRM_EXIT', ...papers })).toBe(false);
    expect(isPaperInReview({ status: 'RENTING', ...papers })).toBe(false);
  });
});

describe('visits', () => {
  test('what came of it, when and how', () => {
    expect(read(visitRows({ summary: '  已约看场地 \n', pictures: [] }))).toEqual([' 已约看场地']);
    expect(whenAndHow({ visitTime: '2024-03-05T10:30:00', visitModeLabel: '其他' })).toBe(
      '2024-03-05 10:30 其他方式拜访',
    );
    expect(whenAndHow({})).toBe(' -');
  });

  test('merchants are visited for several purposes in one text', () => {
    const visit = {
      visitPurposeDesc: '拓展新商户，维护关系',
      objectModels: [{ visitObjectiveDesc: '回访' }],
    };
    expect(visitPurposes(visit, 'TENANT')).toEqual(['拓展新商户', '维护关系']);
    expect(visitPurposes(visit, 'PROJECT')).toEqual(['回访']);
  });
});
