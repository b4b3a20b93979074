import { pick } from 'es-toolkit';
import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { divisionText } from '@/services/formats';
import type { ListedMerchant } from '@/modules/component/party/ListedMerchant';
import type { PartyNature } from '@/modules/component/party/partyCodes';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { DICT_TYPE, type DictKey } from '@/stores/dictStore';
import { showNewCustomer } from './showNewCustomer';
import { useDictListData } from './useDictListData';

declare module '@/services/screens' {
  interface Screens {
    NewCustomerAssociatedMerchants: {
      /** The merchant to preselect. */
      id?: string;
      /** Limits the list of merchants to enterprises or to persons. */
      property?: PartyNature;
    };
  }
}

const valuesOf = (merchant: Partial<ListedMerchant> | null) => ({
  merchantsBdName: merchant?.merchantsBdName,
  city: divisionText(pick(merchant ?? {}, ['provinceName', 'cityName'])),
  address: merchant?.longAddress,
});

/** Returns an empty merchant if the search fails, as the user can still choose one. */
async function findMerchant(id?: string, property?: PartyNature): Promise<Partial<ListedMerchant>> {
  const query = { property, page: 1, size: 1000 };
  const found = await api.common.getTenantList(query).catch(() => undefined);
  return found?.records?.find(({ tenantId }) => tenantId === id) ?? {};
}

/** Registers a merchant as a customer, for merchants who also rent machines. */
export function NewCustomerAssociatedMerchants() {
  const { id, property } = useParams<'NewCustomerAssociatedMerchants'>();
  const { getData } = useDictListData();
  const listed = (title: string, name: DictKey, placeholder?: string) =>
    ({
      title,
      valueType: 'picker',
      itemKey: 'name',
      itemValue: 'code',
      load: () => getData(DICT_TYPE[name]),
      placeholder,
    }) as const;

  const fields = {
    merchant: {
      section: '已有客户信息',
      title: '选择商户',
      placeholder: '请选择商户',
      valueType: 'record',
      required: true,
      from: { ...SELECT_TYPE.tenantlist, param: { property } },
      sets: valuesOf,
    },
    merchantsBdName: { title: '商户BD', editable: false },
    city: { title: '城市', editable: false },
    address: { title: '详细地址/通讯地址', editable: false },
    sales: {
      ...listed('跟进销售', 'sales'),
      section: '补充客户信息',
      required: true,
      returnType: 'object' as const,
      itemKey: 'realName',
      itemValue: 'id',
    },
    contacts: { title: '客户联系人' },
    phone: { title: '联系人电话', placeholder: '客户联系人电话', footer: '座机请写区号+号码' },
    enterpriseType: listed('企业类型', 'enterpriseType', '选择企业类型与规模'),
    constructionDomain: listed('主要建筑领域', 'buildField', '选择客户主要建筑领域'),
    businessCoverage: listed('业务覆盖范围', 'businessCoverage'),
  } satisfies Fields;

  return (
    <FormScreen
      title="关联商户新建客户"
      formTitleMark
      fields={fields}
      load={() => findMerchant(id, property)}
      fill={merchant => ({
        merchant: merchant.tenantId && { value: merchant.tenantId, label: merchant.tenantName },
        ...valuesOf(merchant),
      })}
      request={({ merchant, sales, ...values }) => ({
        tenantId: merchant,
        salesBdId: sales?.id,
        salesBdName: sales?.realName,
        ...pick(values, ['contacts', 'phone', 'enterpriseType', 'constructionDomain', 'businessCoverage']),
      })}
      save={api.customer.addAssociateCustomer}
      saveTitle="提交"
      onSaved={(customerId, { salesBdId }) => {
        recordAdded(api.customer.listNew);
        $toast('新建客户成功！');
        return showNewCustomer(customerId, salesBdId);
      }}
    />
  );
}
