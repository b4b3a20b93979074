import type { InfoCardItem } from '../InfoCard/InfoCardItem';
import type { RecordSection } from '../screen/RecordSections';

/** What invoices to a party are made out with. */
export interface InvoiceInfo {
  id?: string;
  invoiceSubject?: string;
  txIdNum?: string;
  contactAddress?: string;
  phone?: string;
  bankName?: string;
  bankAccount?: string;
}

/** Who decides in an enterprise. */
export interface DecisionMaker {
  keyDecisionMaker?: string;
  decisionMakerTel?: string;
  decisionMakerAge?: string;
  decisionMakerAgeDesc?: string;
  decisionMakerPosition?: string;
}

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
