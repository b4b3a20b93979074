import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { ServiceDeviceTile } from './ServiceDeviceTile';
import {
  canAddOperator,
  deviceRows,
  deviceStatusColor,
  deviceStatusText,
  type FulfillmentRecord,
  isPaperInReview,
  PAPER_IN_REVIEW,
  type ServiceDevice,
} from './fulfillment';
import { leaseTags } from '../device/leaseTags';

interface FulfillmentCardProps {
  dataSource?: FulfillmentRecord;
  /** "customer"; anything else is the merchants' side. */
  orderType?: string;
  tenantId?: string;
  orderId?: string;
  /** Adds operators to the device. */
  onPress?: (device: ServiceDevice) => void;
  style?: StyleProp<ViewStyle>;
}

/** The devices of one model in an order, each with its status. */
export function FulfillmentCard({ dataSource: group = {}, style, onPress, ...order }: FulfillmentCardProps) {
  return (
    <View style={[style, styles.card]}>
      <InfoCard
        showAvatar={false}
        header={{
          title: group.deviceName,
          titleNumberOfLines: 2,
          label: [...leaseTags(group), ...(group.tags ?? [])],
          labelColor: 'red',
          hollow: true,
        }}
        style={styles.header}
      />
      {group.serviceDeviceList?.map((device, index) => (
        <ServiceDeviceTile
          key={device.serviceDeviceId ?? index}
          number={device.serialNumber}
          isDedicated={!!device.qrCode}
          status={{ title: deviceStatusText(device), color: deviceStatusColor(device.status) }}
          rows={deviceRows(group, device)}
          note={isPaperInReview(device) && PAPER_IN_REVIEW}
          style={styles.tile}
          onPress={() =>
            $navigate('FulfillmentDetail', { serviceDeviceId: device.serviceDeviceId, ...order })
          }
          buttons={
            canAddOperator(group, device, order.orderType)
              ? [{ name: '增加机手', onPress: () => onPress?.(device) }]
              : []
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingBottom: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  header: { paddingBottom: 0 },
  tile: { marginTop: px2dp(12), marginHorizontal: px2dp(16) },
});
