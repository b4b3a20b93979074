import { api } from '@/api/api';
import { PartyFormScreen } from '@/modules/component/party/form/PartyFormScreen';
import { isEnterprise, type PartyNature } from '@/modules/component/party/partyCodes';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import type { MerchantForm } from '../Merchant';
import { merchantBank, merchantPages } from './merchantPages';
import { merchantRequest } from './merchantRequest';
import { merchantValues } from './merchantValues';

declare module '@/services/screens' {
  interface Screens {
    NewMerchant: {
      /** The merchant to edit. */
      id?: string;
      property?: PartyNature;
      /** "list" if the form was opened from a row of the list. */
      from?: string;
      enterpriseId?: string;
    };
  }
}

export function NewMerchant() {
  const { id, property = 'ENTERPRISE', from, enterpriseId } = useParams<'NewMerchant'>();
  const enterprise = isEnterprise(property);
  const isEditing = id !== undefined;

  const follow = (saved: string) => {
    if (!isEditing) {
      recordAdded(api.merchant.list);
      return showSaved('MerchantDetails', { id: saved });
    }
    $toast('保存成功！');
    const open = from === 'list' ? $replace : $navigate;
    open('MerchantDetails', { id: saved });
  };

  return (
    <PartyFormScreen
      title={`${isEditing ? '编辑' : '新建'}${enterprise ? '企业员工' : '个人'}商户`}
      pages={merchantPages(!enterprise, isEditing)}
      bank={merchantBank}
      id={id}
      enterpriseId={enterpriseId}
      load={merchantId => api.merchant.details({ id: merchantId })}
      // The fields depend on `property`, which a record may lack.
      fill={merchant => merchantValues({ ...merchant, property })}
      request={values => merchantRequest(property, values)}
      save={async (merchant: MerchantForm & { id: string }) => {
        if (id === undefined) return (await api.merchant.add(merchant))?.id ?? '';
        await api.merchant.edit(merchant);
        return id;
      }}
      onSaved={follow}
    />
  );
}
