/*
 * Draws a checkbox that keeps no state: a press only reports the opposite of `value`, and the
 * picture changes once the parent passes the new value back. A missing `value` counts as unticked,
 * so the first press then reports `true`.
 */
import { px2dp } from '@/VyComponent/base/metrics';
import { StyleTransformDp, type VyImageStyle } from '@/VyComponent/base/styleTransform';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface CheckBoxProps {
  value?: boolean;
  /** For screen readers: the text beside it. */
  label?: string;
  onChange?: (value: boolean) => void;
  style?: VyImageStyle;
}

export const CheckBox = ({ value = false, label, onChange, style }: CheckBoxProps) => (
  <VyTouch
    accessibilityRole="checkbox"
    accessibilityLabel={label}
    aria-checked={value}
    onPress={() => onChange?.(!value)}
  >
    <VyImageView name={value ? 'icon_checked' : 'icon_unchecked'} style={[box, StyleTransformDp(style)]} />
  </VyTouch>
);

const box = { width: px2dp(20), height: px2dp(20) };
