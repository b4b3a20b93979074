import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { NoticeBar } from './NoticeBar';

interface WarningBarProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** An orange strip: what must not be overlooked. */
export const WarningBar = ({ children, style }: WarningBarProps) => (
  <NoticeBar iconName="icon_tip_warning" iconSize={14} textStyle={styles.text} style={[styles.bar, style]}>
    {children}
  </NoticeBar>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(5),
    backgroundColor: '#FAEEE6',
  },
  text: { color: '#F28130', fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
});
