import { Authority } from '@/stores/Authority';
import { type AdminPage, askButton, inputRow } from '../../AdminPage';
import type { Area } from '../../Area';
import { where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { html } from '../../pages/html';
import { requireCode, requireFields, requireMobile } from '../../refuse';

interface WarehouseForm {
  name: string;
  contacts?: string;
  phone?: string;
}

interface Opened {
  /** Of the warehouse that is changed. */
  id?: string;
  merchantId?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
}

const { addWarehouse, editWarehouse } = Authority.merchant;

const store: AdminPage = {
  title: '添加仓库',
  show({ model }, { id, contractSignerName, contractSignerPhone }: Opened) {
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
  save({ model, user }, form: WarehouseForm, { id, merchantId }: Opened) {
    requireCode(user, id ? editWarehouse : addWarehouse);
    requireFields(form, { name: '仓库名称' });
    requireMobile(form.phone, '联系人电话');
    if (id) model.warehouses.change(id, form);
    else {
      const { id: owner, addr } = model.merchants.get(merchantId);
      model.warehouses.add({ ...form, merchantId: owner, addr });
    }
    return [['goBack']];
  },
};

const storeDetail: AdminPage = {
  title: '仓库详情',
  show({ model }, { id }: Opened) {
    const { name, contacts, phone, addr } = model.warehouses.get(id);
    return html`<section>
      <h2>${name}</h2>
      <p>${fullAddress(addr)}</p>
      <p>联系人：${contacts || '-'} ${phone}</p>
      ${askButton('编辑', ['push', { uri: `/store/add/?id=${id}`, title: '编辑仓库' }])}
    </section>`;
  },
};

/** What a merchant has to let, as far as the app sees into it. */
const supply: AdminPage = {
  title: '设备供给',
  show({ model }, { merchantId }: Opened) {
    const warehouses = where(model.warehouses.all, { merchantId });
    const add = { uri: `/store/add?fromDevice=1&merchantId=${merchantId}`, title: '添加仓库' };
    return html`<section>
      ${warehouses.length ? '' : html`<p>还没有仓库</p>`}
      ${warehouses.map(({ id, name }) => askButton(name, ['push', { uri: `/store/detail/${id}`, title: '仓库详情' }]))}
      ${askButton('添加仓库', ['push', add])}
    </section>`;
  },
};

/** Where merchants keep their machines. */
export const warehouses: Area = {
  title: '仓库',
  handlers: {},
  pages: {
    '/store/add': store,
    '/store/detail/:id': storeDetail,
    '/device/list-new': supply,
  },
};
