import type { RecordSection } from '@/kit/screen/RecordSections';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import { periodOf } from '../periodOf';
import { yuan } from '../yuan';
import { confirmationRows } from './billSummary';

type Amount = number | string;

declare module '@/api/Calls' {
  interface Calls {
    'billing.billCommissionDetail': (query: { billId: string }) => CommissionBill;
  }
}

/** The bill for the service fee that belongs to a merchant's rent. */
export interface CommissionBill {
  status?: string;
  cooperationMode?: string;
  confirmType?: string;
  confirmTime?: string;
  billCode?: string;
  platformName?: string;
  tenantName?: string;
  bdName?: string;
  bdPhone?: string;
  tenantSignerName?: string;
  tenantSignerPhone?: string;
  billStartDate?: string;
  billEndDate?: string;
  summary?: {
    amountSettleable?: Amount;
    amountSettled?: Amount;
    amountSettleableHistory?: Amount;
    amountSettledPending?: Amount;
  };
  orderAmounts: {
    projectName?: string;
    orderCode?: string;
    serviceDeviceAmounts: { deviceName?: string; amountSettleable?: Amount }[];
  }[];
  otherCosts: { projectName?: string; totalHandlingCost?: Amount; totalCost?: Amount }[];
}

export function serviceFeeSections(bill: CommissionBill, id?: string): RecordSection[] {
  const { billCode, summary = {} } = bill;
  const title = '服务费账单附件.pdf';
  const document = {
    title,
    pdfTemplate: 'TENANT_COMMISSION_BILL',
    id,
    fileName: `${billCode ?? '服务费账单'}.pdf`,
  };
  return [
    {
      rows: [
        { name: '平台方联系人', value: bill.bdName },
        { name: '联系人手机号', value: bill.bdPhone, type: 'phone' },
        { name: '出租方签约人', value: bill.tenantSignerName },
        { name: '签约人手机号', value: bill.tenantSignerPhone, type: 'phone' },
        { name: '账单编号', value: billCode },
        { name: '账单周期', value: periodOf(bill) },
        ...confirmationRows(bill),
        {
          name: '账单附件',
          type: 'pdf',
          value: document,
          visible: userStore.checkAuthority(Authority.billCenter.export),
        },
      ],
    },
    {
      rows: [
        { name: '本期应结算服务费', value: yuan(summary.amountSettleable) },
        { name: '本期已结算服务费', value: yuan(summary.amountSettled) },
        { name: '历史待结算服务费', value: yuan(summary.amountSettleableHistory) },
        { name: '本期待结算服务费', value: yuan(summary.amountSettledPending) },
      ],
    },
  ];
}
