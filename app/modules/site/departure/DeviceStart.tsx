import { observer } from 'mobx-react-lite';
import { api } from '@/api/api';
import type { CustomWidgetProps } from '@/form/fields';
import { when } from '@/form/fieldTypes';
import { EmptyView } from '@/kit/display/EmptyView';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { useParams } from '@/kit/screen/useParams';
import type { LoadedDevice, EnterNoticeDevice } from '../records/EnterNoticeDevice';
import type { Carrier } from '../records/LogisticsVehicle';
import { addMachine } from './addMachine';
import { sortByLine, lineState } from './departureLines';
import { DepartureLine } from './DepartureLine';
import { inTwoHours, vehicleFields, vehicleRequest } from './vehicleForm';

declare module '@/services/screens' {
  interface Screens {
    DeviceStart: { tenantId: string; enterNoticeId: string; logisticsMethod?: Carrier };
  }
}

interface LineProps {
  line: EnterNoticeDevice;
  /** The devices loaded for all lines, the latest first. */
  loaded: readonly LoadedDevice[];
  onChange?: (loaded: LoadedDevice[]) => void;
}

function Line({ line, loaded, onChange }: LineProps) {
  const { tenantId = '', enterNoticeId = '' } = useParams<'DeviceStart'>();
  const { devices, remaining, place } = lineState(line, loaded);
  const cardFor = (device?: LoadedDevice) => ({
    device: line,
    tenantId,
    enterNoticeId,
    deviceInfoNo: loaded.filter(other => other !== device).map(({ serialNumber }) => serialNumber),
  });

  const add = () =>
    addMachine({
      ...cardFor(),
      serviceDeviceId: place,
      callbackDevice: device => onChange?.([device, ...loaded]),
    });
  const edit = (device: LoadedDevice) =>
    $navigate('AddDeviceCard', {
      ...cardFor(device),
      serviceDeviceId: device.serviceDeviceId,
      data: device,
      scaQrcodeDate: device.scaQrcodeDate,
      boundData: device.boundData,
      callbackDevice: changed => onChange?.(loaded.map(other => (other === device ? changed : other))),
    });
  const remove = async (device: LoadedDevice) => {
    if (!(await ask({ title: '是否删除该设备', confirm: '删除', cancel: '先不了' }))) return;
    onChange?.(loaded.filter(other => other !== device));
  };

  return (
    <DepartureLine
      line={line}
      remaining={remaining}
      devices={devices}
      buttons={device => [
        { name: '删除', onPress: () => void remove(device) },
        { name: '编辑', onPress: () => edit(device) },
      ]}
      onAdd={() => (remaining > 0 ? void add() : $toast('不需要在添加设备！'))}
    />
  );
}

/** The devices on the vehicle, grouped by the lines of the notice. */
const LoadedDevices = observer(function LoadedDevices({
  value,
  form,
  onChange,
}: CustomWidgetProps<LoadedDevice[]>) {
  const lines = (form.submitted.lines ?? []) as EnterNoticeDevice[];
  return (
    <>
      <SectionTitle title="添加装车设备明细" />
      {lines.length === 0 && <EmptyView tip="暂无数据" />}
      {lines.map(line => (
        <Line key={line.enterNoticeDeviceId} line={line} loaded={value ?? []} onChange={onChange} />
      ))}
    </>
  );
});

/** Reports that machines of a notice have left for the site on a vehicle. */
export function DeviceStart() {
  const { enterNoticeId = '', logisticsMethod: carrier } = useParams<'DeviceStart'>();
  const noticeKey = { fulfillId: enterNoticeId, fulfillType: 'ENTER_NOTICE' } as const;
  return (
    <FormScreen
      title="设备发车"
      load={async () => ({ lines: await api.enterNotice.getPreInfo({ enterNoticeId }) })}
      fields={(values: { logisticsMethod?: Carrier }, { lines = [] }) => ({
        ...when(lines.length > 0, vehicleFields(values, noticeKey, carrier, inTwoHours)),
        serviceDevices: { valueType: 'custom', content: LoadedDevices },
      })}
      canSave={({ serviceDevices }) => serviceDevices?.length}
      request={({ serviceDevices = [], ...values }) => ({
        ...vehicleRequest(values),
        ...noticeKey,
        enterNoticeId,
        serviceDevices: sortByLine((values as { lines?: EnterNoticeDevice[] }).lines ?? [], serviceDevices),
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
