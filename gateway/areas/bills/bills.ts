import dayjs from 'dayjs';
import type { BillConfirmation } from '@/modules/billing/pages/confirmation/BillConfirm';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import type { DataOf } from '../../declaredHandlers';
import { paginate, search, where } from '../../lists';
import { date } from '../../model/clock';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { subjectOf } from '../contracts/subjects';
import { readableCustomers } from '../customers/customerRights';
import { signatureOf } from '../files/signedDocuments';
import { worksIn } from '../people/salesRegions';
import { newCode } from '../payments/payments';
import { type Bill, BILL_DAY, type Side } from './Bill';
import { billOf } from './billOf';
import { billPages } from './billPages';
import { billDetails, billOfCommission, billRow, commissionDetails, counterpartOf } from './billRecord';
import { dueOf } from './money';
import { billPeople, changeBill, waitsForMerchant, PAYABLE } from './workflow';

/** Filter values that differ from the status of the bills that they find. */
const STATUSES_BY_FILTER: Partial<Record<string, string[]>> = {
  APPROVING_SIGN_OFFLINE: ['APPROVING'],
  APPROVE_REJECT_SIGN_OFFLINE: ['APPROVE_REJECT'],
  PAY_WAITING: ['CONFIRMED', 'PAY_IN_THE'],
  SETTLE_WAITING: ['CONFIRMED'],
};

const list =
  (side: Side) =>
  (
    call: Call,
    {
      queryStatus = '',
      regionId,
      appCustomer,
      appMerchant,
      ...query
    }: DataOf<'billing.billingCustomerPages'>,
  ) => {
    requirePermission(call.user, 'BILLING');
    const customers = new Set(readableCustomers(call).map(({ id }) => id));
    const bills = where(call.model.bills.all, {
      side,
      status: STATUSES_BY_FILTER[queryStatus] ?? queryStatus,
    });
    const rows = bills
      .filter(({ partyId }) => side === 'merchant' || customers.has(partyId))
      .map(bill => billRow(call, bill))
      .filter(({ bdUserId }) => !regionId || worksIn(regionId, bdUserId));
    const ofBd = where(rows, { bdUserId: query.salesBdId ?? query.merchantsBdId });
    return paginate(search(ofBd, appCustomer ?? appMerchant, ['partyName', 'billCode']), query);
  };

const details =
  (side: Side) =>
  (call: Call, { billId }: { billId: string }) =>
    billDetails(call, billOf(call, side, billId));

/** Why a bill can't be confirmed on paper. */
function confirmationProblem(call: Call, bill: Bill, { confirmDate }: BillConfirmation): string | undefined {
  if (!['BILLED', 'APPROVE_REJECT'].includes(bill.status)) return '账单状态已变化，请刷新后重试';
  if (bill.side === 'merchant' && bill.cooperationMode === 'INTERMEDIATE_MODE') return '居间账单只能线上确认';
  if (waitsForMerchant(call.model, bill)) return '出租方尚未确认账单，请稍后再提交';
  const isPossible = confirmDate >= dayjs(`${bill.month}-01`).date(BILL_DAY).format('YYYY-MM-DD');
  if (!isPossible || confirmDate > date()) return '对账确认日期不正确';
}

const confirm = (side: Side) => (call: Call, form: BillConfirmation) => {
  requirePermission(call.user, Authority.billCenter.comfirm);
  requireFields(form, { confirmDate: '对账确认日期' });
  const { id, confirmDate: confirmTime, attachments: files = [] } = form;
  if (files.length > 5) refuse('最多上传5个文件');
  const bill = billOf(call, side, id);
  const resultMsg = confirmationProblem(call, bill, form);
  if (resultMsg) return { submitResult: false, resultMsg };
  changeBill(bill, '上传账单确认件', call.user.realName, { status: 'APPROVING', confirmTime, files });
  return { submitResult: true };
};

