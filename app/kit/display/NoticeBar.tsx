import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import type { PictureName } from '@/VyComponent/common/images/images';

interface NoticeBarProps {
  iconName: PictureName;
  iconSize: number;
  children: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A coloured strip with a picture and a text of any length. */
export const NoticeBar = ({ iconName, iconSize, children, textStyle, style }: NoticeBarProps) => (
  <View style={[styles.bar, style]}>
    <VyImageView name={iconName} style={{ width: px2dp(iconSize), height: px2dp(iconSize) }} />
    <VyText selectable={false} style={[styles.text, textStyle]}>
      {children}
    </VyText>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: px2dp(8) },
  text: { flex: 1 },
});
