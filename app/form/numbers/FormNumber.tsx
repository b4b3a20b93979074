import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { WidgetProps } from '../fields';
import { NumberStepper } from './NumberStepper';

interface FormNumberProps extends WidgetProps<number | string> {
  leftTitle?: string;
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  onRightTitlePress?: (field: string) => void;
  min?: number;
  max?: number;
  step?: number;
  maxLength?: number;
  editable?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
}

/** A number stepper in a form row, with texts before and after it. */
export function FormNumber({
  field = '',
  title,
  value,
  leftTitle,
  rightTitle,
  rightTitleStyle,
  onRightTitlePress,
  min,
  max,
  step,
  maxLength,
  editable = true,
  disabled = false,
  justifyContent = 'flex-end',
  onChange,
}: FormNumberProps) {
  return (
    <View style={[styles.row, { justifyContent }]}>
      {!!leftTitle && <VyText style={styles.left}>{leftTitle}</VyText>}
      <NumberStepper
        title={title}
        value={value ?? ''}
        min={min}
        max={max}
        step={step}
        maxLength={maxLength}
        disabled={disabled || !editable}
        onChange={number => onChange?.(number)}
      />
      {!!rightTitle && (
        <View style={styles.right}>
          <VyTouch onPress={onRightTitlePress && (() => onRightTitlePress(field))}>
            <VyText style={rightTitleStyle}>{rightTitle}</VyText>
          </VyTouch>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  left: { flexShrink: 0, marginRight: px2dp(4) },
  right: { height: px2dp(28), marginLeft: px2dp(4), justifyContent: 'center' },
});
