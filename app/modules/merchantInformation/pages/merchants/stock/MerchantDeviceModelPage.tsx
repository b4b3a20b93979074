import { useState } from 'react';
import { api } from '@/api/api';
import { deleteDeviceModel } from '@/modules/component/device/deleteDeviceModel';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { QueryFilter } from '@/kit/filters/QueryFilter';
import { ListScreen } from '@/kit/screen/ListScreen';
import { Authority } from '@/stores/Authority';
import { merchantStore } from '@/stores/merchantStore';
import { editOrDelete } from './editOrDelete';

declare module '@/services/screens' {
  interface Screens {
    MerchantDeviceModelPage: undefined;
  }
}

const { editDeviceModel, delDeviceModel } = Authority.merchant;

const categoryFilter = (tenantId?: string): QueryFilter => ({
  key: 'categoryId',
  name: '设备品类',
  filterType: 'fold',
  childrenKey: 'subNode',
  load: () => api.devices.deviceTreeByTenantId({ tenantId }),
  query: (category?: { id?: string }) => ({ categoryId: category?.id || undefined }),
});

/** The models of the merchant whose details are open. `useState` keeps them if a notification opens another one. */
export function MerchantDeviceModelPage() {
  const [{ id: tenantId, name }] = useState(() => merchantStore.merchantDetails);
  const [filters] = useState(() => [categoryFilter(tenantId)]);
  return (
    <ListScreen
      title="设备型号"
      focusRefresh
      load={api.devices.list}
      query={{ tenantId }}
      filters={filters}
      totalTitle="个设备型号"
      showsZeroTotal
      card={device => (
        <InfoCard
          onPress={() => $navigate('DeviceDetails', { id: device.id, tenantId })}
          header={{ title: device.deviceCategory, label: device.params, labelColor: 'brown', hollow: true }}
          content={[
            { name: '总台量', value: device.totalCount },
            { name: '闲置待租台量', value: device.count },
          ]}
          footer={editOrDelete(device.id, {
            editCode: editDeviceModel,
            edit: () =>
              $navigate('NewDeviceModel', { id: device.id, tenantId, tenantName: name ?? device.tenantName }),
            deleteCode: delDeviceModel,
            remove: () => deleteDeviceModel(device.id),
          })}
        />
      )}
    />
  );
}
