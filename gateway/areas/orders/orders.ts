import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import type { DataOf } from '../../declaredHandlers';
import { paginate, search, where } from '../../lists';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { dictText } from '../referenceData/dictionaries';
import { currentCode, newCode, paymentsPage } from '../payments/payments';
import { salesRegions } from '../people/salesRegions';
import { usersWithRole } from '../people/users';
import { approvalsOf } from './approvalsOf';
import type { SignMethod } from './Order';
import { readPaper, readReason } from './orderForms';
import { customerOrderRecord, orderDetails, tenantOrderRecord } from './orderRecord';
import {
  cancelOrder,
  isIntermediary,
  onlineObstacle,
  orderWithStatus,
  type OrderKind,
  signProgressOf,
  startSigning,
  uploadPaper,
} from './workflow';
import { signersAndApprovers } from './signersAndApprovers';

const codes = { customer: Authority.customerOrder, tenant: Authority.merchantOrder };
type Side = keyof typeof codes;

export const inRegion = (regionId: string | undefined, bdId: string): boolean =>
  !regionId || !!salesRegions.find(({ id }) => id === regionId)?.userIds.includes(bdId);

/** The order with that id, if the user may see its customer. */
export function customerOrderOf(call: Call, id: string) {
  const order = call.model.customerOrders.get(id);
  readableCustomer(call, order.customerId);
  return order;
}

function tenantOrderOf(call: Call, id: string) {
  const order = call.model.tenantOrders.get(id);
  readableCustomer(call, order.customerId);
  return order;
}

const orderOf = (call: Call, side: Side, id: string) =>
  side === 'customer' ? customerOrderOf(call, id) : tenantOrderOf(call, id);

/** Which ways of signing are possible, and why signing online isn't. */
const check =
  (side: Side) =>
  (call: Call, { id }: { id: string }) => {
    const order = orderOf(call, side, id);
    if (isIntermediary(call.model, order)) {
      if (side === 'tenant') return { onlineSignCheck: true, offlineSignCheck: false };
      if (signProgressOf(call.model, order) === 'UNSIGN') {
        const onlineSignCheckMsg = '居间模式，需出租方先完成签约，承租方再进行签约';
        return { onlineSignCheck: false, offlineSignCheck: false, onlineSignCheckMsg };
      }
    }
    const onlineSignCheckMsg = onlineObstacle(call.model, side, order);
    return { onlineSignCheck: !onlineSignCheckMsg, offlineSignCheck: true, onlineSignCheckMsg };
  };

const start =
  (side: Side) =>
  (call: Call, { id, signMethod }: { id: string; signMethod: SignMethod }) => {
    requirePermission(call.user, codes[side].signOrder, codes[side].changeSign);
    startSigning(call.model, side, orderOf(call, side, id).id, signMethod);
  };

const notify =
  (side: Side) =>
  (call: Call, { id }: { id: string }) => {
    requirePermission(call.user, codes[side].smsSign);
    const { signMethod } = orderWithStatus(call.model, side, orderOf(call, side, id).id, 'WAIT_SIGN');
    if (signMethod !== 'ONLINE_SIGN') refuse('该订单为线下签约');
    return true;
  };

const upload =
  (kind: Side) =>
  (call: Call, { id, ...form }: DataOf<'order.customerOfflineSign'>) => {
    requirePermission(call.user, codes[kind].signOrderUpload);
    uploadPaper(call.model, kind, orderOf(call, kind, id).id, readPaper(form));
  };

const approvals =
  (side: Side) =>
  (call: Call, { id }: { id: string }) =>
    approvalsOf(orderOf(call, side, id));

/** A merchant's order has only one approval. */
const tenantApproval = (call: Call, { id }: { id: string }) =>
  approvalsOf(tenantOrderOf(call, id)).approveInfoList[0];

export function cancelFor(call: Call, kind: OrderKind, id: string, code: string, reason: string): void {
  requirePermission(call.user, code);
  if (where(call.model.paymentCodes.all, { recordId: id, isPaid: true }).length) {
    refuse('该订单存在预付资金，暂时无法取消');
  }
  cancelOrder(call.model, kind, id, reason);
}

