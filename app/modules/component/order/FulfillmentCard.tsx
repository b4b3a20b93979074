import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { TipBar } from '../display/TipBar';
import { InfoCard } from '../InfoCard/InfoCard';
import { InfoCardContent } from '../InfoCard/InfoCardContent';
import { ServiceDeviceHead } from './ServiceDeviceHead';
import {
  canAddOperator,
  deviceRows,
  deviceStatusColor,
  deviceStatusText,
  type FulfillmentRecord,
  isPaperInReview,
  type ServiceDevice,
} from './fulfillment';
import { leaseTags } from '../device/leaseTags';

interface FulfillmentCardProps {
  dataSource?: FulfillmentRecord;
  /** "customer", or the merchants' side. */
  orderType?: string;
  tenantId?: string;
  orderId?: string;
  /** Adds operators to the device. */
  onPress?: (device: ServiceDevice) => void;
  style?: StyleProp<ViewStyle>;
}

/** The devices of one kind in an order, each with where it is. */
export function FulfillmentCard({ dataSource: group = {}, style, onPress, ...order }: FulfillmentCardProps) {
  return (
    <View style={[style, styles.card]}>
      <InfoCard
        showAvatar={false}
        header={{
          title: group.deviceName,
          label: [...leaseTags(group), ...(group.tags ?? [])],
          labelColor: 'red',
          hollow: true,
        }}
        style={styles.header}
      />
      {group.serviceDeviceList?.map((device, index) => (
        <TouchableOpacity
          key={device.serviceDeviceId ?? index}
          accessibilityRole="link"
          activeOpacity={0.7}
          style={styles.tile}
          onPress={() =>
            $navigate('FulfillmentDetail', { serviceDeviceId: device.serviceDeviceId, ...order })
          }
        >
          <ServiceDeviceHead
            caption="设备编号"
            number={device.serialNumber}
            isDedicated={!!device.qrCode}
            status={{ title: deviceStatusText(device), color: deviceStatusColor(device.status) }}
          />
          <InfoCardContent
            horizontalLayout
            selectable={false}
            defaultContent="-"
            data={deviceRows(group, device)}
            textLabelStyle={styles.label}
            textValueStyle={styles.value}
            style={styles.rows}
          />
          {canAddOperator(group, device, order.orderType) && (
            <VyButton size="small" title="增加机手" style={styles.add} onPress={() => onPress?.(device)} />
          )}
          {isPaperInReview(device) && (
            <TipBar
              iconName="order_info_tip"
              text={<VyText style={styles.notice}>纸质确认单已上传，请等待调度审核</VyText>}
              style={styles.review}
            />
          )}
        </TouchableOpacity>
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
  tile: {
    marginTop: px2dp(12),
    marginHorizontal: px2dp(16),
    padding: px2dp(8),
    borderRadius: px2dp(5),
    backgroundColor: '#F8F9FA',
  },
  rows: {
    marginTop: px2dp(8),
    paddingTop: px2dp(8),
    gap: px2dp(4),
    borderTopWidth: 1,
    borderTopColor: '#F1F1F1',
  },
  label: { fontSize: FontSize.fs_12 },
  value: { fontSize: FontSize.fs_13 },
  add: { width: px2dp(85), marginTop: px2dp(8), alignSelf: 'flex-end' },
  review: { marginTop: px2dp(8), paddingVertical: px2dp(6), borderRadius: px2dp(4) },
  notice: { color: color.text_tip_blue, fontSize: FontSize.fs_12 },
});
