import { StyleSheet, View } from 'react-native';
import type { WidgetProps } from '@/form/fields';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** Expands and collapses the optional part of the project form. */
export const OptionalFieldsToggle = ({ value, onChange }: WidgetProps<boolean>) => (
  <VyTouch style={styles.row} aria-expanded={!!value} onPress={() => onChange?.(!value)}>
    <View style={styles.mark} />
    <VyText selectable={false} style={styles.title}>
      其他信息
    </VyText>
    <VyText selectable={false} style={styles.hint}>
      业主、总承包、起始结束日期等
    </VyText>
    <VyImageView name="option_icon_right_red" style={[styles.arrow, value && styles.up]} />
  </VyTouch>
);

const styles = StyleSheet.create({
  row: { height: px2dp(48), flexDirection: 'row', alignItems: 'center' },
  mark: { width: px2dp(4), height: px2dp(16), backgroundColor: color.red },
  title: { marginLeft: px2dp(8), fontSize: FontSize.fs_15, fontWeight: '600' },
  hint: { flex: 1, textAlign: 'right', color: '#666666' },
  arrow: {
    width: px2dp(12),
    height: px2dp(12),
    marginHorizontal: px2dp(8),
    tintColor: '#999999',
    transform: [{ rotate: '90deg' }],
  },
  up: { transform: [{ rotate: '-90deg' }] },
});
