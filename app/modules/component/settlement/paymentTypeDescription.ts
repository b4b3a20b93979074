import { emphasis, plain, type Sentence, sentence } from '@/kit/sentence/sentence';
import type { SettlementInvoiceTerms, TermsSide } from './SettlementInvoiceTerms';

type Clause = (terms: SettlementInvoiceTerms, side?: TermsSide) => Sentence;

const reconciliation = ({ reconciliationDay, signSealAfterDay }: SettlementInvoiceTerms) =>
  sentence`设备租赁期间，每月 ${reconciliationDay} 号为对账日${emphasis('（设备全部退场之日为最后一期的对账日）')}，双方对上个自然月期间的租金进行对账，承租方在收到出租方提供的对账单后3个工作日内完成费用核对并签章/签字，并于 ${signSealAfterDay || 0} 日内`;

/** The payment clause of a contract, by the code of its PAYMENT_TYPE. */
export const paymentTypeDescription: Partial<Record<string, Clause>> = {
  FULL_PREPAY: () =>
    sentence`合同签订后承租方全额预付订单明细中暂定金额，出租方在收到预付款项后安排设备进场。若承租方预付金额不足时，如承租方仍需继续使用设备，仍需预付继续使用期间的款项，设备全部退场之日双方办理合同款项的总结算，并签订对账单，出租方在扣除实际产生的租金、运费、索赔等各项费用后，将剩余部分退还承租方（如有）。`,

  TURN_UP_BEFORE_PAY: ({ contractSigningPay, deviceEnterAfterPay }) =>
    sentence`本合同签订之日，承租方向出租方先付合同金额 ${contractSigningPay || 0} 元，出租方收到先付合同金额后安排设备进场。设备进场当日，承租方支付暂定合同总额剩余部分款项 ${deviceEnterAfterPay} 元。若承租方先付合同金额不足时，承租方仍须先付继续使用期间的款项才可继续使用设备。设备全部退场日，双方办理合同款项总结算，出租方扣除实际产生的租金、运费、索赔等费用后将剩余部分退还承租方（如有）。`,

  DAILY_PAY: () =>
    sentence`首日完结前支付当日租赁费及全部运费，后续根据台班使用情况每日结算付款。（仅针对租赁时长不满30天的湿租情形）`,

  PAY_IN_END: ({ contractSigningBeforePay }, side) =>
    side === 'tenantBusiness'
      ? sentence`设备全部退场日，双方办理合同款项总结算，承租方一次性向出租方支付剩余未结清租金、运费、索赔等费用。若承租方实际使用期限超过 7天的，退场日完成所有费用的支付。（仅针对租赁时长不满7天情形）`
      : sentence`承租方租赁期限不满 30 天的，承租方应于本合同签订之日先付合同款项 ${contractSigningBeforePay || 0} 元。设备全部退场日，双方办理合同款项总结算，承租方一次性向出租方支付剩余未结清租金、运费、索赔等费用。若承租方实际使用满 30 天的，承租方须与出租方每满30 天办理一次合同款项的结算手续并完成款项支付后才能继续使用，退场日完成所有费用的支付。（仅针对租赁时长不满30天情形）`,

  REPAY_ON_TIME: (terms, side) =>
    side === 'tenantBusiness'
      ? sentence`${reconciliation(terms)}完成款项支付。`
      : sentence`合同签订后，设备进场前预付 ${terms.prePayment || 0} 元。${reconciliation(terms)}支付应付款项的 ${`${terms.signSealAfterDayWithinPay || 0}%`}，${emphasis('剩余全部款项在设备全部退场之日后')} ${terms.deviceExitAfterDay || 0} ${emphasis('日内完成支付')}。`,

  PART_PAYMENT: ({ contractSigningPay, deviceLeaveAfterDay }) =>
    sentence`合同签订当天支付 ${contractSigningPay || 0} 元，设备全部退场后 ${deviceLeaveAfterDay} 日内完成所有款项支付`,

  OTHER_PAY_DESCRIPTION: ({ paymentTermsContent }) => plain(paymentTermsContent),
};
