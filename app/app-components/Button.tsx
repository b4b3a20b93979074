import { Children, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { VyButton } from '@/VyComponent/base/VyButton';

const SIZES = {
  xs: { height: 26, paddingHorizontal: 10, fontSize: 12 },
  sm: { height: 32, paddingHorizontal: 16, fontSize: 14 },
  md: { height: 40, paddingHorizontal: 24, fontSize: 15 },
  lg: { height: 44, paddingHorizontal: 32, fontSize: 16 },
};

interface ButtonProps {
  children?: ReactNode;
  type?: 'primary' | 'secondary' | 'tertiary';
  size?: keyof typeof SIZES;
  /** Fills its row, or shares it equally with other buttons. */
  fullWidth?: boolean;
  disabled?: boolean;
  /** The label if there are no children. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The button stays busy until a returned promise settles. */
  onPress?: () => unknown;
}

/** A `VyButton` for this library and the payment screens. Other screens use `VyButton` itself. */
export function Button({
  children,
  type = 'primary',
  size = 'md',
  fullWidth = false,
  disabled,
  title,
  style,
  textStyle,
  onPress,
}: ButtonProps) {
  const { fontSize, ...box } = SIZES[size];
  const parts = Children.toArray(children);
  const words = parts.filter(part => typeof part === 'string' || typeof part === 'number');
  const isText = words.length === parts.length;
  return (
    <VyButton
      size="list_btn"
      theme={type}
      title={words.join('') || title}
      disabled={disabled}
      style={[box, { borderRadius: box.height / 2 }, fullWidth && { flexGrow: 1, flexBasis: 0 }, style]}
      textStyle={[{ fontSize }, textStyle]}
      onPress={onPress}
    >
      {isText ? undefined : children}
    </VyButton>
  );
}
