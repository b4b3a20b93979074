import { api } from '@/api/api';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { showSaved } from '@/kit/screen/showSaved';
import { useParams } from '@/kit/screen/useParams';
import { warehouseValues, warehouseFields, warehouseRequest } from './warehouseForm';

declare module '@/services/screens' {
  interface Screens {
    NewWarehouse: {
      /** The warehouse to edit. */
      id?: string;
      /** The merchant whom the warehouse belongs to. */
      tenantId?: string;
    };
  }
}

export function NewWarehouse() {
  const { id, tenantId } = useParams<'NewWarehouse'>();
  return (
    <FormScreen
      title={id ? '编辑仓库' : '添加仓库'}
      id={id}
      load={id ? () => api.warehouse.warehouseDetails({ id }) : undefined}
      fill={warehouseValues}
      fields={warehouseFields}
      request={values => ({ tenantId, ...warehouseRequest(values) })}
      save={id ? api.warehouse.edit : api.warehouse.add}
      onSaved={saved => {
        $toast(id ? '编辑仓库成功！' : '新建仓库成功！');
        if (!id) recordAdded(api.warehouse.warehouseList);
        showSaved('WarehouseDetails', { id: id ?? saved });
      }}
    />
  );
}
