import { Image, type ImageSource } from 'expo-image';
import { memo, type ReactNode, type Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { StyleTransformDp, ViewPropsEqual, type VyStyle } from './styleTransform';

export interface VyViewProps {
  style?: VyStyle;
  /** Stretched behind the content. */
  backgroundImage?: ImageSource | number;
  onLayout?: (event: LayoutChangeEvent) => void;
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only';
  testID?: string;
  children?: ReactNode;
  ref?: Ref<View>;
}

/**
 * A view that can have a picture behind its content.
 * @deprecated Use React Native's `View`.
 */
export const VyView = memo(function VyView({ style, backgroundImage, children, ...rest }: VyViewProps) {
  return (
    <View {...rest} style={StyleTransformDp(style)} collapsable={false}>
      {backgroundImage !== undefined && (
        <Image source={backgroundImage} contentFit="fill" style={StyleSheet.absoluteFill} />
      )}
      {children}
    </View>
  );
}, ViewPropsEqual);

/** @deprecated Use React Native's `View`. */
export const FlexView = VyView;
