import { api } from '@/api/api';
import type { FormValues } from '@/form/fields';
import { findRow } from '@/kit/screen/findRow';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded, recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import type { DeviceItem } from './DeviceItem';
import { itemFields } from './itemFields';

declare module '@/services/screens' {
  interface Screens {
    NewDeviceDetail: {
      /** The model that the machine belongs to. */
      deviceId: string;
      /** The machine to edit. */
      dataSource?: DeviceItem;
      /** The merchant whose warehouses are offered. */
      tenantId?: string;
      addDetailsListener?: () => void;
    };
  }
}

const itemValues = ({ brand, brandId, storageId, storageName, ...item }: DeviceItem) => ({
  ...item,
  brand: { label: brand, value: brandId },
  storageId: { label: storageName, value: storageId },
});

const itemRequest = ({ brand, ...item }: FormValues) => {
  const { label, value } = brand as { label: string; value: string };
  return { ...item, brand: label, brandId: value };
};

/** Adds a machine to a model, or edits one. */
export function NewDeviceDetail() {
  const { deviceId = '', dataSource, tenantId, addDetailsListener } = useParams<'NewDeviceDetail'>();
  const id = dataSource?.id;
  return (
    <FormScreen
      title={id ? '编辑设备明细' : '添加设备明细'}
      id={id}
      load={
        id ? () => findRow(api.devices.deviceDetailList, { deviceId }, item => item.id === id) : undefined
      }
      fill={itemValues}
      fields={itemFields(tenantId)}
      request={values => ({ ...itemRequest(values), deviceId })}
      save={id ? api.devices.deviceDetailSave : api.devices.deviceDetailAdd}
      onSaved={() => {
        $toast(`${id ? '编辑' : '新增'}成功`);
        if (!id) recordAdded(api.devices.deviceDetailList);
        // The model's stock may have changed as well.
        recordChanged(deviceId);
        $goBack();
        addDetailsListener?.();
      }}
    />
  );
}
