import { mapValues, pick } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import { PAYMENT_TYPE } from '@/config/enums/leaseEnums';
import { dictionary } from '@/form/choosers/dictionary';
import type { FieldRule } from '@/form/fields';
import type { FieldsOf } from '@/form/fieldTypes';
import { SentenceText } from '@/kit/sentence/SentenceText';
import { paymentTypeDescription } from '@/modules/component/settlement/paymentTypeDescription';
import { priceTwoFloat } from '@/kit/values/priceTwoFloat';
import { px2dp } from '@/VyComponent/base/metrics';
import type { OpportunityValues } from './OpportunityValues';

/** The fields of each payment method. The clause for the contract is shown under the last one. */
const TERMS_BY_METHOD: Partial<Record<string, (keyof OpportunityValues)[]>> = {
  TURN_UP_BEFORE_PAY: ['contractSigningPay', 'deviceEnterAfterPay'],
  PAY_IN_END: ['contractSigningBeforePay'],
  REPAY_ON_TIME: [
    'prePayment',
    'reconciliationDay',
    'signSealAfterDay',
    'signSealAfterDayWithinPay',
    'deviceExitAfterDay',
  ],
  OTHER_PAY_DESCRIPTION: ['paymentTermsContent'],
};

/** A payment method that is no longer offered. Opportunities that have it keep its terms. */
const FORMER_METHODS: typeof TERMS_BY_METHOD = {
  PART_PAYMENT: ['contractSigningPay', 'deviceLeaveAfterDay'],
};

/** The payment terms to send, without what was entered for other payment methods. */
export function settlementTerms(values: OpportunityValues) {
  const type = values.settlementPaymentType ?? '';
  const terms = TERMS_BY_METHOD[type] ?? FORMER_METHODS[type] ?? [];
  return pick(values, ['settlementPaymentType', 'specialAgreementContent', ...terms]);
}

/** What the customer still has to pay on the day of entry, after the payment at signing. */
export const dueOnEntry = ({ totalTentativeOrderPay = 0, contractSigningPay }: OpportunityValues) => ({
  deviceEnterAfterPay: Math.max(0, priceTwoFloat(totalTentativeOrderPay - Number(contractSigningPay || 0))),
});

const number = (max: number, min = 0, precision = 0): FieldRule[] => [
  { type: 'number', min, max, precision },
];

const amount = (title: string, max = 100000000) => ({
  title,
  unit: '元',
  keyboardType: 'numeric' as const,
  maxLength: 11,
  required: true,
  defaultValue: 0,
  rules: number(max, 0, 2),
});

/** The fields for the payment terms, with the clause as it will be in the contract. */
export function settlementFields(values: OpportunityValues): FieldsOf<OpportunityValues> {
  const type = values.settlementPaymentType ?? '';
  const asked = TERMS_BY_METHOD[type] ?? [];
  const clause = type !== 'OTHER_PAY_DESCRIPTION' && paymentTypeDescription[type]?.(values);
  const clauseField = asked.at(-1) ?? 'settlementPaymentType';
  const fields: FieldsOf<OpportunityValues> = {
    settlementPaymentType: {
      title: '结算付款方式',
      valueType: 'picker',
      required: true,
      options: Object.values(
        pick(PAYMENT_TYPE, [
          'FULL_PREPAY',
          'TURN_UP_BEFORE_PAY',
          'PAY_IN_END',
          'REPAY_ON_TIME',
          'OTHER_PAY_DESCRIPTION',
        ]),
      ),
    },
    contractSigningPay: {
      ...amount('签约当天支付', values.totalTentativeOrderPay),
      sets: (_pay, line: OpportunityValues) => dueOnEntry(line),
    },
    contractSigningBeforePay: amount('签约当天支付'),
    totalTentativeOrderPay: {
      title: '订单暂定租金总额',
      sets: (_total, line: OpportunityValues) => dueOnEntry(line),
    },
    deviceEnterAfterPay: { ...amount('进场当天支付'), editable: false },
    paymentTermsContent: {
      title: '付款方式说明',
      valueType: 'textArea',
      numberOfLines: 2,
      required: true,
      maxLength: 1000,
      placeholder: '补充说明付款方式条款，1000字内',
    },
    prePayment: amount('设备进场前预付'),
    reconciliationDay: {
      title: '对账日',
      requiredContent: '*',
      unit: '号',
      editable: false,
      defaultValue: 10,
      rules: number(28, 1),
    },
    signSealAfterDay: {
      title: '账期',
      valueType: 'picker',
      ...dictionary('signSealAfterDay'),
      required: true,
      rules: number(1000),
    },
    signSealAfterDayWithinPay: {
      title: '每次支付比例',
      unit: '%',
      keyboardType: 'numeric',
      maxLength: 3,
      required: true,
      defaultValue: 100,
      rules: number(100),
    },
    deviceExitAfterDay: {
      title: '全部退场后',
      unit: '日内支付剩余款项',
      keyboardType: 'numeric',
      maxLength: 4,
      required: true,
      rules: number(1000),
    },
    specialAgreementContent: {
      title: '其他特殊约定',
      valueType: 'textArea',
      numberOfLines: 2,
      maxLength: 1000,
      placeholder: '补充说明其他特殊约定内容，1000字以内',
    },
  };
  const always = ['settlementPaymentType', 'specialAgreementContent'];
  return mapValues(fields, (field, key) => ({
    ...field,
    hidden: ![...always, ...asked].includes(key),
    ...(clause &&
      key === clauseField && { footer: () => <SentenceText isNote pieces={clause} style={styles.clause} /> }),
  }));
}

const styles = StyleSheet.create({ clause: { paddingHorizontal: px2dp(16), paddingBottom: px2dp(12) } });
