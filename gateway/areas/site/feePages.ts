import { sumBy } from 'es-toolkit';
import type { DeviceFeeEntry, FeeItem } from '@/modules/site/records/DeviceFeeEntry';
import { type AdminPage, inputRow } from '../../AdminPage';
import { where } from '../../lists';
import { time } from '../../model/clock';
import type { Model } from '../../model/createModel';
import { html } from '../../pages/html';
import { refuse, requireFields } from '../../refuse';

/** Charges the additional fees that were entered with a confirmation request. */
export function addFees(
  { feeSheets, serviceDevices }: Model,
  deviceIds: string[],
  entries: DeviceFeeEntry[],
): void {
  for (const { serviceDeviceId, feeItemAdditionList = [] } of where(entries, { serviceDeviceId: deviceIds }))
    for (const { additionTypeDesc = '附加费用', amountCustomer } of feeItemAdditionList)
      feeSheets.add({
        orderId: serviceDevices.get(serviceDeviceId).orderId,
        serviceDeviceId,
        name: additionTypeDesc,
        amount: Number(amountCustomer),
        createTime: time(),
      });
}

interface FeePage {
  serviceDeviceId?: string;
  /** The fees that were entered on this page before. */
  feeItemList?: DeviceFeeEntry[];
}

const itemsOf = ({ feeItemList = [] }: FeePage): FeeItem[] => feeItemList[0]?.feeItemAdditionList ?? [];

const rows = (items: { name?: string; amount: number | string }[]) =>
  items.map(({ name, amount }) => html`<p>${name}：${String(amount)}元</p>`);

/** The page for additional fees of a device. The app keeps them until it sends the confirmation request. */
const create: AdminPage = {
  title: '附加费用',
  show: (_call, page: FeePage) =>
    html`<section>
      ${rows(itemsOf(page).map(({ additionTypeDesc: name, amountCustomer: amount }) => ({ name, amount })))}
      <form>
        ${inputRow('费用名称', 'name')} ${inputRow('金额（元）', 'amount')}
        <button>添加</button>
      </form>
    </section>`,
  save(_call, form: { name: string; amount: string }, page: FeePage) {
    requireFields(form, { name: '费用名称', amount: '金额' });
    if (!/^\d+(\.\d{1,2})?$/.test(form.amount)) refuse('请输入正确的金额');
    const item: FeeItem = {
      additionTypeDesc: form.name,
      amountCustomer: form.amount,
      feeStatus: 'CONSENSUS',
    };
    const feeItemList: DeviceFeeEntry[] = [
      { serviceDeviceId: page.serviceDeviceId ?? '', feeItemAdditionList: [...itemsOf(page), item] },
    ];
    return [['eventEmit', { key: 'PERFORMANCE_FEE_BACK', data: { feeItemList } }], ['back']];
  },
};

const detail: AdminPage = {
  title: '附加费用',
  show({ model }, { serviceDeviceId }: FeePage) {
    const fees = where(model.feeSheets.all, { serviceDeviceId });
    const total = sumBy(fees, ({ amount }) => Math.round(amount * 100)) / 100;
    return html`<section>${rows(fees)} ${rows([{ name: '合计', amount: total }])}</section>`;
  },
};

export const feePages = {
  '/fee/create/:serviceDeviceId': create,
  '/fee/detail/:confirmationId/:serviceDeviceId': detail,
};
