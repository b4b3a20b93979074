import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import type { InfoCardHeader } from '@/kit/InfoCard/CardHeader';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

interface DeviceTermsCardProps extends Pick<
  InfoCardHeader,
  'title' | 'label' | 'options' | 'rightIcon' | 'rightOnPress'
> {
  device: { brandName?: string; model?: string; num?: number };
  /** Shown under the device itself. */
  rows: readonly InfoCardItem[];
  style?: StyleProp<ViewStyle>;
}

/** A device with its model and quantity, and the terms of its lease below. */
export const DeviceTermsCard = ({ device, rows, style, ...header }: DeviceTermsCardProps) => (
  <View style={style}>
    <InfoCard
      footerLine
      header={{
        image: 'device_default_icon',
        titleNumberOfLines: 2,
        labelColor: 'orange',
        hollow: true,
        ...header,
      }}
      content={[
        { name: '品牌型号', value: (device.brandName || '-') + (device.model || '') },
        { name: '租赁台量', value: device.num },
      ]}
      contentStyle={styles.underTitle}
      style={styles.upper}
    />
    <InfoCard footerLine horizontalLayout content={rows} style={styles.lower} />
  </View>
);

const styles = StyleSheet.create({
  underTitle: { marginLeft: px2dp(52) },
  upper: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  lower: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
