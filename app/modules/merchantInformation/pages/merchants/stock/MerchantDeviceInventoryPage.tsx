import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { api } from '@/api/api';
import type { QueryFilter } from '@/kit/filters/QueryFilter';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ListScreen } from '@/kit/screen/ListScreen';
import { pagePath } from '@/services/webPages/pageAddress';
import { Authority } from '@/stores/Authority';
import { merchantStore } from '@/stores/merchantStore';
import { type DeviceInventory, inventoryRows, inventoryTags } from './inventory';
import { DeviceInventoryPopup } from './DeviceInventoryPopup';

declare module '@/services/screens' {
  interface Screens {
    MerchantDeviceInventoryPage: undefined;
  }
}

const filtersOf = (merchantId: string): QueryFilter[] => [
  {
    key: 'brandId',
    name: '品牌',
    itemKey: 'brandName',
    itemValue: 'brandId',
    load: () => api.merchantCenter.device.merchantBrands({ merchantId }),
    query: (brand?: { brandId?: string }) => ({ brandId: brand?.brandId }),
  },
  {
    key: 'categoryId',
    name: '设备品类',
    itemKey: 'categoryName',
    itemValue: 'categoryId',
    load: () => api.merchantCenter.device.merchantCategories({ merchantId }),
    query: (category?: { categoryId?: string }) => ({ categoryId: category?.categoryId }),
  },
];

const openDevice = ({ deviceBaseId, deviceName }: DeviceInventory, merchantId: string) =>
  $push('MobileWebView', {
    uri: pagePath`/device/detail?deviceBaseId=${deviceBaseId}&merchantId=${merchantId}`,
    title: deviceName,
    actions: [{ key: 'DELETE_DEVICE_INVENTORY', label: '删除' }],
  });

/** The stock of the merchant whose details are open. `useState` keeps it if a notification opens another merchant. */
export function MerchantDeviceInventoryPage() {
  const [{ id: merchantId = '' }] = useState(() => merchantStore.merchantDetails);
  const [filters] = useState(() => filtersOf(merchantId));
  const [edited, setEdited] = useState<DeviceInventory>();
  // The user may add a warehouse on another screen. The sheet is remounted on focus, and loads it then.
  const isFocused = useIsFocused();
  return (
    <>
      <ListScreen
        title="设备库存"
        focusRefresh
        load={api.merchantCenter.device.deviceInventories}
        query={{ merchantId }}
        filters={filters}
        idKey="deviceBaseId"
        totalTitle="款"
        showsZeroTotal
        card={device => (
          <InfoCard
            horizontalLayout
            onPress={() => openDevice(device, merchantId)}
            header={{
              image: device.image?.url ? { uri: device.image.url } : 'device_default_icon',
              title: device.deviceName || '-',
              label: inventoryTags(device),
            }}
            content={inventoryRows(device)}
            footer={[
              {
                title: '修改库存',
                code: Authority.merchantCenter.device.edit,
                onPress: () => setEdited(device),
              },
            ]}
          />
        )}
      />
      {edited && isFocused && (
        <DeviceInventoryPopup device={edited} merchantId={merchantId} onClose={() => setEdited(undefined)} />
      )}
    </>
  );
}
