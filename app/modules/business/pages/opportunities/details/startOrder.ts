import { api } from '@/api/api';
import { isIntermediateMode } from '@/modules/component/opportunity/cooperationMode';
import type { BusinessOpportunity } from '@/modules/component/opportunity/BusinessOpportunity';
import { makeCustomerContract } from '@/modules/component/order/makeCustomerContract';
import { pickSignMethod } from '@/modules/component/order/pickSignMethod';
import { ask } from '@/kit/screen/ask';
import { loadForNextStep } from '@/kit/screen/loadForNextStep';
import { chooseAction } from '@/VyComponent/base/chooseAction';
import { hasOrder } from './opportunityState';
import { contractObstacle, leagueObstacle, type Obstacle } from './orderObstacles';

const offerFix = ({ text, confirm }: Obstacle) => ask({ title: '无法创建订单', text, confirm });

/** Opens the form for the customer's order, or says what is missing and offers to open the screen that fixes it. */
export async function precheckCustomerOrder(opportunity: BusinessOpportunity): Promise<void> {
  const { id: businessId, cooperationMode, customerId, subjectId, subjectName, contractId } = opportunity;
  // In intermediary mode the customer signs with the merchant, and needs no contract with us.
  const response = isIntermediateMode(cooperationMode)
    ? { contract: 'PASS' }
    : await loadForNextStep(async () => ({
        contract: await api.order.customerOrderCheckContract({ customerId, subjectId }),
      }));
  if (!response) return;
  const obstacle = contractObstacle('customer', response.contract, subjectName);

  if (!obstacle) {
    const open = { onlineSignCheck: true, offlineSignCheck: true };
    const signMethod = await pickSignMethod({ title: '选择签约方式', orderType: 'customer', data: open });
    if (!signMethod) return;
    const order = { businessId, customerId, orderType: 'customer', businessDetail: opportunity, contractId };
    $navigate('OrderCreate', { ...order, signMethod });
  } else if (await offerFix(obstacle)) {
    if (obstacle.fix === 'showContract')
      return $navigate('CustomerContractDetails', { id: contractId, type: 'customerContract' });
    await makeCustomerContract(customerId, subjectId);
  }
}

/** Does the same as `precheckCustomerOrder` for the part of an opportunity that a merchant supplies. */
export async function precheckTenantOrder(part: BusinessOpportunity): Promise<void> {
  const { id: businessId, tenantId, subjectId, subjectName, contractId, property } = part;
  const response = await loadForNextStep(async () => ({
    contract: await api.order.tenantOrderCheckContract({ tenantId, subjectId }),
  }));
  if (!response) return;
  const obstacle = contractObstacle('tenant', response.contract, subjectName);

  if (!obstacle) {
    const framework = await loadForNextStep(
      async () => (await api.contract.tenantIfSign({ tenantId })) ?? {},
    );
    if (!framework) return;
    if (!framework.ifSign) return $toast('该商户未签署框架协议，请邀请商户线上签约');
    $navigate('OrderCreate', { businessId, tenantId, orderType: 'tenant', businessDetail: part, contractId });
  } else if (await offerFix(obstacle)) {
    const type = 'tenantContract';
    if (obstacle.fix === 'showContract') return $navigate('ContractDetails', { id: contractId, type });
    const isValid = await loadForNextStep(async () => {
      await api.contract.createTenantContractValid({ tenantId });
      return true;
    });
    if (!isValid) return;
    const way = await chooseAction(['线上签约', '线下签约']);
    if (!way) return;
    const contractKind = way === '线上签约' ? 'ELECTRONIC_CONTRACT' : 'PAPER_CONTRACT';
    $navigate('ContractForm', { type, tenantId, contractKind, property, subjectId });
  }
}

/**
 * Opens the order of a joint venture, which the server creates when the opportunity is approved: its form until it has
 * been completed, and its details from then on.
 */
export async function precheckLeagueOrder(opportunity: BusinessOpportunity): Promise<void> {
  const { id: businessId, customerOrderId: id, customerId, customerNature, contractId } = opportunity;
  const check = await loadForNextStep(async () => ({
    customerNature,
    ...(await api.leagueOrder.createOrderPreCheck({ businessId })),
  }));
  if (!check) return;
  const obstacle = leagueObstacle(check);
  const orderType = 'customer';
  if (obstacle) {
    if (await offerFix(obstacle))
      $navigate('NewCustomer', { id: customerId, type: customerNature, source: 'order' });
  } else if (hasOrder(opportunity)) {
    $navigate('LeagueOrderDetails', { orderType, id });
  } else {
    const order = { id, businessId, customerId, orderType, contractId };
    $navigate('LeagueOrderCreate', { ...order, businessDetailStatus: opportunity.status });
  }
}
