/*
 * Draws a round checkbox whose state belongs entirely to the caller.
 */
import { StyleSheet } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface CheckButtonProps {
  checked?: boolean;
  disabled?: boolean;
  /**
   * Gets no new value, unlike `onChange` of `CheckBox`; the caller has to work out what the press
   * changes.
   */
  onPress?: () => void;
  /** What the checkbox selects, for screen readers. */
  label?: string;
}

/** The round checkbox beside the rows of a list. */
export const CheckButton = ({ checked = false, disabled = false, onPress, label }: CheckButtonProps) => (
  <VyTouch
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={checked}
    disabled={disabled}
    style={[styles.circle, checked && styles.checked, disabled && styles.disabled]}
    onPress={onPress}
  >
    {checked && <VyImageView name="new_check" style={styles.picture} />}
  </VyTouch>
);

const SIZE = px2dp(20);

/**
 * A ticked circle makes its border transparent instead of removing it, so the space inside stays
 * the same. `disabled` sets only the background, so a box can look ticked and disabled at once.
 */
const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderWidth: 1,
    borderRadius: SIZE / 2,
    borderColor: '#ccc',
    alignItems: 'center',
    justifyContent: 'center',
  },
  checked: { borderColor: 'transparent' },
  disabled: { backgroundColor: '#f1f2f3' },
  picture: { width: SIZE, height: SIZE },
});
