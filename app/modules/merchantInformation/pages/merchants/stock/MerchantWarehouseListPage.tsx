import { api } from '@/api/api';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { useParams } from '@/kit/screen/useParams';
import { formatCity } from '@/services/formats';
import { Authority } from '@/stores/Authority';
import { editOrDelete } from './editOrDelete';

declare module '@/services/screens' {
  interface Screens {
    MerchantWarehouseListPage: {
      /** The merchant's id. */
      id: string;
    };
  }
}

const { editWarehouse, delWarehouse } = Authority.merchant;

/** A merchant's warehouses with their contact persons. */
export function MerchantWarehouseListPage() {
  const { id: tenantId } = useParams<'MerchantWarehouseListPage'>();
  return (
    <ListScreen
      title="仓库"
      focusRefresh
      load={api.warehouse.warehouseList}
      query={{ tenantId }}
      card={warehouse => (
        <InfoCard
          onPress={() => $navigate('WarehouseDetails', { id: warehouse.id })}
          header={{
            image: 'warehouse',
            title: warehouse.name,
            titleNumberOfLines: 2,
            subTitle: formatCity(warehouse),
          }}
          content={[
            { name: '联系人', value: warehouse.contacts },
            { name: '联系人电话', value: warehouse.phone, type: 'phone' },
          ]}
          footer={editOrDelete(warehouse.id, {
            editCode: editWarehouse,
            edit: () => $navigate('NewWarehouse', { id: warehouse.id, tenantId }),
            deleteCode: delWarehouse,
            remove: () => api.warehouse.delete({ id: warehouse.id }),
          })}
        />
      )}
    />
  );
}
