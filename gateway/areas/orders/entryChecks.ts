import { Authority } from '@/stores/Authority';
import type { Area, Handler } from '../../Area';
import { where } from '../../lists';
import { requireCode, requireFields } from '../../refuse';
import { leagueOrderOf } from './leagueOrders';
import { prepaymentDue, successorOf } from './orderRecord';
import { customerOrderOf } from './orders';

interface ApprovalForm {
  customerOrderId: string;
  enterpriseId: string;
  estimateSignBackDate: string;
}

const LABELS = { enterpriseId: '需转企业名称', estimateSignBackDate: '企业预估签回时间' };

const approve =
  (orderOf: typeof customerOrderOf | typeof leagueOrderOf): Handler =>
  (call, form: ApprovalForm) => {
    requireCode(call.user, Authority.enterApply.enterApply);
    requireFields(form, LABELS);
    const { id: enterpriseId } = call.model.enterprises.get(form.enterpriseId);
    orderOf(call, form.customerOrderId).entryApproval = { status: 'WAIT', enterpriseId };
  };

/** What a person has to do before machines go to their site: pay ahead, or become an enterprise's customer. */
export const entryChecks: Area = {
  title: '进场前检查',
  handlers: {
    'enter.orderPrepayValid': (call, { customerOrderId }: { customerOrderId: string }) => {
      const remainPrePayAmount = prepaymentDue(call.model, customerOrderOf(call, customerOrderId));
      return { validResult: remainPrePayAmount === 0, remainPrePayAmount };
    },

    'enter.orderApproveValid': (call, { customerOrderId }: { customerOrderId: string }) => {
      const order = customerOrderOf(call, customerOrderId);
      const successor = successorOf(call.model, order);
      const enterpriseId = successor && call.model.customers.get(successor.customerId).enterpriseId;
      return {
        validResult: order.entryApproval?.status === 'PASSED',
        approveResult: {
          startApprove: order.entryApproval?.status === 'WAIT',
          transfering: !!successor,
          enterpriseId,
          enterpriseName: enterpriseId && call.model.enterprises.get(enterpriseId).name,
        },
      };
    },
    'enter.orderEnterApprove': approve(customerOrderOf),

    'enter.leaguePreOrderEntryApplyCheck': (call, { orderId }: { orderId: string }) => {
      const order = leagueOrderOf(call, orderId);
      const prepayment = prepaymentDue(call.model, order);
      return { verifyResult: !prepayment || order.entryApproval?.status === 'PASSED', prepayment };
    },
    'enter.leagueOrderEnterApprove': approve(leagueOrderOf),

    // The register knows more companies than the operator deals with; those come without an id.
    'leagueOrder.pageByName': ({ model }, { name = '' }: { name?: string }) => ({
      records: model.companies.all
        .filter(company => company.name.includes(name))
        .map(({ name: own, creditNo: unifiedSocialCreditCode, operName: legalPerson }) => ({
          id: where(model.enterprises.all, { unifiedSocialCreditCode })[0]?.id,
          name: own,
          unifiedSocialCreditCode,
          legalPerson,
        })),
    }),
    'enter.leagueEnterpriseAdd': (
      { model },
      form: { name: string; unifiedSocialCreditCode: string; legalPerson: string },
    ) => {
      requireFields(form, { name: '企业名称', unifiedSocialCreditCode: '统一信用代码' });
      return {
        id: model.enterprises.add({ ...form, realNameAuth: 'UN_VERIFIED', verifyState: 'HAVE_CHECK' }).id,
      };
    },
  },
};
