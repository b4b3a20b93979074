import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import type { PictureName } from '@/VyComponent/common/images/images';
import { NoticeBar } from './NoticeBar';

interface TipBarProps {
  text: ReactNode;
  iconName?: PictureName;
  style?: StyleProp<ViewStyle>;
}

/** A light-blue bar with a hint about a record. */
export const TipBar = ({ text, iconName = 'tip_icon', style }: TipBarProps) => (
  <NoticeBar iconName={iconName} iconSize={18} style={[styles.bar, style]}>
    {text}
  </NoticeBar>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', padding: px2dp(10), backgroundColor: color.bg_Tip_blue },
});
