import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { ValueProps } from './ShownItem';
import { textAction } from './textAction';
import { valueText } from './valueText';

/** A text, with an icon for what a press on it does. */
export function TextValue({ item, selectable, textStyle, pressableStyle }: ValueProps) {
  const { value, unit, numberOfLines, ellipsizeMode } = item;
  const action = textAction(item);
  const text = valueText(value);
  const shown = (
    <VyText
      selectable={selectable && !action}
      numberOfLines={numberOfLines}
      ellipsizeMode={ellipsizeMode}
      style={[styles.text, textStyle, action && [styles.shrink, pressableStyle]]}
    >
      {text ? text + (unit ?? '') : '-'}
    </VyText>
  );
  if (!action) return shown;
  return (
    <VyTouch hitArea={LINE_HIT_AREA} style={styles.row} onPress={action.run}>
      {shown}
      {action.icon && <VyImageView name={action.icon} style={styles.icon} />}
    </VyTouch>
  );
}

/** Keeps the hit area low: the lines above and below may be pressable, too. */
export const LINE_HIT_AREA = { height: px2dp(28) };

const styles = StyleSheet.create({
  text: { lineHeight: px2dp(20) },
  shrink: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  icon: { width: px2dp(14), height: px2dp(14), marginLeft: px2dp(4) },
});
