import { api } from '@/api/api';
import { isIntermediateMode, isJointVenture } from '@/modules/component/opportunity/cooperationMode';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import { isAddMachine, type OpportunitySide } from '@/modules/component/opportunity/opportunity';
import { ask } from '@/kit/screen/ask';
import { reassign } from '@/modules/component/staff/reassign';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import { approvalStatusActions, startApproval } from './approvalActions';
import { hasOrder, hasStatus, type OpportunityAction } from './opportunityState';
import { precheckLeagueOrder, precheckCustomerOrder, precheckTenantOrder } from './startOrder';

const codes = Authority.customerBusiness;

const isEstimated = hasStatus(
  'ESTIMATE_WAIT_APPROVAL',
  'WAIT_APPROVAL',
  'APPROVED',
  'APPROVAL_FAILED',
  'DEFEAT',
);

const change: OpportunityAction[] = [
  {
    name: '编辑商机',
    icon: 'edit_icon',
    code: codes.editBusiness,
    when: hasStatus('FOLLOWING_UP'),
    run: ({ id }) => $navigate('CreateBusiness', { id }),
  },
  {
    name: '战败',
    icon: 'defeat_icon',
    code: codes.businessDefeated,
    when: hasStatus('FOLLOWING_UP'),
    run: ({ id }) => $navigate('BusinessDefeat', { id }),
  },
  {
    name: '测算结果',
    icon: 'profit_icon',
    code: codes.businessEstimate,
    when: record =>
      (isEstimated(record) || hasOrder(record)) &&
      record.profitEstimate &&
      !isJointVenture(record.cooperationMode),
    run: ({ id }) =>
      $navigate('CustomWebView', { uri: pagePath`/profitMeasureDetail/${id}`, title: '利润测算结果' }),
  },
  startApproval,
];

const orderAgain: OpportunityAction = {
  name: '再来一单',
  icon: 'option_icon_add_circle',
  code: codes.addBusinessMore,
  when: ({ status }) => status !== 'FOLLOWING_UP',
  run: ({ id }) => $navigate('CreateBusiness', { id, isMoreOrder: true }),
};

/** In intermediary mode the customer's BD creates the order, and the merchant's order follows from it. */
const waitForCustomerOrder = ({ customerBdName }: BusinessOpportunity) =>
  ask({
    title: '无需创建订单',
    text: `居间模式的商户订单，将由【客户BD-${customerBdName || '-'}】创建后，自动推送到商户在线签约。`,
    cancel: '',
  });

/**
 * How each side of an opportunity gets its order. `whole` returns the whole opportunity for a merchant's part, as
 * approvals and the orders of joint ventures are about the whole.
 */
const SIDES = {
  business: {
    code: codes.addOrder,
    start: precheckCustomerOrder,
    hasOrder: ({ customerOrderId }: BusinessOpportunity) => customerOrderId,
    orderOf: ({ customerOrderId: id }: BusinessOpportunity) => ({ orderType: 'customer', id }),
    whole: (opportunity: BusinessOpportunity) => opportunity,
  },
  sublet: {
    code: Authority.merchantBusiness.addOrder,
    start: (part: BusinessOpportunity) =>
      isIntermediateMode(part.cooperationMode) ? waitForCustomerOrder(part) : precheckTenantOrder(part),
    hasOrder,
    orderOf: ({ id }: BusinessOpportunity) => ({ orderType: 'tenant', id }),
    // The `contractId` of the part is the merchant's contract, not the customer's.
    whole: (part: BusinessOpportunity) => ({ ...part, id: part.businessId!, contractId: undefined }),
  },
};

function orderActions(side: OpportunitySide): OpportunityAction[] {
  const { code, start, hasOrder: isOrdered, orderOf, whole } = SIDES[side];
  const league = {
    code,
    bar: 'main',
    run: (record: BusinessOpportunity) => precheckLeagueOrder(whole(record)),
  } as const;
  const isApproved = hasStatus('APPROVED');
  const isLeague = ({ cooperationMode, businessType }: BusinessOpportunity) =>
    isJointVenture(cooperationMode) && !isAddMachine(businessType);
  return [
    {
      name: '创建订单',
      icon: 'order_icon',
      code,
      when: record =>
        isApproved(record) && !isJointVenture(record.cooperationMode) && !isAddMachine(record.businessType),
      run: record => start(record),
    },
    {
      name: '查看订单',
      icon: 'order_icon',
      code,
      when: record => !isJointVenture(record.cooperationMode) && isOrdered(record),
      run: record => $navigate('OrderDetails', { ...orderOf(record), useBusinessSubId: true }),
    },
    ...approvalStatusActions(record => whole(record).id),
    { ...league, name: '创建订单', when: record => isLeague(record) && isApproved(record) },
    { ...league, name: '查看订单', when: record => isLeague(record) && hasOrder(record) },
  ];
}

/**
 * The actions on the page of an opportunity, or of the part that a merchant supplies. Create them once per page: 转交
 * remembers which opportunities have been reassigned.
 */
export const opportunityActions = (side: OpportunitySide): OpportunityAction[] =>
  side === 'sublet'
    ? orderActions(side)
    : [
        ...change,
        reassign(api.business.deliver, api.business.detail, {
          when: ({ businessType }) => !isAddMachine(businessType),
        }),
        ...orderActions(side),
        orderAgain,
      ];
