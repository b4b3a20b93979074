import { StyleSheet, View } from 'react-native';
import { TEL } from '@/services/phone/TEL';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';

const ARRIVALS: Partial<Record<string, (time: string) => string>> = {
  ALREADY_DEPART: time => `预计${time}到达`,
  ALREADY_ARRIVE: time => `${time}到达`,
};

interface VehicleTimeProps {
  vehicle: LogisticsVehicle;
  /** The state of all its devices. It decides whether `preTime` is the expected or the actual time of arrival. */
  status?: string;
}

/** When a vehicle is expected, or has arrived. */
export function VehicleTime({ vehicle: { preTime }, status = '' }: VehicleTimeProps) {
  const arrival = ARRIVALS[status]?.(preTime || '-');
  return (
    arrival && (
      <View style={styles.arrival}>
        <VyImageView name="tip_time" style={styles.clock} />
        <VyText selectable={false} style={styles.text}>
          {arrival}
        </VyText>
      </View>
    )
  );
}

/** The number plate of a vehicle, and the phone numbers of its contacts. */
export const VehicleHead = ({ vehicle }: { vehicle: LogisticsVehicle }) => (
  <View style={styles.head}>
    <VyText selectable={false} style={styles.plate}>
      {vehicle.transportNumber}
    </VyText>
    <Contact title="物流司机" name={vehicle.driverName} phone={vehicle.driverPhone} />
    {!!vehicle.urgentPhone && <Contact title="紧急联系电话" phone={vehicle.urgentPhone} />}
  </View>
);

const Contact = ({ title, name, phone }: { title: string; name?: string; phone: string }) => (
  <VyText selectable={false} style={styles.text}>
    {`${title}：${name ? `${name}\u00a0` : ''}`}
    <VyText accessibilityRole="link" selectable={false} style={styles.phone} onPress={() => TEL(phone)}>
      {phone}
    </VyText>
  </VyText>
);

const styles = StyleSheet.create({
  head: { gap: px2dp(6) },
  plate: { fontSize: FontSize.fs_16, fontWeight: '600', lineHeight: px2dp(22) },
  arrival: { flexDirection: 'row', alignItems: 'center', gap: px2dp(4) },
  clock: { width: px2dp(14), height: px2dp(14) },
  text: { color: color.text_secondary, fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
  phone: { color: color.red, fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
});
