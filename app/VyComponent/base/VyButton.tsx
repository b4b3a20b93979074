import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { type ButtonSize, ButtonStyle, type ButtonTheme } from './ButtonStyle';
import { useRecordIsStale } from './recordIsStale';
import { LightenDarkenColor } from './styleTransform';
import { TouchTarget } from './TouchTarget';
import { VyText } from './VyText';

const PRESS_WINDOW = 1000;

export interface VyButtonProps {
  title?: string;
  /** Drawn instead of the title. */
  children?: ReactNode;
  /** Drawn after the title. */
  icon?: ReactNode;
  size?: ButtonSize;
  theme?: ButtonTheme;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  disabledBackgroundColor?: string;
  disabledTextColor?: string;
  activityIndicatorColor?: string;
  /** The button stays busy until a returned promise settles. */
  onPress?: () => unknown;
  /** For callers that set the busy state themselves. */
  onPressLoading?: (start: () => void, stop: () => void) => void;
  closeLoadingView?: () => void;
  touchableProps?: TouchableOpacityProps;
}

export function VyButton({
  title,
  children,
  icon,
  size = 'large',
  theme = 'primary',
  style,
  textStyle,
  disabled = false,
  disabledBackgroundColor = '#cccccc',
  disabledTextColor = 'white',
  activityIndicatorColor,
  onPress,
  onPressLoading,
  closeLoadingView,
  touchableProps,
}: VyButtonProps) {
  const [busy, setBusy] = useState(false);
  const pressedAt = useRef(-PRESS_WINDOW);
  const isStale = useRecordIsStale();

  const { background, text, border }: { background?: string; text?: string; border?: string } =
    ButtonStyle.theme[theme];
  const { box, label } = ButtonStyle.size[size];
  const inactive = disabled || busy;
  const ground = inactive
    ? disabledBackgroundColor || LightenDarkenColor(background ?? '#ffffff', 50)
    : (background ?? '#fff');
  const labelStyle = [{ color: text ?? '#666' }, label, textStyle];
  const labelColor =
    (inactive && disabledTextColor) || StyleSheet.flatten<TextStyle>(labelStyle).color || undefined;

  const stop = () => {
    setBusy(false);
    closeLoadingView?.();
  };

  const press = async () => {
    const now = performance.now();
    if (now - pressedAt.current < PRESS_WINDOW) return;
    if (isStale()) return;
    pressedAt.current = now;
    onPressLoading?.(() => setBusy(true), stop);
    const task = onPress?.();
    if (!(task instanceof Promise)) return;
    setBusy(true);
    try {
      await task;
    } finally {
      stop();
    }
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={busy}
      {...touchableProps}
      disabled={inactive}
      onPress={press}
      style={[
        styles.box,
        border !== undefined && { borderWidth: 1, borderColor: border },
        box,
        { backgroundColor: ground },
        style,
        inactive && styles.inactive,
      ]}
    >
      <TouchTarget width={0} />
      {busy ? (
        <ActivityIndicator size="small" color={activityIndicatorColor ?? labelColor} style={styles.spinner} />
      ) : (
        (children ?? (
          <VyText selectable={false} style={[labelStyle, { color: labelColor }]}>
            {title || 'button'}
          </VyText>
        ))
      )}
      {icon}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  inactive: { borderWidth: 0 },
  spinner: { marginRight: 8 },
});
