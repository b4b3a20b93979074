import { readSentence } from '@tests/readSentence';
import { paymentTypeDescription } from './paymentTypeDescription';
import type { TermsSide } from './SettlementInvoiceTerms';
import { settlementRows, specialAgreement } from './settlementRows';

const monthly = {
  reconciliationDay: 10,
  signSealAfterDay: 15,
  signSealAfterDayWithinPay: 100,
  deviceExitAfterDay: 30,
};

test.each<[string, object, TermsSide, string]>([
  [
    'REPAY_ON_TIME',
    monthly,
    'customerBusiness',
    '设备进场前预付 0 元。设备租赁期间，每月 10 号为对账日（设备',
  ],
  [
    'REPAY_ON_TIME',
    monthly,
    'customerBusiness',
    '并于 15 日内支付应付款项的 100%，剩余全部款项在设备全部退场之日后 30 日内完成支付。',
  ],
  ['REPAY_ON_TIME', monthly, 'tenantBusiness', '并于 15 日内完成款项支付。'],
  ['TURN_UP_BEFORE_PAY', { contractSigningPay: 3000 }, 'customerBusiness', '先付合同金额 3000 元，'],
  ['TURN_UP_BEFORE_PAY', {}, 'customerBusiness', '剩余部分款项  元。'],
  ['PAY_IN_END', { contractSigningBeforePay: '500' }, 'customerBusiness', '先付合同款项 500 元。'],
  ['PAY_IN_END', {}, 'tenantBusiness', '超过 7天的'],
])('the clause of %s with %j for %s says %s', (type, terms, side, text) => {
  expect(readSentence(paymentTypeDescription[type]!(terms, side))).toContain(text);
});

test('the time of invoicing is only shown if there are invoices', () => {
  const names = (invoiceType: string) =>
    settlementRows({ settlementPaymentType: 'DAILY_PAY', invoiceType }, 'customerBusiness')
      .filter(({ visible = true }) => visible)
      .map(({ name }) => name);
  expect(names('NO_INVOICING')).not.toContain('开票节点');
  expect(names('UNKNOWN')).toContain('开票节点');
});

test('an enterprise that takes over an order accepts what its employee has signed', () => {
  const record = { settlementInvoiceTerms: { specialAgreementContent: '不含税' }, contractCode: 'HT1' };
  expect(specialAgreement(record)).toBe('不含税');
  expect(specialAgreement(record, true)).toMatch(/^不含税；本合同签订前.*员工【-】.*编号为：【HT1】/);
  expect(specialAgreement({})).toBeUndefined();
});
