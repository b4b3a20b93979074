import { toList } from '@/api/normalizeReply';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides, isCustomerBill } from '../billSides';
import { billHasStatus, isConfirmed, isSettling } from '../billState';
import { showConfirmation } from '../confirmation/showConfirmation';
import { periodOf } from '../periodOf';
import { yuan } from '../yuan';

const CONFIRM_TYPES: Partial<Record<string, string>> = {
  ELECTRONIC: '电子账单确认',
  PAPER: '纸质账单确认',
  AUTOMATIC: '自动确认',
};

export const confirmationRows = (bill: Pick<OpenBill, 'status' | 'confirmType' | 'confirmTime'>) => [
  { name: '确认日期', value: bill.confirmTime, visible: isConfirmed(bill.status) },
  { name: '确认方式', value: CONFIRM_TYPES[bill.confirmType ?? ''], visible: isConfirmed(bill.status) },
];

/** The bill as a PDF, and until it is confirmed also a copy with a seal. */
function documentsOf(bill: OpenBill, side: BillSide): PdfAttachment[] {
  const { template, intermediaryTemplate } = billSides[side];
  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  const plain: PdfAttachment = {
    title: '账单附件.pdf',
    pdfTemplate: isIntermediary ? intermediaryTemplate : template,
    id: bill.id,
    fileName: `${bill.billCode ?? '账单'}.pdf`,
  };
  if (isConfirmed(bill.status)) return [plain];

  const title = '账单附件(带电子章).pdf';
  if (!isIntermediary) {
    return [plain, { ...plain, title, electronicSeal: true, subjectId: bill.signCompanyId }];
  }
  // In intermediary mode we add no seal. The lessor's signed confirmation takes the place of that copy.
  return isConfirmed(bill.tenantStatus)
    ? [plain, { title, isIntermediateMode: true, orderAttachmentList: bill.filelist }]
    : [plain];
}

function fileRows(bill: OpenBill, side: BillSide): InfoCardItem[] {
  const { export: exportCode, exportDetailExcel } = Authority.billCenter;
  const { id, billCode, filelist } = bill;
  const confirmedBy = isConfirmed(bill.status) ? bill.confirmType : undefined;
  return [
    {
      name: '账单附件',
      // A bill that was confirmed automatically has no signed document.
      visible: userStore.checkAuthority(exportCode) && confirmedBy !== 'AUTOMATIC',
      ...(confirmedBy === 'ELECTRONIC'
        ? { type: 'pdf&image', value: filelist }
        : { type: 'pdf', value: documentsOf(bill, side) }),
    },
    {
      name: '账单明细',
      type: 'excel',
      visible: userStore.checkAuthority(exportDetailExcel),
      value: {
        title: '账单明细.xlsx',
        pdfTemplate: billSides[side].template,
        id,
        fileName: `${billCode ?? '账单'}.xlsx`,
      },
    },
    {
      name: '账单确认件',
      visible: !isIntermediateMode(bill.cooperationMode) && isConfirmed(bill.status),
      value: isCustomerBill(side) && isSettling(bill) ? '账单确认件' : '账单确认件及结算明细',
      onPress: () => void showConfirmation(bill, side),
    },
  ];
}

function factRows(bill: OpenBill, side: BillSide): InfoCardItem[] {
  const [lessee, lessor] = [billSides[side].lessee(bill), billSides[side].lessor(bill)];
  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  return [
    { name: '合作模式', value: isIntermediary ? '居间模式' : '转租模式' },
    { name: '承租方签约人', value: lessee.signer },
    { name: '承租方手机号', value: lessee.phone, visible: isIntermediary },
    { name: '出租方签约人', value: lessor.signer, visible: isIntermediary },
    { name: '出租方手机号', value: lessor.phone, visible: isIntermediary },
    { name: '账单编号', value: bill.billCode },
    { name: '账单周期', value: periodOf(bill) },
    ...confirmationRows(bill),
  ];
}

const feeRows = ({ summary = {} }: OpenBill): InfoCardItem[] => [
  { name: '本期基础租金', value: yuan(summary.billWorkingDaysFee) },
  { name: '本期加班费用', value: yuan(summary.billTimeoutFee) },
  { name: '本期夜班费用', value: yuan(summary.billNightFee) },
  { name: '本期不足月租金调整', value: yuan(summary.changeFee) },
  { name: '本期其他费用', value: yuan(summary.billOtherFee) },
  { name: '总减免费用', value: yuan(summary.billDerateFee) },
];

function totalRows({ summary = {}, showCancelField, cooperationMode }: OpenBill, side: BillSide) {
  const open = isCustomerBill(side)
    ? [
        { name: '历史出租方待收款总额', value: yuan(summary.amountReceivableHistory) },
        { name: '本期出租方待收款总额', value: yuan(summary.amount2Received) },
      ]
    : [
        { name: '历史承租方待付款总额', value: yuan(summary.amountPayableHistory) },
        { name: '本期承租方待付款总额', value: yuan(summary.amount2Paid) },
      ];
  const showsOpen = showCancelField === true && !isIntermediateMode(cooperationMode);
  return [{ name: '本期总费用', value: yuan(summary.totalFee) }, ...(showsOpen ? open : [])];
}

const hasPayment = billHasStatus(
  'PAY_SUCCESS',
  'PAY_PART_SUCCESS',
  'SETTLE_ABLE',
  'SETTLE_IN_THE',
  'SETTLE_COMPLETED',
  'SETTLE_FAILED',
);

function paymentRows({ payRecordDetails }: OpenBill): InfoCardItem[] {
  const [payment = {}] = toList<NonNullable<typeof payRecordDetails>[number]>(payRecordDetails);
  return [
    { name: '支付金额', value: yuan(payment.payAmount) },
    { name: '支付流水号', value: payment.payOrderId || 0 },
    { name: '支付方式', value: payment.payWayDesc || 0 },
    { name: '支付时间', value: payment.payTime || 0 },
  ];
}

export const billSummary = (bill: OpenBill, side: BillSide): RecordSection[] => [
  { rows: [...factRows(bill, side), ...fileRows(bill, side)] },
  { rows: feeRows(bill) },
  { rows: totalRows(bill, side) },
  {
    rows: paymentRows(bill),
    visible: isCustomerBill(side) && isIntermediateMode(bill.cooperationMode) && hasPayment(bill),
  },
];
