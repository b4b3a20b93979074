import { partition, pick } from 'es-toolkit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRefusal } from '@/api/ApiError';
import type { FormValues, WidgetProps } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import type { FormHandle } from '@/form/FormStore';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import { InfoCardContent } from '@/kit/InfoCard/InfoCardContent';
import { identityRows } from '@/modules/component/order/fulfillment';
import { ServiceDeviceHead } from '@/modules/component/order/ServiceDeviceHead';
import { ask } from '@/kit/screen/ask';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { type Direction, DIRECTIONS } from '../direction';
import type { DeviceFeeEntry } from '../records/DeviceFeeEntry';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';
import { FEE_FIELDS } from './DeviceFees';
import { DeviceCount } from './DevicesHandedOver';

/** What the user has entered: `common` for all devices together, `devices` for each of them. */
export interface HandoverRequest {
  common: FormValues;
  feeItemList: DeviceFeeEntry[];
  devices: (FormValues & { serviceDeviceId: string })[];
}

interface HandoverScreenProps {
  direction: Direction;
  applyId: string;
  /** Loads the devices, grouped by model. */
  load: () => Promise<DeviceGroup[]>;
  /** Loads those devices of the application for which a confirmation can be requested now. */
  loadReady: () => Promise<SiteDevice[]>;
  /** The number of chosen devices. By default, that of the loaded ones. */
  count?: number;
  /** The fields that are filled in once for all devices. */
  fields: Fields;
  /** The initial values of these fields. */
  start: (devices: SiteDevice[]) => FormValues;
  /** Returns the fields of each device. They should include `fees`, which is empty if the device can't have any. */
  fieldsOf: (device: SiteDevice, fees: Fields) => Fields;
  /** A red label beside a device, such as 到场超时. */
  mark?: (device: SiteDevice) => string | false;
  /** Throws an error with the reason if the confirmation can't be requested now. */
  check?: () => void;
  save: (request: HandoverRequest) => Promise<unknown>;
}

interface MarkedDevice extends SiteDevice {
  mark?: string | false;
}

/** The notes of one device, or the heading of the devices of one model. */
interface HandoverRow extends FormValues {
  group?: DeviceGroup;
  device?: MarkedDevice;
  fees?: DeviceFeeEntry[];
}

/** What the form contains besides the fields for all devices. */
interface Filled {
  list: { title: string; count: number };
  rows: HandoverRow[];
}

/** The heading of the devices of one model. */
const GroupHead = ({ value: group }: WidgetProps<DeviceGroup>) =>
  group && (
    <View accessible accessibilityRole="header" style={styles.group}>
      <ModelHead model={group} />
    </View>
  );

/** The heading of the fields of one device. */
const DeviceHead = ({ value: device }: WidgetProps<MarkedDevice>) =>
  device && (
    <View style={styles.device}>
      <ServiceDeviceHead
        number={device.serialNumber}
        isDedicated={!!device.qrCode}
        status={{ title: device.mark || undefined, color: 'red', hollow: true }}
      />
      <InfoCardContent horizontalLayout data={identityRows(device)} />
    </View>
  );

const Count = ({ value }: WidgetProps<Filled['list']>) => value && <DeviceCount {...value} />;

const REMOVED = '以下设备状态已变化，已从本次提交中移除：';

/** Takes notes of devices at their handover, and sends them to the customer for confirmation. */
export function HandoverScreen({
  direction,
  applyId,
  load,
  loadReady,
  count,
  fields,
  start,
  fieldsOf,
  mark,
  check,
  save,
}: HandoverScreenProps) {
  const { word } = DIRECTIONS[direction];
  const form = useRef<FormHandle>(null);
  const deviceFields = ({ device }: HandoverRow): Fields => ({
    device: { valueType: 'custom', content: DeviceHead },
    ...fieldsOf(
      device as SiteDevice,
      when((device as SiteDevice).canServiceFee, { fees: FEE_FIELDS[direction] }),
    ),
    uploadFileModels: {
      title: direction === 'enter' ? '上传图片' : '退场验收图片',
      valueType: 'image',
      maxSize: 10,
      multiple: true,
      placeholder: '',
    },
  });

  /**
   * The server refuses all devices if a colleague has changed one of them. Removes such devices from the form, so that
   * the others can be submitted with their notes. Returns the reason to show.
   */
  const removeChanged = async (refusal: Error): Promise<Error> => {
    const ids = (await loadReady()).map(({ serviceDeviceId }) => serviceDeviceId);
    if (!form.current) return refusal;
    const { list, rows } = form.current.getData() as Filled;
    const [kept, removed] = partition(rows, ({ group, device }) =>
      (group?.devices ?? [device!]).some(({ serviceDeviceId }) => ids.includes(serviceDeviceId)),
    );
    const names = removed.flatMap(({ device }) => (device ? device.serialNumber || '-' : []));
    if (!names.length || !kept.some(({ device }) => device)) return refusal;
    form.current.setData({ list: { ...list, count: list.count - names.length }, rows: kept });
    return new Error(REMOVED + names.join('、'));
  };

  return (
    <FormScreen<Fields, { groups: DeviceGroup[] }, unknown, HandoverRequest>
      form={form}
      title={`发起${word}确认`}
      load={async () => ({ groups: await load() })}
      fill={({ groups }) => {
        const devices = groups.flatMap(group => group.devices);
        return {
          ...start(devices),
          list: { title: `${word}设备清单`, count: count ?? devices.length },
          rows: groups.flatMap((group): HandoverRow[] => [
            { group },
            ...group.devices.map(device => ({ device: { ...device, mark: mark?.(device) } })),
          ]),
        };
      }}
      fields={{
        ...fields,
        list: { valueType: 'custom', content: Count },
        rows: {
          valueType: 'rows',
          fields: (row: HandoverRow) =>
            row.group ? { group: { valueType: 'custom', content: GroupHead } } : deviceFields(row),
        },
      }}
      request={values => {
        const { rows } = values as Filled;
        return {
          common: pick(values, Object.keys(fields)),
          feeItemList: rows.flatMap(({ fees = [] }) => fees.slice(0, 1)),
          devices: rows.flatMap(({ device, fees, ...row }) => {
            if (!device) return [];
            // The empty fee only says that the device has fees. The fees themselves are in `feeItemList`.
            return { ...row, ...(fees && { serviceFee: '' }), serviceDeviceId: device.serviceDeviceId };
          }),
        };
      }}
      check={async form => {
        check?.();
        await form.validateFields();
      }}
      save={request =>
        save(request).catch(async (failure: unknown) => {
          throw isRefusal(failure) ? await removeChanged(failure).catch(() => failure) : failure;
        })
      }
      saveTitle="提交"
      onSaved={() => {
        $toast('已提交！');
        recordChanged(applyId);
        $goBack();
      }}
      onFailed={text =>
        // A toast would disappear before users have read which devices are missing.
        text.startsWith(REMOVED)
          ? ask({ title: '提交失败', text, tips: '其余内容已保留，请核对后再次提交。', cancel: '' })
          : $toast(text)
      }
    />
  );
}

const styles = StyleSheet.create({
  group: { padding: px2dp(12) },
  device: { padding: px2dp(12), gap: px2dp(6), backgroundColor: color.white },
});
