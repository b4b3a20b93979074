import { Authority } from '@/stores/Authority';
import { type AdminPage, askButton } from '../../AdminPage';
import type { Area, Call } from '../../Area';
import { type PageQuery, page, search, where } from '../../lists';
import { html } from '../../pages/html';
import { requireCode } from '../../refuse';
import { ofReadableCustomers, readableCustomer } from '../customers/customerRights';
import { samplePicture } from '../files/samplePicture';
import { currentCode, newCode, paymentsPage } from '../payments/payments';
import { approvalsOf } from './approvalsOf';
import type { SignedPaper } from './Order';
import { type Cancellation, readPaper, readReason } from './orderForms';
import { leagueOrderRecord } from './orderRecord';
import { cancelFor, type CodeRequest, inRegion } from './orders';
import { uploadPaper } from './road';

interface LeagueQuery extends PageQuery {
  salesBdId?: string;
  regionId?: string;
  status?: string;
  unionSearch?: string;
}

export function leagueOrderOf(call: Call, id: string) {
  const order = call.model.leagueOrders.get(id);
  readableCustomer(call, order.customerId);
  return order;
}

/** Every signed order is billed; customers confirm their bill in WeChat, where the app takes it. */
const bills: AdminPage = {
  title: '客端账单',
  show: (call: Call) => {
    requireCode(call.user, 'LEAGUE_BILL');
    const billed = ofReadableCustomers(call, call.model.leagueOrders.all).filter(({ signDate }) => signDate);
    return html`${billed.map(order => {
      const { id, code, customerName } = leagueOrderRecord(call, order);
      return html`<section>
        <p>${customerName}</p>
        <p>订单 ${code}</p>
        ${askButton('分享账单', ['eventEmit', { key: 'LEAGUE_BILL_SHARE', data: { billId: id } }])}
      </section>`;
    })}`;
  },
};

/** Orders of joint ventures: the customer and a merchant's store sign with each other. */
export const leagueOrders: Area = {
  title: '联营订单',
  handlers: {
    'leagueOrder.leagueOrderPage': (call, { regionId, unionSearch, ...query }: LeagueQuery) => {
      requireCode(call.user, Authority.order.leagueOrderList);
      const { salesBdId, status } = query;
      const rows = where(ofReadableCustomers(call, call.model.leagueOrders.all), { salesBdId, status })
        .filter(row => inRegion(regionId, row.salesBdId))
        .map(order => leagueOrderRecord(call, order));
      const fields = ['customerName', 'code', 'customerSignerName', 'customerSignerPhone'] as const;
      return page(search(rows, unionSearch, [...fields]), query);
    },
    'leagueOrder.leagueOrderDetail': (call, { orderId }: { orderId: string }) =>
      leagueOrderRecord(call, leagueOrderOf(call, orderId)),

    'leagueOrder.cancelOrder': (call, form: Cancellation & { customerOrderId: string }) => {
      const { id } = leagueOrderOf(call, form.customerOrderId);
      cancelFor(call, 'league', id, Authority.leagueOrder.cancelOrder, readReason(form));
    },
    'leagueOrder.customerOfflineSign': (call, { id, ...form }: SignedPaper & { id: string }) => {
      requireCode(call.user, Authority.customerOrder.signOrderUpload);
      uploadPaper(call.model, 'league', leagueOrderOf(call, id).id, readPaper(form));
    },
    'leagueOrder.orderApprovalResultList': (call, { orderId }: { orderId: string }) =>
      approvalsOf(leagueOrderOf(call, orderId)),

    'leagueOrder.getAllSignFiles': (call, { orderId }: { orderId: string }) => {
      const { signDate, paper } = leagueOrderOf(call, orderId);
      return [
        { type: 'ORDER', signDate, files: paper?.orderAttachmentList ?? samplePicture('租赁订单') },
        { type: 'CONTRACT', signDate: paper?.contractSignDate, files: paper?.contracts ?? [] },
      ];
    },

    'leagueOrder.customerOrderQCode': (call, { customerOrderId }: CodeRequest) =>
      currentCode(call, leagueOrderOf(call, customerOrderId)),
    'leagueOrder.customerOrderSetQCode': (call, { customerOrderId, amount }: CodeRequest) =>
      newCode(call, leagueOrderOf(call, customerOrderId), amount),
  },
  pages: {
    '/league/bill/list/customer': bills,
    '/order/league/payment-info/customer/:id': paymentsPage(leagueOrderOf),
  },
};
