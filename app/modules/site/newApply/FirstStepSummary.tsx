import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/kit/display/SectionTitle';
import { type MachineLine, MachineLines } from '@/modules/component/siteRecord/MachineLines';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

interface FirstStepSummaryProps {
  place?: string;
  order: { customerName?: string; customerCode?: string; customerOrderCode?: string };
  word: '进场' | '退场';
  lines: readonly MachineLine[];
}

/** A summary of the first step of an application, above the fields of the second one. */
export const FirstStepSummary = ({ place, order, word, lines }: FirstStepSummaryProps) => (
  <View style={styles.block}>
    <View style={styles.card}>
      <VyText style={styles.place}>{place || '-'}</VyText>
      <VyText
        style={styles.text}
      >{`客户：${order.customerName || '-'}（${order.customerCode || '-'}）`}</VyText>
      <VyText style={styles.text}>{`订单：${order.customerOrderCode || '-'}`}</VyText>
    </View>
    <MachineLines title={`${word}设备`} lines={lines} />
    <SectionTitle title={`${word}信息`} />
  </View>
);

const styles = StyleSheet.create({
  // As wide as on the details screen of an application.
  block: { marginHorizontal: px2dp(-8) },
  card: {
    marginHorizontal: px2dp(8),
    padding: px2dp(12),
    gap: px2dp(6),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  place: { fontSize: FontSize.fs_16, fontWeight: '600' },
  text: { color: color.text_secondary, fontSize: FontSize.fs_13 },
});
