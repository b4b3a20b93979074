import { useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { plainNumber } from './plainNumber';
import { numberOnBlur, stepped, type StepRules, wholeNumber } from './stepping';

export interface NumberStepperProps extends StepRules {
  /** The number's name for screen readers. */
  title?: string;
  value?: number | string | null;
  unit?: string;
  disabled?: boolean;
  maxLength?: number;
  /** With `resetToDefaultValue`, it replaces values outside the limits when the input loses the focus. */
  defaultValue?: number;
  resetToDefaultValue?: boolean;
  /** "integer" drops all characters that don't belong to a whole number while the user types. */
  numberType?: 'integer';
  keyboardType?: TextInputProps['keyboardType'];
  /** Receives a text while the user types, and a number when a button is pressed or the input loses the focus. */
  onChange?: (value: number | string) => void;
  onBlur?: (value: number) => void;
  onButtonAction?: (action: 'SUBTRACT' | 'ADD', value: number) => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  inputTextStyle?: StyleProp<TextStyle>;
}

/** A number input with buttons to decrease and increase it. */
export function NumberStepper({
  title = '',
  value: given,
  min = 0,
  max,
  step = 1,
  precision = 3,
  unit = '',
  disabled = false,
  maxLength = 11,
  defaultValue,
  resetToDefaultValue = false,
  numberType,
  keyboardType = 'numeric',
  onChange,
  onBlur,
  onButtonAction,
  style,
  inputStyle,
  inputTextStyle,
}: NumberStepperProps) {
  const value = given ?? 0;
  const [input, setInput] = useState({ value, text: value });
  if (!Object.is(input.value, value)) {
    // Keeps the text as it was typed if the parent passes the same number back.
    const isSame = input.text !== '' && Number(input.text) === Number(value);
    setInput({ value, text: isSame ? input.text : value });
  }
  const { text } = input;

  const report = (next: number | string) => {
    setInput({ value, text: next });
    onChange?.(next);
  };

  const type = (typed: string) => {
    const plain = plainNumber(typed);
    report(numberType === 'integer' ? wholeNumber(plain) : plain);
  };

  const press = (action: 'SUBTRACT' | 'ADD') => {
    const next = stepped(text, action === 'ADD' ? 1 : -1, { min, max, step, precision });
    report(next);
    onButtonAction?.(action, next);
  };

  const settle = () => {
    const next = numberOnBlur(text, { min, max }, resetToDefaultValue ? defaultValue : undefined);
    report(next);
    onBlur?.(next);
  };

  const button = (action: 'SUBTRACT' | 'ADD', sign: string, name: string, limit?: number) => {
    const off = disabled || Number(text) === limit;
    return (
      <VyTouch
        accessibilityLabel={name + title}
        disabled={off}
        hitArea={BESIDE_NUMBER}
        style={styles.button}
        onPress={() => press(action)}
      >
        <VyText style={[styles.sign, off && styles.off]} selectable={false}>
          {sign}
        </VyText>
      </VyTouch>
    );
  };

  return (
    <View style={[styles.row, style]}>
      {button('SUBTRACT', '-', '减少', min)}
      <VyInput
        accessibilityLabel={title || undefined}
        value={text}
        maxLength={maxLength}
        // Typing replaces the old number instead of adding digits to it.
        selectTextOnFocus
        keyboardType={keyboardType}
        editable={!disabled}
        style={[styles.input, inputStyle]}
        textStyle={[styles.text, inputTextStyle]}
        onChangeText={type}
        // If the input was disabled while the user was typing, the parent's value counts.
        onBlur={disabled ? undefined : settle}
      />
      {button('ADD', '+', '增加', max)}
      {!!unit && <VyText style={styles.unit}>{unit}</VyText>}
    </View>
  );
}

const SIZE = px2dp(28);
/** The hit area is no wider than the button, as the number beside it can be pressed, too. */
const BESIDE_NUMBER = { width: 0 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexShrink: 1, height: SIZE },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: px2dp(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.bg_primary,
  },
  sign: { fontSize: FontSize.fs_16 },
  off: { color: '#c8c9cc' },
  input: {
    width: px2dp(98),
    flexShrink: 1,
    height: SIZE,
    marginHorizontal: px2dp(2),
    paddingHorizontal: 0,
    backgroundColor: color.bg_primary,
  },
  text: { textAlign: 'center' },
  unit: { flexShrink: 0, marginLeft: px2dp(4), marginTop: px2dp(4) },
});
