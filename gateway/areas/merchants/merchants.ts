import type { Area, Call } from '../../Area';
import { type PageQuery, page, search, where } from '../../lists';
import { fullAddress } from '../../model/addresses';
import { byLetter } from '../../model/letters';
import { type Merchant, merchantName } from './Merchant';
import { findUser } from '../people/users';

interface MerchantChoice extends PageQuery {
  tenantName?: string;
  property?: string;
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

/** Those who let machines. */
export const merchants: Area = {
  title: '商户',
  handlers: {
    'merchant.selectGroupList': call =>
      byLetter(call.model.merchants.all.map(choiceRow(call)), row => row.tenantName),

    'common.getTenantList': (call, { tenantName, property, ...query }: MerchantChoice) => {
      const rows = where(call.model.merchants.all, { property }).map(choiceRow(call));
      return page(search(rows, tenantName, ['tenantName']), query);
    },
  },
};
