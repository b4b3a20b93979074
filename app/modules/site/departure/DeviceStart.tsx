import { api } from '@/api/api';
import type { OwnWidgetProps } from '@/form/fields';
import { EmptyView } from '@/modules/component/display/EmptyView';
import { ask } from '@/modules/component/screen/ask';
import { FormScreen } from '@/modules/component/screen/FormScreen';
import { recordChanged } from '@/modules/component/screen/recordChanges';
import { useParams } from '@/modules/component/screen/useParams';
import type { LoadedDevice, NoticeLine } from '../records/NoticeLine';
import type { Carrier } from '../records/Vehicle';
import { addToLine } from './addToLine';
import { byLines, lineState } from './loading';
import { LoadingLine } from './LoadingLine';
import { vehicleFields, vehicleRequest } from './vehicleForm';

declare module '@/services/screens' {
  interface Screens {
    DeviceStart: { tenantId: string; enterNoticeId: string; logisticsMethod?: Carrier };
  }
}

/** The machines on the vehicle, by what the notice asks for. */
function Load({ value, form, onChange }: OwnWidgetProps<LoadedDevice[]>) {
  const { tenantId = '', enterNoticeId = '' } = useParams<'DeviceStart'>();
  const lines = (form.submitted.lines ?? []) as NoticeLine[];
  const loaded = value ?? [];
  const numbersBut = (device?: LoadedDevice) =>
    loaded.filter(other => other !== device).map(({ serialNumber }) => serialNumber);

  const remove = async (device: LoadedDevice) => {
    if (!(await ask({ title: '是否删除该设备', confirm: '删除', cancel: '先不了' }))) return;
    onChange?.(loaded.filter(other => other !== device));
  };
  if (!lines.length) return <EmptyView tip="暂无数据" />;
  return lines.map(line => {
    const { devices, remaining, place } = lineState(line, loaded);
    const card = { device: line, tenantId, enterNoticeId };
    return (
      <LoadingLine
        key={line.enterNoticeDeviceId}
        line={line}
        remaining={remaining}
        devices={devices}
        buttons={device => [
          { name: '删除', onPress: () => void remove(device) },
          {
            name: '编辑',
            onPress: () =>
              $navigate('AddDeviceCard', {
                ...card,
                serviceDeviceId: device.serviceDeviceId,
                data: device,
                scaQrcodeDate: device.scaQrcodeDate,
                boundData: device.boundData,
                deviceInfoNo: numbersBut(device),
                callbackDevice: changed =>
                  onChange?.(loaded.map(other => (other === device ? changed : other))),
              }),
          },
        ]}
        onAdd={() => {
          if (remaining <= 0) return $toast('不需要在添加设备！');
          void addToLine({
            ...card,
            serviceDeviceId: place,
            deviceInfoNo: numbersBut(),
            callbackDevice: device => onChange?.([device, ...loaded]),
          });
        }}
      />
    );
  });
}

/** Machines of a notice leave for the site on a vehicle. */
export function DeviceStart() {
  const { enterNoticeId = '', logisticsMethod: carrier } = useParams<'DeviceStart'>();
  const owner = { fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE' } as const;
  return (
    <FormScreen
      title="设备发车"
      load={async () => ({ lines: await api.enterNotice.getPreInfo({ enterNoticeId }) })}
      fields={(values: { logisticsMethod?: Carrier }) => ({
        ...vehicleFields(values, owner, carrier),
        serviceDevices: { section: '添加装车设备明细', valueType: 'own', content: Load },
      })}
      canSave={({ serviceDevices }) => serviceDevices?.length}
      request={({ serviceDevices = [], ...values }) => ({
        ...vehicleRequest(values),
        ...owner,
        enterNoticeId,
        serviceDevices: byLines((values as { lines?: NoticeLine[] }).lines ?? [], serviceDevices),
      })}
      save={api.enterNotice.enterDeviceConfirm}
      saveTitle="确认发车"
      onSaved={() => {
        $toast('已确认发车！');
        recordChanged(enterNoticeId);
        $goBack();
      }}
    />
  );
}
