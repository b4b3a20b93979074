import { pick } from 'es-toolkit';
import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import type { DataOf } from '../../declaredHandlers';
import { where } from '../../lists';
import type { Model } from '../../model/createModel';
import { refuse, requirePermission } from '../../refuse';
import { type CustomerRecord, customerRecord } from '../customers/customerRecord';
import { readableCustomer } from '../customers/customerRights';
import { maySignWithStore } from '../contracts/signing';
import { opportunityWithStatus } from '../opportunities/workflow';
import type { Order, SignMethod } from './Order';
import { readAuthorizers, readContacts } from './orderForms';
import { customerOrderRecord } from './orderRecord';
import { orderOf } from './orderRecords';
import { customerOrderOf } from './orders';
import { isIntermediary, onlineObstacle, orderWithStatus, type OrderKind } from './workflow';

type OrderForm = DataOf<'order.customerOrderAdd'>;

/** The response if no order can be created for this customer yet. */
function customerObstacle(call: Call, customerId: string, isReady: (customer: CustomerRecord) => boolean) {
  if (isReady(customerRecord(call, readableCustomer(call, customerId)))) return undefined;
  const customerAuthMessage = '客户信息不完整，请先完善客户信息，再创建订单';
  return { customerAuth: false, customerAuthMessage, customerId };
}

const maySignWithUs = ({ infoPerfectStatus }: CustomerRecord) => infoPerfectStatus === 'PERFECTED';

/** Starts to sign a new order by the chosen method, if that is possible. */
function begin({ model }: Call, kind: OrderKind, order: Order, signMethod?: SignMethod) {
  // In intermediary mode, merchants sign first. They may have done so already if an enterprise takes over an order.
  const merchants = where(model.tenantOrders.all, { opportunityId: order.opportunityId });
  const isOpen = !merchants.length || merchants.some(({ signDate }) => !signDate);
  if (!signMethod || (isIntermediary(model, order) && isOpen)) return {};
  const autoStartSignFailMsg = signMethod === 'ONLINE_SIGN' ? onlineObstacle(model, kind, order) : undefined;
  if (!autoStartSignFailMsg) Object.assign(order, { status: 'WAIT_SIGN', signMethod });
  return { autoStartSign: !autoStartSignFailMsg, autoStartSignFailMsg };
}

function addCustomerOrder(
  call: Call,
  form: OrderForm,
  fields: Partial<Order> & { replacedOrderId?: string } = {},
) {
  const { model } = call;
  const opportunity = model.opportunities.get(form.businessId);
  const order = model.customerOrders.add({
    ...orderOf(opportunity, form.contractId),
    contacts: readContacts(form),
    authorizers: readAuthorizers(form),
    ...fields,
  });
  const { code: orderCode, contractCode, basic } = customerOrderRecord(call, order);
  return {
    orderId: order.id,
    orderCode,
    contractCode,
    ...pick(basic, ['partyAName', 'partyBName']),
    ...begin(call, 'customer', order, form.signMethod),
  };
}

/** Completes a joint venture's order. The customer can now sign it in the mini program, or on paper. */
function completeLeagueOrder({ opportunities }: Model, order: Order, form: OrderForm): void {
  Object.assign(order, {
    contacts: readContacts(form),
    authorizers: readAuthorizers(form),
    status: 'WAIT_SIGN',
    signMethod: 'ONLINE_SIGN',
  });
  opportunities.change(order.opportunityId, { statusCode: 'WAIT_SIGN_CONTRACT' });
}

