import { StyleSheet, View } from 'react-native';
import type { CheckboxState } from '@/kit/choosing/listSelection';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyButton, type VyButtonProps } from '@/VyComponent/base/VyButton';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { CheckButton } from '@/kit/display/CheckButton';

type BarButton = Pick<VyButtonProps, 'title' | 'onPress' | 'disabled'>;

export interface SelectAllBarProps {
  /** The checkbox that selects all devices. Left out if the selection is final. */
  checkbox?: CheckboxState;
  /** How many devices are selected. */
  count: number;
  button: BarButton;
  second?: BarButton;
}

/** The bar under a list of devices: select all, how many are selected, and what to do with them. */
export const SelectAllBar = ({ checkbox, count, button, second }: SelectAllBarProps) => (
  <View style={styles.ground}>
    <View style={styles.bar}>
      <View style={styles.left}>
        {checkbox && (
          <VyTouch
            accessible={false}
            disabled={checkbox.disabled}
            style={styles.all}
            onPress={checkbox.onPress}
          >
            <CheckButton {...checkbox} label="全选" />
            <VyText selectable={false}>全选</VyText>
          </VyTouch>
        )}
      </View>
      <VyText selectable={false} style={styles.count}>
        已选<VyText style={styles.number}>{` ${count} `}</VyText>台设备
      </VyText>
      {second && <VyButton theme="secondary" {...second} style={styles.second} textStyle={styles.text} />}
      <VyButton {...button} style={second ? styles.beside : styles.alone} textStyle={second && styles.text} />
    </View>
    <VyHomeIndicatorPlaceholder />
  </View>
);

const styles = StyleSheet.create({
  ground: { borderTopWidth: 1, borderTopColor: color.line_tertiary, backgroundColor: color.white },
  bar: {
    height: px2dp(56),
    paddingLeft: px2dp(16),
    paddingRight: px2dp(12),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(8),
  },
  left: { flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: px2dp(6) },
  count: { fontSize: FontSize.fs_12 },
  number: { color: color.red, fontSize: FontSize.fs_12 },
  second: { width: px2dp(80), height: px2dp(32) },
  beside: { width: px2dp(100), height: px2dp(32) },
  alone: { width: px2dp(120), height: px2dp(40) },
  text: { fontSize: FontSize.fs_12 },
});
