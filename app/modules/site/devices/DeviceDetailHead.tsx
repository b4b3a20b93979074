import { StyleSheet, View } from 'react-native';
import { colorBy } from '@/kit/display/colorBy';
import { TagRow } from '@/kit/display/TagRow';
import { InfoCardContent } from '@/kit/InfoCard/InfoCardContent';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { ServiceDeviceHead } from '@/modules/component/order/ServiceDeviceHead';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { SiteDevice } from '../records/SiteDevice';

/** Unlike in lists, a device in the state ALREADY_ARRIVE isn't green here. */
const stateColor = colorBy({ green: ['ALREADY_DEPART', 'COMPLETE_APPROACH'], gray: ['CANCEL'] }, 'brown');

/** The number of a device, its state, and the times of its entry or exit. */
export const DeviceDetailHead = ({ device, times }: { device: SiteDevice; times: InfoCardItem[] }) => (
  <View style={styles.head}>
    <ServiceDeviceHead
      caption={device.qrCode ? '二维码ID' : undefined}
      number={device.qrCode || device.serialNumber}
      isDedicated={!!device.qrCode}
      status={{ title: device.statusDesc, color: stateColor(device.status) }}
    />
    <TagRow hollow color="red" tags={device.deviceLeasingTags} />
    <InfoCardContent horizontalLayout defaultContent="-" data={times} />
  </View>
);

const styles = StyleSheet.create({
  head: { padding: px2dp(12), gap: px2dp(8), backgroundColor: color.white },
});
