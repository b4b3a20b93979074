import { omit, sumBy } from 'es-toolkit';
import { divisionsOf } from '@/services/places/divisions';
import { Authority } from '@/stores/Authority';
import { type AdminPage, messageButton, inputRow } from '../../AdminPage';
import { area, type Call } from '../../Area';
import { type PageQuery, paginate, where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { html } from '../../pages/html';
import { refuse, requirePermission, requireFields, requireMobile } from '../../refuse';
import { deviceDetail } from '../devices/deviceDetail';
import { merchantName } from '../merchants/Merchant';
import { regionsAround, type Warehouse } from './Warehouse';
import { readWarehouseForm } from './warehouseForm';

interface WarehousePageForm {
  name: string;
  contacts?: string;
  phone?: string;
}

interface OpenedWarehouse {
  /** The warehouse to edit. A new one has no id. */
  id?: string;
  merchantId?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
}

const { addWarehouse, editWarehouse, delWarehouse } = Authority.merchant;

/** How many machines the warehouse has, and how many of them are free. */
function stockOf({ model }: Call, { id }: Warehouse) {
  const counts = model.deviceModels.all.flatMap(device => where(device.counts, { storageId: id }));
  return {
    deviceTotalCount: sumBy(counts, ({ totalCount }) => totalCount),
    deviceIdleCount: sumBy(counts, ({ deviceCount }) => deviceCount),
  };
}

const warehouseRow = (call: Call) => (warehouse: Warehouse) => {
  const { addr, merchantId } = warehouse;
  const tenantName = merchantName(call.model, call.model.merchants.get(merchantId));
  return {
    ...omit(warehouse, ['addr', 'regions']),
    ...divisionsOf(addr),
    ...stockOf(call, warehouse),
    tenantId: merchantId,
    tenantName,
  };
};

const listOf = (call: Call, merchantId: string, query: PageQuery) =>
  paginate(where(call.model.warehouses.all, { merchantId }).map(warehouseRow(call)), query);

const store: AdminPage = {
  title: '添加仓库',
  show({ model }, { id, contractSignerName, contractSignerPhone }: OpenedWarehouse) {
    const { name, contacts, phone } = id
      ? model.warehouses.get(id)
      : { name: '', contacts: contractSignerName, phone: contractSignerPhone };
    return html`<section>
      <form>
        ${inputRow('仓库名称', 'name', name)} ${inputRow('联系人', 'contacts', contacts)}
        ${inputRow('联系人电话', 'phone', phone)}
        <button>保存</button>
      </form>
    </section>`;
  },
  save({ model, user }, form: WarehousePageForm, { id, merchantId }: OpenedWarehouse) {
    requirePermission(user, id ? editWarehouse : addWarehouse);
    requireFields(form, { name: '仓库名称' });
    requireMobile(form.phone, '联系人电话');
    if (id) model.warehouses.change(id, form);
    else {
      const { id: owner, addr } = model.merchants.get(merchantId);
      model.warehouses.add({ ...form, merchantId: owner, addr, regions: regionsAround(addr) });
    }
    return [['goBack']];
  },
};

const storeDetail: AdminPage = {
  title: '仓库详情',
  show({ model }, { id }: OpenedWarehouse) {
    const { name, contacts, phone, addr } = model.warehouses.get(id);
    return html`<section>
      <h2>${name}</h2>
      <p>${fullAddress(addr)}</p>
      <p>联系人：${contacts || '-'} ${phone}</p>
      ${messageButton('编辑', ['push', { uri: `/store/add/?id=${id}`, title: '编辑仓库' }])}
    </section>`;
  },
};

/** A page of the admin web site with a merchant's machines and warehouses. */
const supply: AdminPage = {
  title: '设备供给',
  show({ model }, { merchantId }: OpenedWarehouse) {
    const warehouses = where(model.warehouses.all, { merchantId });
    const devices = where(model.boundDevices.all, { merchantId }).map(({ id }) => deviceDetail(model, id));
    const add = { uri: `/store/add?fromDevice=1&merchantId=${merchantId}`, title: '添加仓库' };
    return html`<section>
      ${devices.map(({ deviceBaseName, deviceNo, selfNo, statusDesc }) => {
        const name = [deviceBaseName, deviceNo, selfNo].filter(Boolean).join(' ');
        return html`<p>${name}：${statusDesc}</p>`;
      })}
      ${warehouses.length ? '' : html`<p>还没有仓库</p>`}
      ${warehouses.map(({ id, name }) => messageButton(name, ['push', { uri: `/store/detail/${id}`, title: '仓库详情' }]))}
      ${messageButton('添加仓库', ['push', add])}
    </section>`;
  },
};

/** Where merchants keep their machines. */
export const warehouses = area({
  title: '仓库',
  handlers: {
    'merchantCenter.warehouse.list': (call, { merchantId, ...query }) =>
      listOf(call, call.model.merchants.get(merchantId).id, query),

    'warehouse.warehouseList': (call, { tenantId, ...query }) =>
      listOf(call, call.model.merchants.get(tenantId).id, query),

    'warehouse.warehouseDetails': (call, { id }) => {
      const warehouse = call.model.warehouses.get(id);
      const { addr: address, regions } = warehouse;
      return { ...warehouseRow(call)(warehouse), address, storageScope: { regions, tenantStorageId: id } };
    },

    'warehouse.add': ({ model, user }, form) => {
      requirePermission(user, addWarehouse);
      const merchantId = model.merchants.get(form.tenantId).id;
      return model.warehouses.add({ ...readWarehouseForm(form), merchantId }).id;
    },

    'warehouse.edit': ({ model, user }, { id, ...form }) => {
      requirePermission(user, editWarehouse);
      model.warehouses.change(id, readWarehouseForm(form));
    },

    'warehouse.delete': ({ model, user }, { id }) => {
      requirePermission(user, delWarehouse);
      const isUsed =
        where(model.boundDevices.all, { warehouseId: id }).length > 0 ||
        model.deviceModels.all.some(({ counts }) => where(counts, { storageId: id }).length);
      if (isUsed) refuse('仓库中还有设备，不能删除');
      model.warehouses.remove(id);
    },
  },
  pages: {
    '/store/add': store,
    '/store/detail/:id': storeDetail,
    '/device/list-new': supply,
  },
});
