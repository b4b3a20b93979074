import { StyleSheet, View } from 'react-native';
import { EmptyView } from '@/kit/display/EmptyView';
import { InfoCard, type InfoCardProps } from '@/kit/InfoCard/InfoCard';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyScroll } from '@/VyComponent/base/VyScroll';
import { VyText } from '@/VyComponent/base/VyText';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';
import { explainFreight } from './explainFreight';

interface VehiclesProps {
  vehicles?: readonly LogisticsVehicle[];
  /** For the round trip, in yuan. */
  freight?: number | string;
  /** The buttons of a vehicle. */
  footer?: (vehicle: LogisticsVehicle) => InfoCardProps['footer'];
}

/** The vehicles that carry machines, and the freight for the round trip. */
export const Vehicles = ({ vehicles = [], freight, footer }: VehiclesProps) => (
  <VyScroll contentContainerStyle={styles.page}>
    <View style={styles.freight}>
      <View style={styles.title}>
        <VyText>往返费用</VyText>
        <VyImageView
          name="help_circle"
          accessibilityLabel="往返费用说明"
          style={styles.help}
          onPress={() => void explainFreight()}
        />
      </View>
      <VyText style={styles.amount}>￥{freight || 0}</VyText>
    </View>
    {vehicles.length === 0 && <EmptyView tip="暂无数据" style={styles.empty} />}
    {vehicles.map((vehicle, index) => (
      <InfoCard
        key={vehicle.logisticsId}
        horizontalLayout
        showAvatar={false}
        header={{ title: `承运车辆${index + 1}` }}
        content={[
          { name: '运输车辆', value: vehicle.transportNumber },
          { name: '司机', value: vehicle.driverName },
          { name: '司机电话', value: vehicle.driverPhone, type: 'phone' },
          { name: '紧急联系电话', value: vehicle.urgentPhone, type: 'phone' },
        ]}
        footer={footer?.(vehicle)}
      />
    ))}
  </VyScroll>
);

const styles = StyleSheet.create({
  page: { padding: px2dp(8), gap: px2dp(8) },
  freight: { padding: px2dp(12), borderRadius: px2dp(8), backgroundColor: color.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: px2dp(4) },
  help: { width: px2dp(18), height: px2dp(18) },
  amount: { color: color.red, fontSize: FontSize.fs_24, fontWeight: 'bold', textAlign: 'center' },
  empty: { marginTop: px2dp(22) },
});
