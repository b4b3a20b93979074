import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { subtitleStyle } from '@/form/listStyles';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { PictureName } from '@/VyComponent/common/images/images';

interface EmptyViewProps {
  tip?: ReactNode;
  iconName?: PictureName;
  showIcon?: boolean;
  /** Width and height of the picture. */
  wh?: number;
  tipStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A placeholder where there is nothing to show yet. */
export const EmptyView = ({
  tip,
  iconName = 'empty',
  showIcon = true,
  wh = 120,
  tipStyle,
  children,
  style,
}: EmptyViewProps) => (
  <View style={[styles.box, style]}>
    {showIcon && <VyImageView name={iconName} style={{ width: px2dp(wh), height: px2dp(wh) }} />}
    <VyText style={[styles.tip, showIcon && [styles.under, tipStyle]]}>{tip}</VyText>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: px2dp(8) },
  tip: { ...subtitleStyle, textAlign: 'center' },
  under: { marginTop: px2dp(4) },
});
