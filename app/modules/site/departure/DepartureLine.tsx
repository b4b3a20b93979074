import { StyleSheet, View } from 'react-native';
import { TagRow } from '@/kit/display/TagRow';
import { identityRows } from '@/modules/component/order/fulfillment';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { operatorLine } from '../devices/listedDevice';
import type { DepartedDevice, EnterNoticeDevice } from '../records/EnterNoticeDevice';
import { picturesIn } from './loadedDevice';

/** A device on a vehicle that is being loaded, or has already left. */
type OnBoard = Pick<
  DepartedDevice,
  | 'serviceDeviceId'
  | 'serialNumber'
  | 'qrCode'
  | 'deviceFullName'
  | 'enterDeviceRemarks'
  | 'operators'
  | 'files'
  | 'uploadFileModels'
>;

interface DepartureLineProps<Device> {
  line: Pick<EnterNoticeDevice, 'deviceName' | 'deviceLeasingTags'>;
  /** How many are still to be loaded. */
  remaining: number;
  devices: readonly Device[];
  buttons: (device: Device) => { name: string; onPress: () => void }[];
  onAdd?: () => void;
}

/** One line of a notice: a model that the merchant is to bring, and the machines of it on the vehicle. */
export const DepartureLine = <Device extends OnBoard>({
  line: { deviceName, deviceLeasingTags },
  remaining,
  devices,
  buttons,
  onAdd,
}: DepartureLineProps<Device>) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <VyText style={styles.name}>{deviceName}</VyText>
      <VyTouch style={styles.add} accessibilityLabel={`添加设备 ${deviceName}`} onPress={onAdd}>
        {onAdd && (
          <>
            <VyText selectable={false} style={styles.addText}>
              添加设备
            </VyText>
            <VyImageView name="option_icon_right_blue" style={styles.arrow} />
          </>
        )}
      </VyTouch>
    </View>
    <TagRow hollow color="tag_red" tags={deviceLeasingTags} />
    <VyText style={styles.remaining}>
      还需装车<VyText style={styles.number}>{` ${remaining} `}</VyText>台
    </VyText>
    {devices.map(device => {
      const pictures = picturesIn(device.files, device.uploadFileModels);
      return (
        <ServiceDeviceTile
          key={device.serviceDeviceId || device.serialNumber}
          number={device.serialNumber}
          isDedicated={!!device.qrCode}
          rows={[
            ...identityRows(device),
            { name: '设备型号：', value: device.deviceFullName, visible: !!device.qrCode },
            operatorLine(device),
            { name: '配件工具：', value: device.enterDeviceRemarks },
            { name: '图片：', value: pictures, type: 'imgList', visible: !!pictures },
          ]}
          buttons={buttons(device)}
          style={styles.device}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: px2dp(8),
    padding: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: px2dp(8) },
  name: { flex: 1, fontSize: FontSize.fs_15, fontWeight: 'bold' },
  add: { flexDirection: 'row', alignItems: 'center' },
  addText: { color: color.pdf_blue, fontSize: FontSize.fs_13 },
  arrow: { width: px2dp(12), height: px2dp(12), marginLeft: px2dp(4) },
  remaining: { marginTop: px2dp(8), color: color.text_tertiary, fontSize: FontSize.fs_13 },
  number: { color: color.red, fontSize: FontSize.fs_13 },
  device: { marginTop: px2dp(8) },
});
