import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { PartyRecord } from './PartyRecord';

/** The data on invoices to a party. */
export interface InvoiceInfo {
  id?: string;
  invoiceSubject?: string;
  txIdNum?: string;
  contactAddress?: string;
  phone?: string;
  bankName?: string;
  bankAccount?: string;
}

/** The person who makes the decisions in an enterprise. */
export interface DecisionMaker {
  keyDecisionMaker?: string;
  decisionMakerTel?: string;
  decisionMakerAge?: string;
  decisionMakerAgeDesc?: string;
  decisionMakerPosition?: string;
}

/** `party` is 客户 or 商户. */
export const partySignerRows = (party: string, record: PartyRecord): InfoCardItem[] => [
  { name: `${party}签署人`, value: record.contractSignerName },
  { name: '联系电话', value: record.contractSignerPhone, type: 'phone' },
  { name: '身份证号码', value: record.contractSignerIdNumber },
];

/** Only for a party that is a person. */
export const assetRows = ({ totalAssets, assetLiabilityRatio }: PartyRecord): InfoCardItem[] => [
  { name: '总资产', value: totalAssets },
  { name: '资产负债率', value: assetLiabilityRatio },
];

/** Only for a party that is a person. */
export const idCardRows = ({ idCardFront, idCardBack }: PartyRecord): InfoCardItem[] => [
  { name: '身份证人像面', value: idCardFront, type: 'imgList' },
  { name: '身份证国徽面', value: idCardBack, type: 'imgList' },
];

export const invoiceSection = (invoice?: InvoiceInfo | null): RecordSection => ({
  title: '开票信息',
  rows: [
    { name: '开票主体', value: invoice?.invoiceSubject },
    { name: '纳税人识别号', value: invoice?.txIdNum },
    { name: '开票地址', value: invoice?.contactAddress },
    { name: '开票电话', value: invoice?.phone },
    { name: '开户行', value: invoice?.bankName },
    { name: '银行账号', value: invoice?.bankAccount },
  ],
});

export const decisionMakerRows = (party: DecisionMaker): InfoCardItem[] => [
  { name: '关键决策人', value: party.keyDecisionMaker },
  { name: '决策人电话', value: party.decisionMakerTel },
  { name: '决策人年龄', value: party.decisionMakerAgeDesc },
  { name: '决策人职位', value: party.decisionMakerPosition },
];
