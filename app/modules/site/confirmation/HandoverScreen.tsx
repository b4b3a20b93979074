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

/** What the user has entered: `common` for all devices together, `devices` for each of them. */
export interface Launch {
  common: FormValues;
  feeItemList: DeviceFeeEntry[];
  devices: (FormValues & { serviceDeviceId: string })[];
}

interface HandoverScreenProps {
  direction: Direction;
  applyId: string;
  /** Loads the devices, grouped by model. */
  load: () => Promise<DeviceGroup[]>;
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
  save: (launch: Launch) => Promise<unknown>;
}

interface MarkedDevice extends SiteDevice {
  mark?: string | false;
}

/** The heading of the devices of one model. */
const KindHead = ({ value: group }: WidgetProps<DeviceGroup>) =>
  group && (
    <View accessible accessibilityRole="header" style={styles.kind}>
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

const Count = ({ value }: WidgetProps<{ title: string; count: number }>) =>
  value && <DeviceCount {...value} />;

const headOf = (index: number) => `kind${index}`;
const keyOf = (index: number) => `model${index}`;

/** Takes notes of devices at their handover, and sends them to the customer for confirmation. */
export function HandoverScreen({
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
}: HandoverScreenProps) {
  const { word } = DIRECTIONS[direction];
  const rowFields = ({ device }: FormValues): Fields => ({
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
        list: { valueType: 'custom', content: Count },
        ...Object.fromEntries(
          groups.flatMap((_group, index): [string, Fields[string]][] => [
            [headOf(index), { valueType: 'custom', content: KindHead }],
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
            // Only says that the device has fees. The fees themselves are in `feeItemList`.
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
