import { StyleSheet, View } from 'react-native';
import { useParams } from '@/kit/screen/useParams';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { ServiceFee } from './ServiceFee';

declare module '@/services/screens' {
  interface Screens {
    ServiceBill: { billId: string };
  }
}

/** Shows the bill for a service fee on a screen of its own. */
export function ServiceBill() {
  const { billId } = useParams<'ServiceBill'>();
  return (
    <View style={styles.screen}>
      <VyTitleBar title="服务费账单" />
      <ServiceFee billId={billId} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
