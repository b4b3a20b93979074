import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/kit/display/SectionTitle';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { ServiceDeviceHeadProps } from '@/modules/component/order/ServiceDeviceHead';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { SiteDevice } from '../records/SiteDevice';

/** Heads devices with how many there are. */
export const DeviceCount = ({ title, count }: { title?: string; count: number }) => (
  <SectionTitle
    title={title}
    footerView={
      <VyText>
        共<VyText style={styles.number}>{` ${count} `}</VyText>台设备
      </VyText>
    }
  />
);

interface DevicesHandedOverProps {
  devices: readonly SiteDevice[];
  rows: (device: SiteDevice) => InfoCardItem[];
  /** What a device goes by, where that isn't its own number. */
  head?: (device: SiteDevice) => Pick<ServiceDeviceHeadProps, 'caption' | 'number'> | undefined;
}

/** Devices with what was noted when they were handed over. */
export const DevicesHandedOver = ({ devices, rows, head }: DevicesHandedOverProps) => (
  <View style={styles.devices}>
    {devices.map(device => (
      <ServiceDeviceTile
        key={device.serviceDeviceId}
        number={device.serialNumber}
        isDedicated={!!device.qrCode}
        {...head?.(device)}
        tags={device.deviceLeasingTags}
        rows={[
          ...rows(device),
          { name: '图片：', value: device.files, type: 'imgList', visible: !!device.files?.length },
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  devices: { paddingHorizontal: px2dp(12), gap: px2dp(8) },
  number: { color: color.red },
});
