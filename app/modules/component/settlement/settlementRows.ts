import { labelOf } from '@/config/enums/enumTable';
import { INVOICE_NODE, INVOICE_TYPE, PAYMENT_TYPE } from '@/config/enums/leaseEnums';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { paymentTypeDescription } from './paymentTypeDescription';
import type { SettlementInvoiceTerms, TermsSide } from './SettlementInvoiceTerms';

/** The fields of an opportunity or order that the card of terms needs. */
export interface SettledRecord {
  settlementInvoiceTerms?: SettlementInvoiceTerms | null;
  code?: string;
  contractCode?: string;
  basic?: { partyBSignerName?: string } | null;
}

export function settlementRows(terms: SettlementInvoiceTerms, side: TermsSide): InfoCardItem[] {
  const type = terms.settlementPaymentType ?? '';
  return [
    { name: '结算付款方式', value: labelOf(PAYMENT_TYPE, type) },
    { name: '付款方式说明', value: paymentTypeDescription[type]?.(terms, side), type: 'sentence' },
    { name: '开票类型', value: labelOf(INVOICE_TYPE, terms.invoiceType) },
    {
      name: '开票节点',
      value: labelOf(INVOICE_NODE, terms.invoiceNode),
      visible: terms.invoiceType !== INVOICE_TYPE.NO_INVOICING.value,
    },
  ];
}

/** The clause for an enterprise that takes over an order signed by one of its employees. */
const transition = ({ basic, contractCode, code }: SettledRecord) =>
  `本合同签订前基于开展业务的需要，承租方已指定其员工【${basic?.partyBSignerName || '-'}】与出租方签署了一份与本合同实质相同的编号为：【${contractCode || '-'}】的《机械设备租赁合同》和编号为：【${code || '-'}】的《机械设备租赁订单明细》（以下统称：“过渡期合同”），承租方认可过渡期合同的效力，对承租方具有法律约束力。过渡期合同项下承租方指定员工签订的《设备进场确认单》、《设备退场确认单》、《台班单》、《对账单》等与机械设备租赁相关的各项法律文件（如有），承租方均予以认可。`;

export const specialAgreement = (record: SettledRecord, isTransferred?: boolean): string | undefined =>
  [record.settlementInvoiceTerms?.specialAgreementContent, isTransferred && transition(record)]
    .filter(Boolean)
    .join('；') || undefined;
