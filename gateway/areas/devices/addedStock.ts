import { Authority } from '@/stores/Authority';
import { inputRow, type PageMessage } from '../../AdminPage';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { time } from '../../model/clock';
import { html } from '../../pages/html';
import { refuse, requirePermission } from '../../refuse';
import { deviceCategories } from '../referenceData/deviceCategories';

interface AddedStock {
  categoryId: string;
  count: string;
}

/** The form that adds machines to a merchant's stock. */
export const stockForm = () =>
  html`<section>
    <form>
      <label>
        设备品类
        <select name="categoryId">
          ${deviceCategories
            .flatMap(({ subNode = [] }) => subNode)
            .map(({ id, name }) => html`<option value="${id}">${name}</option>`)}
        </select>
      </label>
      ${inputRow('台量', 'count', '1')}
      <button>保存</button>
    </form>
  </section>`;

/** Adds free machines to the merchant's first warehouse. */
export function addStock(
  { model, user }: Call,
  { categoryId, count }: AddedStock,
  { merchantId: tenantId = '' }: { merchantId?: string },
): PageMessage[] {
  requirePermission(user, Authority.merchantCenter.device.add);
  const added = Number(count);
  if (!Number.isInteger(added) || added < 1) refuse('台量只能输入正整数');
  const [warehouse] = where(model.warehouses.all, { merchantId: tenantId });
  if (!warehouse) return refuse('该商户还没有仓库，请先添加仓库');

  const [known] = where(model.deviceModels.all, { tenantId, categoryId });
  const { counts } =
    known ??
    model.deviceModels.add({
      tenantId,
      categoryId,
      params: [],
      leaseMode: 'DRY_LEASE',
      provideFreight: false,
      reductions: [],
      counts: [],
      prices: [],
      updateTime: time(),
    });
  let [stock] = where(counts, { storageId: warehouse.id });
  if (!stock) counts.push((stock = { storageId: warehouse.id, totalCount: 0, deviceCount: 0 }));
  stock.totalCount += added;
  stock.deviceCount += added;
  return [['goBack']];
}