/** Orders are created from approved opportunities, and can be changed until they are signed. */
export const newOrders = area({
  title: '创建订单',
  handlers: {
    'order.customerOrderAdd': (call, form) => {
      requirePermission(call.user, Authority.customerBusiness.addOrder);
      const opportunity = opportunityWithStatus(call.model, form.businessId, 'APPROVED');
      const obstacle = customerObstacle(call, opportunity.customerId, maySignWithUs);
      if (obstacle) return obstacle;

      const reply = addCustomerOrder(call, form);
      opportunity.statusCode = 'WAIT_SIGN_CONTRACT';
      if (opportunity.cooperationMode === 'INTERMEDIATE_MODE') {
        for (const { id: subletId, merchantId } of where(call.model.subletOrders.all, {
          opportunityId: opportunity.id,
        })) {
          const contacts = readContacts(form);
          const signing = { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN' } as const;
          call.model.tenantOrders.add({
            ...orderOf(opportunity),
            contacts,
            ...signing,
            subletId,
            merchantId,
          });
        }
      }
      return reply;
    },

    'order.addPersonalToEnterprise': (call, form) => {
      requirePermission(call.user, Authority.customerOrder.transferEnterpriseOrder);
      const { id: replacedOrderId, customerId: personId } = customerOrderOf(call, form.sourceCustomerOrderId);
      if (call.model.customers.get(personId).profile.nature !== 'PERSONAL')
        refuse('该订单已是企业客户的订单');
      if (
        where(call.model.customerOrders.all, { replacedOrderId }).some(({ status }) => status !== 'CANCEL')
      ) {
        refuse('该订单已转企业订单');
      }
      const { id: customerId, profile } = readableCustomer(call, form.customerId);
      if (profile.nature !== 'ENTERPRISE') refuse('请选择企业客户');
      return addCustomerOrder(call, form, { customerId, replacedOrderId });
    },

    'order.tenantOrderAdd': (call, { businessSubId, signMethod, basic }) => {
      requirePermission(call.user, Authority.merchantBusiness.addOrder);
      const { model } = call;
      const { id: subletId, merchantId, opportunityId } = model.subletOrders.get(businessSubId);
      // Merchants may sign before the customer or after.
      const states = ['APPROVED', 'WAIT_SIGN_CONTRACT', 'SIGNED_CONTRACT'];
      const opportunity = opportunityWithStatus(model, opportunityId, ...states);
      const former = where(model.tenantOrders.all, { subletId });
      if (former.some(({ status }) => status !== 'CANCEL')) refuse('该转租单已有订单');
      const order = model.tenantOrders.add({
        ...orderOf(opportunity, basic.contractId),
        contacts: readContacts(basic),
        subletId,
        merchantId,
      });
      return { orderId: order.id, ...begin(call, 'tenant', order, signMethod) };
    },

    'order.customerOrderUpdate': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.customerOrder.changeOrder);
      const order = orderWithStatus(call.model, 'customer', id, 'WAIT_START_SIGN', 'WAIT_SIGN');
      readableCustomer(call, order.customerId);
      Object.assign(order, { contacts: readContacts(form), authorizers: readAuthorizers(form) });
    },
    'order.tenantOrderUpdate': (call, { id, basic }) => {
      requirePermission(call.user, Authority.merchantOrder.changeOrder);
      orderWithStatus(call.model, 'tenant', id, 'WAIT_START_SIGN', 'WAIT_SIGN').contacts =
        readContacts(basic);
    },

    'leagueOrder.createOrder': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.customerBusiness.addOrder, Authority.merchantBusiness.addOrder);
      const opportunity = opportunityWithStatus(call.model, form.businessId, 'APPROVED');
      const obstacle = customerObstacle(call, opportunity.customerId, maySignWithStore);
      if (obstacle) return obstacle;
      const shell =
        where(call.model.leagueOrders.all, { opportunityId: opportunity.id })[0] ?? refuse('订单不存在');
      if (id && id !== shell.id) refuse('订单与商机不符');
      if (form.contractId && form.contractId !== shell.contractId) refuse('框架合同与门店不符');
      completeLeagueOrder(call.model, shell, form);
      return shell.id;
    },
    'leagueOrder.updateOrder': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.leagueOrder.changeOrder);
      const order = orderWithStatus(call.model, 'league', id, 'WAIT_START_SIGN', 'WAIT_SIGN');
      const obstacle = customerObstacle(call, order.customerId, maySignWithStore);
      if (!obstacle) completeLeagueOrder(call.model, order, form);
      return obstacle;
    },
  },
});
