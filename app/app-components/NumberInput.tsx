import { StyleSheet, View } from 'react-native';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Input, type InputEvent, type InputProps } from './Input';
import { Style } from './Style';

interface NumberInputProps extends Omit<InputProps, 'value' | 'onChange' | 'clearable'> {
  value?: number;
  min?: number;
  max?: number;
  step?: number;
  /** The width of the number box. */
  width?: number;
  onChange?: (change: Omit<InputEvent, 'value'> & { value: number }) => void;
}

const isWhole = (number: unknown) => /^\d+$/.test(String(number));

/**
 * A stepper for whole numbers. Anything else is shown while the user types, but not reported.
 * @deprecated Use a field of the type `number`.
 */
export function NumberInput({
  value,
  min = -Infinity,
  max = Infinity,
  step = 1,
  width = 50,
  style,
  onChange,
  ...input
}: NumberInputProps) {
  const text = isWhole(value) ? String(value) : '';
  const report = (next: string) => {
    if (isWhole(next)) onChange?.({ value: Number(next), nativeEvent: { text: next } });
  };

  const button = (name: string, sign: string, next: number, isBeyond: boolean) => {
    const isOff = input.disabled || isBeyond || !isWhole(next);
    return (
      <VyTouch
        accessibilityLabel={name}
        disabled={isOff}
        hitArea={BESIDE_NUMBER}
        style={styles.button}
        onPress={() => report(String(next))}
      >
        <VyText selectable={false} style={isOff && styles.off}>
          {sign}
        </VyText>
      </VyTouch>
    );
  };
  const less = Number(text) - step;
  const more = Number(text) + step;

  return (
    <View style={styles.row}>
      {button('减少', '-', less, less < min)}
      <View style={{ width }}>
        <Input
          keyboardType="number-pad"
          multiline={false}
          {...input}
          clearable={false}
          value={text}
          style={[styles.text, style]}
          onChange={event => report(event.value)}
        />
      </View>
      {button('增加', '+', more, more > max)}
    </View>
  );
}

/** The hit area is no wider than the button, so that the number can be pressed as well. */
const BESIDE_NUMBER = { width: 0 };

const line = { borderColor: Style.colors.LINE, borderTopWidth: 1, borderBottomWidth: 1 };

const styles = StyleSheet.create({
  row: { height: 26, flexDirection: 'row', justifyContent: 'flex-end' },
  button: {
    ...line,
    width: 30,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { color: Style.colors.PLACEHOLDER },
  text: { ...line, minWidth: 0, paddingTop: 2, paddingBottom: 0, fontWeight: '500', textAlign: 'center' },
});
