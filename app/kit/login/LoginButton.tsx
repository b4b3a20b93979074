import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { TouchTarget } from '@/VyComponent/base/TouchTarget';
import { VyText } from '@/VyComponent/base/VyText';

const LINK_FONT = { small: px2dp(12), middle: px2dp(14), large: px2dp(16) };

interface LoginButtonProps extends TouchableOpacityProps {
  text: string;
  type?: 'primary' | 'ghost' | 'link';
  size?: keyof typeof LINK_FONT;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function LoginButton({
  text,
  type = 'primary',
  size = 'middle',
  disabled = false,
  loading = false,
  style,
  textStyle,
  ...touchable
}: LoginButtonProps) {
  const link = type === 'link';
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={text}
      aria-busy={loading}
      {...touchable}
      disabled={disabled || (loading && !link)}
      style={[!link && styles.box, styles[type], disabled && styles.disabled, style]}
    >
      {link && <TouchTarget />}
      {loading && !link ? (
        <ActivityIndicator size="small" color={type === 'ghost' ? color.primary : color.white} />
      ) : (
        <VyText
          selectable={false}
          style={[
            link ? { fontSize: LINK_FONT[size] } : styles.label,
            type !== 'primary' && styles.red,
            textStyle,
          ]}
        >
          {text}
        </VyText>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { height: px2dp(40), borderRadius: px2dp(20), alignItems: 'center', justifyContent: 'center' },
  primary: { backgroundColor: color.primary },
  ghost: { backgroundColor: color.white, borderWidth: 1, borderColor: color.primary },
  link: {},
  label: { color: color.white, fontSize: px2dp(15), fontWeight: '500' },
  red: { color: color.primary },
  disabled: { opacity: 0.6 },
});
