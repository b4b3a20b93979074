import { useRef } from 'react';
import { api } from '@/api/api';
import { messageOf } from '@/api/messageOf';
import type { FormHandle } from '@/form/HeldValues';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { recordAdded } from '@/modules/component/screen/recordChanges';
import { useParams } from '@/modules/component/screen/useParams';
import { showSaved } from '@/modules/component/screen/showSaved';
import type { DeviceModel } from './DeviceModel';
import { modelFields, type ModelValues } from './modelFields';
import { filledModel, modelRequest } from './modelRequest';

declare module '@/services/screens' {
  interface Screens {
    NewDeviceModel: {
      /** The model to edit. */
      id?: string;
      /** The merchant who lets it. */
      tenantId?: string;
      tenantName?: string;
    };
  }
}

interface CategoryParam {
  id: string;
  name: string;
  unit?: string;
  unitId?: string;
}

/** Asks for what there is to say of machines of that category. */
async function showParams(categoryId: string, form: FormHandle): Promise<void> {
  const fillIn = form.expectData();
  try {
    const params = await api.devices.deviceModel<CategoryParam[]>({ categoryId });
    fillIn({
      paramsDue: false,
      params: params.map(({ id, name, unit, unitId }) => ({ paramId: id, paramName: name, unit, unitId })),
    });
  } catch (failure) {
    // Without them the category would not be all told: it is chosen again.
    fillIn({ categorys: null, paramsDue: false });
    $toast(messageOf(failure));
  }
}

/** A kind of machine that a merchant lets. */
export function NewDeviceModel() {
  const { id, tenantId, tenantName } = useParams<'NewDeviceModel'>();
  const form = useRef<FormHandle>(null!);
  return (
    <FormScreen
      title={id ? '编辑设备型号' : '添加设备型号'}
      form={form}
      id={id}
      load={id ? () => api.devices.details<DeviceModel>({ deviceId: id }) : undefined}
      fill={filledModel}
      fields={modelFields}
      onChangeListener={{
        categorys: (chosen: { value: string[] } | null) => {
          const categoryId = chosen?.value.at(-1);
          if (categoryId) void showParams(categoryId, form.current);
        },
      }}
      request={values => ({ tenantId, tenantName, ...modelRequest(values) })}
      canSave={({ paramsDue }: ModelValues) => !paramsDue}
      save={api.devices.addDevice<string>}
      onSaved={saved => {
        $toast(id ? '保存成功！' : '添加成功！');
        if (!id) recordAdded(api.devices.list);
        showSaved('DeviceDetails', { id: id ?? saved, tenantId });
      }}
    />
  );
}