const APPROVAL: Record<string, [status: string, text: string]> = {
  APPROVING: ['WAIT_APPROVAL', '审批中'],
  APPROVE_REJECT: ['APPROVAL_FAILED', '审批不通过'],
};

const progress =
  (side: Side) =>
  (call: Call, { id }: { id: string }) => {
    const { status, approvalOpinion } = billOf(call, side, id);
    const [approvalStatus, approvalStatusDesc] = APPROVAL[status] ?? ['APPROVED', '审批通过'];
    return { approvalStatus, approvalStatusDesc, approvalNode: '风控经理 沈立', approvalOpinion };
  };

/** The bill with that id, which may also be the id of its commission bill. */
const billOrCommissionBill = (call: Call, id?: string) => {
  const { id: ownId } = billOfCommission(call.model, id);
  return billOf(call, undefined, ownId);
};

/** The copy that both sides have signed in their own apps. */
function signedCopy({ origin }: Call, id: string, bill: Bill) {
  const ofRent = bill.side === 'customer' ? 'CUSTOMER_BILL' : 'MERCHANT_BILL';
  const document = { id, pdfTemplate: id === bill.id ? ofRent : 'TENANT_COMMISSION_BILL' };
  const query = new URLSearchParams({ ...document, sign: signatureOf(document), electronicSeal: 'true' });
  const fileUrl = `${origin}/api/billing/v1/common/pdf/app-export-with-seal?${query.toString()}`;
  return { fileId: id, fileUrl, extension: 'pdf' };
}

/** Whether somebody has signed the bill online. In intermediary mode, the merchant may be the only one so far. */
const isSignedOnline = (call: Call, bill: Bill): boolean =>
  bill.confirmType === 'ELECTRONIC' ||
  (bill.cooperationMode === 'INTERMEDIATE_MODE' &&
    counterpartOf(call.model, bill).confirmType === 'ELECTRONIC');

/** Bills of customers and of merchants. */
export const bills = area({
  title: '账单',
  handlers: {
    'billing.billingCustomerPages': list('customer'),
    'billing.billingMerchantPages': list('merchant'),
    'billing.billingCustomerDetail': details('customer'),
    'billing.billingMerchantDetail': details('merchant'),
    'billing.billCustomerConfirm': confirm('customer'),
    'billing.billMerchantConfirm': confirm('merchant'),
    'billing.billCustomerProgress': progress('customer'),
    'billing.billMerchantProgress': progress('merchant'),

    'billing.billRule': () => ({ billDay: BILL_DAY }),
    'billing.billCommissionDetail': (call, { billId }) =>
      commissionDetails(call, billOrCommissionBill(call, billId)),

    'billing.billLog': (call, { billId }) => {
      requirePermission(call.user, Authority.billCenter.log);
      return billOrCommissionBill(call, billId).log;
    },

    'billing.billFiles': (call, { billId }) => {
      const bill = billOrCommissionBill(call, billId);
      return {
        billESignFiles: isSignedOnline(call, bill) ? [signedCopy(call, billId, bill)] : [],
        billBaseFiles: bill.files.map(({ fileId, url, extension }) => ({ fileId, fileUrl: url, extension })),
      };
    },

    'billing.billCodePay': (call, form) => {
      requirePermission(call.user, Authority.billCenter.pay);
      const bill = billOf(call, 'customer', form.billId);
      if (!PAYABLE.includes(bill.status)) refuse('账单当前不能支付');
      const amount = form.payAmount ?? 0;
      if (Number(amount) > dueOf(bill)) refuse('收款金额超过待支付金额');
      return newCode(call, bill, amount);
    },

    'billing.billSubjectDetail': (_call, { subjectId }) => ({
      name: subjectOf(subjectId).name,
      bankAccount: `3100 6618 0013 ${subjectId}`,
      bankName: '交通银行上海闵行支行',
    }),
  },
  outside: billPeople,
  pages: billPages,
});
