import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Icons } from './icons/Icons';
import { Node } from './Node';

interface RadioProps {
  value?: unknown;
  trueValue?: unknown;
  label?: string;
  disabled?: boolean;
  onChange?: (change: { value: unknown; label?: string }) => void;
}

/** @deprecated Use a field of the type `radio`. */
export function Radio({ value, trueValue = true, label, disabled = false, onChange }: RadioProps) {
  const checked = value === trueValue;
  const icon = checked
    ? disabled
      ? Icons.checkCircleFilledDisabled
      : Icons.checkCircleFilled
    : disabled
      ? Icons.circleDisabled
      : Icons.circle;
  return (
    <VyTouch
      accessibilityRole="radio"
      aria-checked={checked}
      disabled={disabled}
      style={styles.row}
      onPress={() => onChange?.({ value: trueValue, label })}
    >
      <Image source={icon} style={styles.icon} />
      <Node style={styles.label}>{label}</Node>
    </VyTouch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 10 },
  label: { fontSize: 16, lineHeight: 24, color: '#333' },
});
