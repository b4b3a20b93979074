import { StyleSheet } from 'react-native';
import type { WidgetProps } from '@/form/fields';
import { CheckBox } from '@/kit/display/CheckBox';
import { FREIGHT_RELIEF } from '@/modules/component/valuation/FREIGHT_RELIEF';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** The checkbox for 三免两减半: long leases pay half of the freight, or none. */
export const PreferenceChoice = ({ value, onChange }: WidgetProps<boolean>) => (
  <VyTouch style={styles.row} onPress={() => onChange?.(!value)}>
    <CheckBox value={!!value} onChange={onChange} />
    <VyText selectable={false} style={styles.text}>
      【三免两减半】{FREIGHT_RELIEF}
    </VyText>
  </VyTouch>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: px2dp(8),
    marginTop: px2dp(8),
    padding: px2dp(12),
    borderRadius: px2dp(8),
    backgroundColor: color.white,
  },
  text: { flex: 1, color: color.text_secondary, fontSize: FontSize.fs_12, lineHeight: px2dp(18) },
});
