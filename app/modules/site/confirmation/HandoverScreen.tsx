import { pick } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import type { FormValues, WidgetProps } from '@/form/fields';
import { type Fields, when } from '@/form/fieldTypes';
import { ModelHead } from '@/modules/component/deviceGroups/ModelHead';
import { InfoCardContent } from '@/kit/InfoCard/InfoCardContent';
import { identityRows } from '@/modules/component/order/fulfillment';
import { ServiceDeviceHead } from '@/modules/component/order/ServiceDeviceHead';
import { FormScreen } from '@/kit/screen/FormScreen';
import { recordChanged } from '@/kit/screen/recordChanges';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { type Direction, DIRECTIONS } from '../direction';
import type { DeviceFeeEntry } from '../records/DeviceFeeEntry';
import type { DeviceGroup, SiteDevice } from '../records/SiteDevice';
import { FEE_FIELDS } from './DeviceFees';
import { DeviceCount } from './DevicesHandedOver';

/** What was entered, by whom it concerns: all devices, or one. */
export interface Launch {
  common: FormValues;
  feeItemList: DeviceFeeEntry[];
  devices: (FormValues & { serviceDeviceId: string })[];
}

interface LaunchScreenProps {
  direction: Direction;
  applyId: string;
  /** The devices, by their model. */
  load: () => Promise<DeviceGroup[]>;
  /** How many were chosen; as many as are loaded unless told otherwise. */
  count?: number;
  /** Entered once for all of them. */
  fields: Fields;
  /** What those begin with. */
  start: (devices: SiteDevice[]) => FormValues;
  /** Entered for each device; its fees, where it may have any, stand among them. */
  fieldsOf: (device: SiteDevice, fees: Fields) => Fields;
  /** What stands out about a device. */
  mark?: (device: SiteDevice) => string | false;
  /** Rejects what may not be launched now. */
  check?: () => void;
  save: (launch: Launch) => Promise<unknown>;
}

interface MarkedDevice extends SiteDevice {
  mark?: string | false;
}

/** Heads the devices of one kind. */
const KindHead = ({ value: group }: WidgetProps<DeviceGroup>) =>
  group && (
    <View accessible accessibilityRole="header" style={styles.kind}>
      <ModelHead model={group} />
    </View>
  );

/** Heads the small form of a device. */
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

const Count = ({ value }: WidgetProps<{ title: string; count: number }>) =>
  value && <DeviceCount {...value} />;

const headOf = (index: number) => `kind${index}`;
const keyOf = (index: number) => `model${index}`;

/** Devices are handed over: what is noted of them goes to the customer, who is asked to confirm it. */
export function LaunchScreen({
  direction,
  applyId,
  load,
  count,
  fields,
  start,
  fieldsOf,
  mark,
  check,
  save,
}: LaunchScreenProps) {
  const { word } = DIRECTIONS[direction];
  const rowFields = ({ device }: FormValues): Fields => ({
    device: { valueType: 'own', content: DeviceHead },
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

  return (
    <FormScreen<Fields, { groups: DeviceGroup[] }, unknown, Launch>
      title={`发起${word}确认`}
      load={async () => ({ groups: await load() })}
      fill={({ groups }) => {
        const devices = groups.flatMap(group => group.devices);
        return {
          ...start(devices),
          list: { title: `${word}设备清单`, count: count ?? devices.length },
          ...Object.fromEntries(
            groups.flatMap((group, index): [string, unknown][] => [
              [headOf(index), group],
              [keyOf(index), group.devices.map(device => ({ device: { ...device, mark: mark?.(device) } }))],
            ]),
          ),
        };
      }}
      fields={(_values, { groups = [] }) => ({
        ...fields,
        list: { valueType: 'own', content: Count },
        ...Object.fromEntries(
          groups.flatMap((_group, index): [string, Fields[string]][] => [
            [headOf(index), { valueType: 'own', content: KindHead }],
            [keyOf(index), { valueType: 'rows', fields: rowFields }],
          ]),
        ),
      })}
      request={values => {
        const rows = Object.keys(values)
          .filter(key => /^model\d+$/.test(key))
          .flatMap(key => values[key] as (FormValues & { device: SiteDevice; fees?: DeviceFeeEntry[] })[]);
        return {
          common: pick(values, Object.keys(fields)),
          feeItemList: rows.flatMap(({ fees = [] }) => fees.slice(0, 1)),
          devices: rows.map(({ device, fees, ...row }) => ({
            ...row,
            // Says that there are some; they go along by themselves.
            ...(fees && { serviceFee: '' }),
            serviceDeviceId: device.serviceDeviceId,
          })),
        };
      }}
      check={async form => {
        check?.();
        await form.validateFields();
      }}
      save={save}
      saveTitle="提交"
      onSaved={() => {
        $toast('已提交！');
        recordChanged(applyId);
        $goBack();
      }}
    />
  );
}

const styles = StyleSheet.create({
  kind: {
    marginBottom: px2dp(8),
    padding: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  device: { padding: px2dp(12), gap: px2dp(6), backgroundColor: color.white },
});
