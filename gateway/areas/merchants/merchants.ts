import { Authority } from '@/stores/Authority';
import { area, type Call } from '../../Area';
import { paginate, search, where } from '../../lists';
import { refuseLockedChanges } from '../../locks';
import { fullAddress } from '../../model/addresses';
import { time } from '../../model/clock';
import { byLetter } from '../../model/letters';
import { refuse, requirePermission, requireFields } from '../../refuse';
import { worksIn } from '../people/salesRegions';
import { findUser, usersWithRole } from '../people/users';
import { type Merchant, merchantName } from './Merchant';
import { merchantLocks, readMerchantForm } from './merchantForm';
import { merchantRecord } from './merchantRecord';

function requireMerchantsBd(id: string): void {
  if (!usersWithRole('MERCHANTS_BD').some(holder => holder.id === id)) refuse('请选择招商BD');
}

const choiceRow =
  ({ model }: Call) =>
  (merchant: Merchant) => {
    const { id, property, signerId, merchantsBdId, addr } = merchant;
    const signer = model.signers.get(signerId);
    return {
      tenantId: id,
      tenantName: merchantName(model, merchant),
      property,
      contacts: signer.name,
      phone: signer.mobile,
      contractSignerName: signer.name,
      contractSignerPhone: signer.mobile,
      merchantsBdName: findUser({ id: merchantsBdId }).realName,
      provinceName: addr.provinceName,
      cityName: addr.cityName,
      address: addr.address,
      longAddress: fullAddress(addr),
    };
  };

export const merchantOf = (call: Call, id: string) => choiceRow(call)(call.model.merchants.get(id));

/** The people and companies who rent out machines. */
export const merchants = area({
  title: '商户',
  handlers: {
    'merchant.list': (call, { unionSearch, regionId, ...query }) => {
      requirePermission(call.user, Authority.menu.merchant);
      const { provinceCode, cityCode, districtCode, merchantsBdId } = query;
      const rows = call.model.merchants.all
        .filter(merchant => !regionId || worksIn(regionId, merchant.merchantsBdId))
        .map(merchant => merchantRecord(call, merchant));
      const found = where(rows, { provinceCode, cityCode, districtCode, merchantsBdId });
      return paginate(
        search(found, unionSearch, ['contractSignerName', 'contractSignerPhone', 'enterpriseName']),
        query,
      );
    },

    'merchant.details': (call, { id }) => {
      // Visits, orders and machine operators link here as well.
      const { merchant, visit, order, operator } = Authority.menu;
      requirePermission(call.user, merchant, visit, order, operator);
      return merchantRecord(call, call.model.merchants.get(id));
    },

    'merchant.add': ({ model, user }, form) => {
      requirePermission(user, Authority.merchant.add);
      requireMerchantsBd(form.merchantsBdId);
      return { id: model.merchants.add({ ...readMerchantForm(model, form), createTime: time() }).id };
    },

    'merchant.edit': (call, { id, ...form }) => {
      requirePermission(call.user, Authority.merchant.edit);
      const merchant = call.model.merchants.get(id);
      refuseLockedChanges(merchantLocks, merchantRecord(call, merchant), form);
      call.model.merchants.change(id, readMerchantForm(call.model, form, merchant));
    },

    'merchant.transfer': ({ model, user }, form) => {
      requirePermission(user, Authority.merchant.transfer);
      requireFields(form, { tenantIds: '商户', merchantsBdId: '接收BD' });
      const { tenantIds, merchantsBdId } = form;
      requireMerchantsBd(merchantsBdId);
      const reassigned = tenantIds.map(id => model.merchants.get(id));
      for (const { id } of reassigned) model.merchants.change(id, { merchantsBdId });
    },

    'merchant.selectGroupList': call =>
      byLetter(call.model.merchants.all.map(choiceRow(call)), row => row.tenantName),

    'common.getTenantList': (call, { tenantName, property, ...query }) => {
      const rows = where(call.model.merchants.all, { property }).map(choiceRow(call));
      return paginate(search(rows, tenantName, ['tenantName']), query);
    },
  },
});
