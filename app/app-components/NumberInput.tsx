import type { StyleProp, ViewStyle } from 'react-native';
import { NumberStepper } from '@/form/numbers/NumberStepper';

interface NumberInputProps {
  value?: number;
  min?: number;
  max?: number;
  step?: number;
  /** Of the number box. */
  width?: number;
  onChange?: (change: { value: number }) => void;
  style?: StyleProp<ViewStyle>;
}

/** The number stepper for whole numbers: anything else is shown while it is typed, and not reported. */
export const NumberInput = ({ width = 50, onChange, style, ...stepper }: NumberInputProps) => (
  <NumberStepper
    {...stepper}
    inputStyle={[{ width }, style]}
    onChange={value => /^\d+$/.test(String(value)) && onChange?.({ value: Number(value) })}
  />
);