/** Orders of customers, and of the merchants who supply the machines. */
export const orders = area({
  title: '订单',
  handlers: {
    'order.customerOrderPage': (call, { customerId, regionId, unionSearch, ...query }) => {
      requirePermission(call.user, Authority.menu.order, codes.customer.viewOrder);
      const { salesBdId, status } = query;
      const rows = where(ofReadableCustomers(call, call.model.customerOrders.all, customerId), {
        salesBdId,
        status,
      })
        .filter(row => inRegion(regionId, row.salesBdId))
        .map(order => customerOrderRecord(call, order));
      const found = search(rows, unionSearch, [
        'customerName',
        'code',
        'customerSignerName',
        'customerSignerPhone',
      ]);
      return paginate(found, query);
    },

    'order.tenantOrderPage': (call, { regionId, unionSearch, ...query }) => {
      requirePermission(call.user, Authority.menu.order, codes.tenant.viewOrder);
      const { merchantsBdId, status } = query;
      const rows = ofReadableCustomers(call, call.model.tenantOrders.all).map(order =>
        tenantOrderRecord(call, order),
      );
      const chosen = where(rows, { merchantsBdId, status }).filter(row =>
        inRegion(regionId, row.merchantsBdId),
      );
      const found = search(chosen, unionSearch, [
        'tenantName',
        'code',
        'partyASignerName',
        'partyASignerPhone',
      ]);
      return paginate(found, query);
    },

    'order.tenantOrder': (call, { tenantId: merchantId, ...query }) => {
      requirePermission(call.user, codes.tenant.viewOrder);
      requireFields({ merchantId }, { merchantId: '商户' });
      const own = where(call.model.tenantOrders.all, { merchantId });
      return paginate(
        own.map(order => tenantOrderRecord(call, order)),
        query,
      );
    },

    'order.customerOrderDetails': (call, { id }) =>
      orderDetails(customerOrderRecord(call, customerOrderOf(call, id))),
    'order.tenantOrderDetails': (call, { id, businessSubId }) => {
      const order = where(
        call.model.tenantOrders.all,
        businessSubId ? { subletId: businessSubId } : { id },
      )[0];
      return orderDetails(tenantOrderRecord(call, tenantOrderOf(call, order?.id ?? refuse('订单不存在'))));
    },

    'order.checkCustomerOrderSign': check('customer'),
    'order.startSignCheck': check('tenant'),
    'order.startCustomerOrderSign': start('customer'),
    'order.switchCustomerOrderSign': start('customer'),
    'order.setTenantOrderSign': start('tenant'),
    'order.smsCustomerOrderSign': notify('customer'),
    'order.smsTenantOrderSign': notify('tenant'),
    'order.customerOfflineSign': upload('customer'),
    'order.tenantOrderOfflineSign': upload('tenant'),

    'order.enterApprovalResultList': approvals('customer'),
    'order.tenantOrderApprovalProgress': tenantApproval,
    'order.tenantOrderApprovalResult': tenantApproval,

    'order.customerOrderCancel': (call, { id, ...form }) =>
      cancelFor(call, 'customer', customerOrderOf(call, id).id, codes.customer.cancelOrder, readReason(form)),
    'order.tenantOrderCancel': (call, { id, causeType }) => {
      const reason = dictText('BUSINESS_SUB_DEFEAT_CAUSE_TYPE', causeType) || refuse('请选择取消原因');
      cancelFor(call, 'tenant', tenantOrderOf(call, id).id, codes.tenant.cancelOrder, reason);
    },

    'order.deliver': (call, { ids, salesBdId }) => {
      requirePermission(call.user, Authority.order.deliver);
      if (!usersWithRole('SALES_BD').some(({ id }) => id === salesBdId)) refuse('请选择销售BD');
      for (const id of ids) customerOrderOf(call, id).salesBdId = salesBdId;
    },

    'order.customerOrderQCode': (call, { customerOrderId }) =>
      currentCode(call, customerOrderOf(call, customerOrderId)),
    'order.customerOrderSetQCode': async (call, { customerOrderId, amount }) => {
      await newCode(call, customerOrderOf(call, customerOrderId), amount);
      return undefined;
    },
  },
  pages: { '/order/payment-info/customer/:id': paymentsPage(customerOrderOf) },
  outside: signersAndApprovers,
});
