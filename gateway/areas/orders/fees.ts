import { type AdminPage, messageButton, inputRow } from '../../AdminPage';
import { area, type Call } from '../../Area';
import { where } from '../../lists';
import { time } from '../../model/clock';
import { html } from '../../pages/html';
import { refuse, requireFields } from '../../refuse';
import { ofReadableCustomers } from '../customers/customerRights';
import { merchantOrderOf } from '../site/orderOfSite';

interface FeePage {
  /** "tenant" for a merchant's order. */
  side?: string;
  orderId?: string;
  serviceDeviceId?: string;
}

const add: AdminPage = {
  title: '创建费用单',
  show: () =>
    html`<section>
      <form>
        ${inputRow('费用名称', 'name')} ${inputRow('金额（元）', 'amount')}
        <button>保存</button>
      </form>
    </section>`,
  save({ model }, form: { name: string; amount: string }, { orderId = '', serviceDeviceId }: FeePage) {
    requireFields(form, { name: '费用名称', amount: '金额' });
    const amount = Number(form.amount);
    if (!(amount > 0)) refuse('请输入正确的金额');
    model.feeSheets.add({ orderId, serviceDeviceId, name: form.name, amount, createTime: time() });
    return [['back']];
  },
};

const NONE = html`<p>还没有费用单</p>`;

/** The fees of an order. The merchant's order also shows those of its machines. */
function feeSheetsOf({ model }: Call, { side, orderId }: FeePage) {
  const supplied =
    side === 'tenant'
      ? model.serviceDevices.all.filter(device => merchantOrderOf(model, device)?.id === orderId)
      : [];
  return model.feeSheets.all.filter(
    feeSheet => feeSheet.orderId === orderId || supplied.some(({ id }) => id === feeSheet.serviceDeviceId),
  );
}

const list: AdminPage = {
  title: '费用单',
  show(call, page: FeePage) {
    const feeSheets = feeSheetsOf(call, page);
    return html`<section>
      ${feeSheets.map(({ name, amount }) => html`<p>${name}：${String(amount)}元</p>`)}
      ${feeSheets.length ? '' : NONE}
      ${messageButton('创建费用单', ['push', { uri: `/fee/add/${page.orderId}`, title: '创建费用单' }])}
    </section>`;
  },
};

/** The fees of all orders that the user may see. Each opens its order. */
const listAll: AdminPage = {
  title: '费用单',
  show(call) {
    const orderIds = ofReadableCustomers(call, call.model.customerOrders.all).map(({ id }) => id);
    const feeSheets = where(call.model.feeSheets.all, { orderId: orderIds });
    const orderOf = (id: string) => ({ routeType: 'NATIVE', uri: 'OrderDetails', id, orderType: 'customer' });
    return html`<section>
      ${feeSheets.map(({ orderId, name, amount }) =>
        messageButton(`${name}：${amount}元`, ['push', orderOf(orderId)]),
      )}
      ${feeSheets.length ? '' : NONE}
    </section>`;
  },
};

/** Fees for orders besides the rent. */
export const fees = area({
  title: '费用单',
  handlers: {
    'common.serviceDeviceFeeList': ({ model }, { serviceDeviceId }) =>
      where(model.feeSheets.all, { serviceDeviceId }).map(
        ({ id, name, amount, isConfirmed, createTime }) => ({
          id,
          code: `FY${id}`,
          status: isConfirmed ? 'CONFIRMED' : 'WAIT_CONFIRM',
          statusDesc: isConfirmed ? '已确认' : '待确认',
          createTime,
          feeItemList: [
            { additionTypeDesc: name, num: 1, feeTypeDesc: '附加费', feeStatusDesc: '未支付', amount },
          ],
        }),
      ),
  },
  pages: {
    '/fee/add/:orderId': add,
    '/fee/add/:orderId/:serviceDeviceId': add,
    '/fee/list': listAll,
    '/fee/list/:side/:orderId': list,
  },
  outside: [
    {
      label: '客户确认费用单',
      choices: ({ feeSheets }) =>
        feeSheets.all
          .filter(({ isConfirmed }) => !isConfirmed)
          .map(({ id, name }) => ({ value: id, label: `FY${id} ${name}` })),
      run: (model, id) => void model.feeSheets.change(id, { isConfirmed: true }),
    },
  ],
});
