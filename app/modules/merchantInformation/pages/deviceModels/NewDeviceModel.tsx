import { api } from '@/api/api';
import type { Fields } from '@/form/fieldTypes';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordAdded } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import { showSaved } from '@/kit/screen/showSaved';
import type { DeviceModel, DeviceModelForm } from './DeviceModel';
import { modelFields } from './modelFields';
import { modelValues, modelRequest } from './modelRequest';

declare module '@/services/screens' {
  interface Screens {
    NewDeviceModel: {
      /** The model to edit. */
      id?: string;
      /** The merchant who rents it out. */
      tenantId?: string;
      tenantName?: string;
    };
  }
}

/** Adds or edits a device model of a merchant. */
export function NewDeviceModel() {
  const { id, tenantId, tenantName } = useParams<'NewDeviceModel'>();
  return (
    <FormScreen<Fields, Omit<DeviceModel, 'id'>, string, DeviceModelForm>
      title={id ? '编辑设备型号' : '添加设备型号'}
      id={id}
      load={id ? () => api.devices.details({ deviceId: id }) : undefined}
      fill={modelValues}
      fields={modelFields}
      request={values => ({ tenantId, tenantName, ...modelRequest(values) })}
      save={api.devices.addDevice}
      onSaved={saved => {
        $toast(id ? '保存成功！' : '添加成功！');
        if (!id) recordAdded(api.devices.list);
        showSaved('DeviceDetails', { id: id ?? saved, tenantId });
      }}
    />
  );
}
