import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import type { DataOf } from '../../declaredHandlers';
import { paginate, search, where } from '../../lists';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { leagueOrderOf } from './leagueOrders';
import type { Order } from './Order';
import { prepaymentDue, successorOf } from './orderRecord';
import { customerOrderOf } from './orders';

/** Refuses an unsigned order. This comes before all other checks, and before the user fills in anything. */
export function requireSigned({ status }: Order): void {
  if (status !== 'COMPLETED_SIGN') refuse('订单尚未签约，不能发起进场');
}

type ApprovalForm = DataOf<'enter.orderEnterApprove'>;

const LABELS = { enterpriseId: '需转企业名称', estimateSignBackDate: '企业预估签回时间' };

const approve =
  (orderOf: typeof customerOrderOf | typeof leagueOrderOf) =>
  (call: Call, form: ApprovalForm): void => {
    requirePermission(call.user, Authority.enterApply.enterApply);
    requireFields(form, LABELS);
    const { id: enterpriseId } = call.model.enterprises.get(form.enterpriseId);
    orderOf(call, form.customerOrderId).entryApproval = { status: 'WAIT', enterpriseId };
  };

/** Checks before machines may enter for a person's order: a prepayment, or an enterprise that takes over the order. */
export const entryChecks = area({
  title: '进场前检查',
  handlers: {
    'enter.orderPrepayValid': (call, { customerOrderId }) => {
      const order = customerOrderOf(call, customerOrderId);
      requireSigned(order);
      const remainPrePayAmount = prepaymentDue(call.model, order);
      return remainPrePayAmount ? { validResult: false, remainPrePayAmount } : undefined;
    },

    'enter.orderApproveValid': (call, { customerOrderId }) => {
      const order = customerOrderOf(call, customerOrderId);
      requireSigned(order);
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

    'enter.leaguePreOrderEntryApplyCheck': (call, { orderId }) => {
      const order = leagueOrderOf(call, orderId);
      const prepayment = prepaymentDue(call.model, order);
      const mayEnter = !prepayment || order.entryApproval?.status === 'PASSED';
      return mayEnter ? undefined : { verifyResult: false, prepayment };
    },
    'enter.leagueOrderEnterApprove': approve(leagueOrderOf),

    // The company register also has companies that we don't know. Those have no id.
    'leagueOrder.pageByName': ({ model }, { name = '', ...query }) =>
      paginate(
        search(model.companies.all, name, ['name']).map(
          ({ name: own, creditNo: unifiedSocialCreditCode, operName: legalPerson }) => ({
            id: where(model.enterprises.all, { unifiedSocialCreditCode })[0]?.id,
            name: own,
            unifiedSocialCreditCode,
            legalPerson,
          }),
        ),
        query,
      ),
    'enter.leagueEnterpriseAdd': ({ model }, form) => {
      requireFields(form, { name: '企业名称', unifiedSocialCreditCode: '统一信用代码' });
      const state = { realNameAuth: 'UN_VERIFIED', verifyState: 'HAVE_CHECK' } as const;
      return {
        id: model.enterprises.add({ unifiedSocialCreditCode: '', legalPerson: '', ...form, ...state }).id,
      };
    },
  },
});
