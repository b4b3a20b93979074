import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/kit/display/SectionTitle';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import type { ServiceDeviceHeadProps } from '@/modules/component/order/ServiceDeviceHead';
import { ServiceDeviceTile } from '@/modules/component/order/ServiceDeviceTile';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { SiteDevice } from '../records/SiteDevice';

/** The heading of a list of devices, with their number. */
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
  /** Returns the number that identifies a device, with its caption, if that isn't its serial number. */
  head?: (device: SiteDevice) => Pick<ServiceDeviceHeadProps, 'caption' | 'number'> | undefined;
}

/** Devices with the notes that were taken at their handover. */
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
