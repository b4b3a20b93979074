import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { type AmountRules, amountTip, amountError } from './amount';
import type { WidgetProps } from '../fields';
import { NumberStepper, type NumberStepperProps } from './NumberStepper';

interface FormAmountInputProps
  extends
    Omit<WidgetProps<number | string>, 'title'>,
    AmountRules,
    Omit<NumberStepperProps, 'value' | 'onChange' | 'disabled' | 'unit' | 'min' | 'max'> {
  /** Shows the limits before the stepper. */
  showTips?: boolean;
}

/** A number stepper that rejects numbers outside its limits, and shows why. */
export function FormAmountInput({
  field: _,
  title,
  value,
  unit,
  min,
  max,
  showTips = false,
  maxTipText,
  onChange,
  ...stepper
}: FormAmountInputProps) {
  const rules = { title, unit, min, max, maxTipText };
  const report = (number: number | string) => {
    // An empty input has no number to check yet.
    if (number === '') return;
    const message = amountError(number, rules);
    if (message) $toast(message);
    else onChange?.(number);
  };
  return (
    <View style={styles.row}>
      {showTips && (
        <VyText style={styles.tip} numberOfLines={1}>
          {amountTip(rules)}
        </VyText>
      )}
      <NumberStepper
        {...stepper}
        title={title}
        value={value ?? ''}
        unit={unit}
        min={min}
        max={max}
        onChange={report}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, height: px2dp(44), flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  tip: { flexShrink: 0, marginRight: px2dp(4), fontSize: FontSize.fs_12, color: '#999' },
});
