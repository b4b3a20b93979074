import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { VyText } from '@/VyComponent/base/VyText';

interface NodeProps {
  style?: StyleProp<TextStyle>;
  /** Text, or inline elements. */
  children?: ReactNode;
}

export const Node = ({ style, children }: NodeProps) => <VyText style={style}>{children}</VyText>;
