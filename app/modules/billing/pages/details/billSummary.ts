import { getCooperationModeName, isIntermediateMode } from '@/modules/component/display/cooperationMode';
import type { RecordSection } from '@/modules/component/screen/RecordSections';
import type { PdfAttachment } from '@/services/documents/PdfAttachment';
import { Authority } from '@/stores/Authority';
import { userStore } from '@/stores/userStore';
import type { OpenBill } from '../Bill';
import { type BillSide, billSides, isCustomerBill } from '../billSides';
import { billIs, isConfirmed, isSettling } from '../billState';
import { periodOf } from '../periodOf';
import { yuan } from '../yuan';

const CONFIRM_TYPES: Partial<Record<string, string>> = {
  ELECTRONIC: '电子账单确认',
  PAPER: '纸质账单确认',
  AUTOMATIC: '自动确认',
};

/** How a bill was confirmed. */
export const confirmation = ({
  confirmType = '',
  confirmTime,
}: {
  confirmType?: string;
  confirmTime?: string;
}) => [
  { name: '确认日期', value: confirmTime },
  { name: '确认方式', value: CONFIRM_TYPES[confirmType] },
];

/** The bill as a document, and the copy that carries a seal. */
function documentsOf(bill: OpenBill, side: BillSide): PdfAttachment[] {
  const { template, intermediaryTemplate } = billSides[side];
  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  const plain: PdfAttachment = {
    title: '账单附件.pdf',
    pdfTemplate: isIntermediary ? intermediaryTemplate : template,
    id: bill.id,
    fileName: `${bill.billCode}.pdf`,
  };
  if (isConfirmed(bill.status)) return [plain];
  const title = '账单附件(带电子章).pdf';
  if (!isIntermediary) {
    return [plain, { ...plain, title, electronicSeal: true, subjectId: bill.signCompanyId }];
  }
  return isConfirmed(bill.tenantStatus)
    ? [plain, { title, isIntermediateMode: true, orderAttachmentList: bill.filelist }]
    : [plain];
}

const wasPaid = billIs(
  'PAY_SUCCESS',
  'PAY_PART_SUCCESS',
  'SETTLE_ABLE',
  'SETTLE_IN_THE',
  'SETTLE_COMPLETED',
  'SETTLE_FAILED',
);

/** Who signed the bill, its documents, and what the month comes to. */
export function billSummary(bill: OpenBill, side: BillSide): RecordSection[] {
  const { summary = {}, filelist, payRecordDetails: [payment = {}] = [] } = bill;
  const { lessee, lessor, template } = billSides[side];
  const isCustomer = isCustomerBill(side);
  const isIntermediary = isIntermediateMode(bill.cooperationMode);
  const isDone = isConfirmed(bill.status);
  const showsOpen = bill.showCancelField === true && !isIntermediary;
  const { export: exportCode, exportDetailExcel } = Authority.billCenter;
  return [
    {
      rows: [
        {
          name: '合作模式',
          value: getCooperationModeName(isIntermediary ? bill.cooperationMode : undefined),
        },
        { name: '承租方签约人', value: lessee(bill).signer },
        { name: '承租方手机号', value: lessee(bill).phone, visible: isIntermediary },
        { name: '出租方签约人', value: lessor(bill).signer, visible: isIntermediary },
        { name: '出租方手机号', value: lessor(bill).phone, visible: isIntermediary },
        { name: '账单编号', value: bill.billCode },
        { name: '账单周期', value: periodOf(bill) },
        ...(isDone ? confirmation(bill) : []),
        {
          name: '账单附件',
          visible: userStore.checkAuthority(exportCode),
          ...(isDone && bill.confirmType === 'ELECTRONIC'
            ? { type: 'pdf&image', value: filelist }
            : { type: 'pdf', value: documentsOf(bill, side) }),
        },
        {
          name: '账单明细',
          type: 'excel',
          value: {
            title: '账单明细.xlsx',
            pdfTemplate: template,
            id: bill.id,
            fileName: `${bill.billCode}.xlsx`,
          },
          visible: userStore.checkAuthority(exportDetailExcel),
        },
        {
          name: '账单确认件',
          value: isCustomer && isSettling(bill) ? '账单确认件' : '账单确认件及结算明细',
          visible: !isIntermediary && isDone,
          onPress: () =>
            filelist.length
              ? $navigate('PdfAndImageView', { value: filelist, index: 0 })
              : $toast('暂无账单确认件'),
        },
      ],
    },
    {
      rows: [
        { name: '本期基础租金', value: yuan(summary.billWorkingDaysFee) },
        { name: '本期加班费用', value: yuan(summary.billTimeoutFee) },
        { name: '本期夜班费用', value: yuan(summary.billNightFee) },
        { name: '本期不足月租金调整', value: yuan(summary.changeFee) },
        { name: '本期其他费用', value: yuan(summary.billOtherFee) },
        { name: '总减免费用', value: yuan(summary.billDerateFee) },
      ],
    },
    {
      rows: [
        { name: '本期总费用', value: yuan(summary.totalFee) },
        ...(isCustomer
          ? [
              {
                name: '历史出租方待收款总额',
                value: yuan(summary.amountReceivableHistory),
                visible: showsOpen,
              },
              { name: '本期出租方待收款总额', value: yuan(summary.amount2Received), visible: showsOpen },
            ]
          : [
              { name: '历史承租方待付款总额', value: yuan(summary.amountPayableHistory), visible: showsOpen },
              { name: '本期承租方待付款总额', value: yuan(summary.amount2Paid), visible: showsOpen },
            ]),
      ],
    },
    {
      visible: isCustomer && isIntermediary && wasPaid(bill),
      rows: [
        { name: '支付金额', value: yuan(payment.payAmount) },
        { name: '支付流水号', value: payment.payOrderId ?? 0 },
        { name: '支付方式', value: payment.payWayDesc ?? 0 },
        { name: '支付时间', value: payment.payTime ?? 0 },
      ],
    },
  ];
}
