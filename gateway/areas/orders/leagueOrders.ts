import { Authority } from '@/stores/Authority';
import { type AdminPage, messageButton } from '../../AdminPage';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { html } from '../../pages/html';
import { requirePermission } from '../../refuse';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { samplePicture } from '../files/samplePicture';
import { currentCode, newCode, paymentsPage } from '../payments/payments';
import { approvalsOf } from './approvalsOf';
import { readPaper, readReason } from './orderForms';
import { leagueOrderRecord, orderDetails } from './orderRecord';
import { cancelFor, inRegion } from './orders';
import { uploadPaper } from './workflow';

export function leagueOrderOf(call: Call, id: string) {
  const order = call.model.leagueOrders.get(id);
  readableCustomer(call, order.customerId);
  return order;
}

/** Every signed order has a bill. The app shares it in WeChat, where the customer confirms it. */
const bills: AdminPage = {
  title: '客端账单',
  show: (call: Call) => {
    requirePermission(call.user, 'LEAGUE_BILL');
    const billed = ofReadableCustomers(call, call.model.leagueOrders.all).filter(({ signDate }) => signDate);
    return html`${billed.map(order => {
      const { id, code, customerName } = leagueOrderRecord(call, order);
      return html`<section>
        <p>${customerName}</p>
        <p>订单 ${code}</p>
        ${messageButton('分享账单', ['eventEmit', { key: 'LEAGUE_BILL_SHARE', data: { billId: id } }])}
      </section>`;
    })}`;
  },
};

/** Orders of joint ventures, which the customer signs with a merchant's store. */
export const leagueOrders = area({
  title: '联营订单',
  handlers: {
    'leagueOrder.leagueOrderPage': (call, { regionId, unionSearch, ...query }) => {
      requirePermission(call.user, Authority.order.leagueOrderList);
      const { salesBdId, status } = query;
      const rows = where(ofReadableCustomers(call, call.model.leagueOrders.all), { salesBdId, status })
        .filter(row => inRegion(regionId, row.salesBdId))
        .map(order => leagueOrderRecord(call, order));
      const fields = ['customerName', 'code', 'customerSignerName', 'customerSignerPhone'] as const;
      return paginate(search(rows, unionSearch, [...fields]), query);
    },
    'leagueOrder.leagueOrderDetail': (call, { orderId }) =>
      orderDetails(leagueOrderRecord(call, leagueOrderOf(call, orderId))),

    'leagueOrder.cancelOrder': (call, form) => {
      const { id } = leagueOrderOf(call, form.customerOrderId);
      cancelFor(call, 'league', id, Authority.leagueOrder.cancelOrder, readReason(form));
    },
    'leagueOrder.customerOfflineSign': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.customerOrder.signOrderUpload);
      uploadPaper(call.model, 'league', leagueOrderOf(call, id).id, readPaper(form));
    },
    'leagueOrder.orderApprovalResultList': (call, { orderId }) => approvalsOf(leagueOrderOf(call, orderId)),

    'leagueOrder.getAllSignFiles': (call, { orderId }) => {
      const { signDate, paper, contractId } = leagueOrderOf(call, orderId);
      const contract = call.model.leagueContracts.get(contractId);
      return [
        { type: 'ORDER', signDate, files: paper?.orderAttachmentList ?? samplePicture('租赁订单') },
        {
          type: 'CONTRACT',
          signDate: contract.signDate,
          files: contract.attachments ?? samplePicture('租赁合同'),
        },
      ];
    },

    'leagueOrder.customerOrderQCode': (call, { customerOrderId }) =>
      currentCode(call, leagueOrderOf(call, customerOrderId)),
    'leagueOrder.customerOrderSetQCode': (call, { customerOrderId, amount }) =>
      newCode(call, leagueOrderOf(call, customerOrderId), amount),
  },
  pages: {
    '/league/bill/list/customer': bills,
    '/order/league/payment-info/customer/:id': paymentsPage(leagueOrderOf),
  },
});
