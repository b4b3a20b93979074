import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { LogisticsVehicle } from '../records/LogisticsVehicle';
import { Vehicles } from './Vehicles';

declare module '@/services/screens' {
  interface Screens {
    LogisticsListShow: { logistics?: LogisticsVehicle[]; logisticsAmount?: number | string };
  }
}

/** A read-only list of vehicles. */
export function LogisticsListShow() {
  const { logistics, logisticsAmount } = useParams<'LogisticsListShow'>({ logistics: [] });
  return (
    <View style={styles.screen}>
      <VyTitleBar title="物流信息" />
      <Vehicles vehicles={logistics} freight={logisticsAmount} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
