import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { NoticeBar } from './NoticeBar';

interface WarningBarProps {
  children: ReactNode;
  /** An orange hint instead of a red warning. */
  mild?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bar with a warning or a hint that users must not overlook. */
export const WarningBar = ({ children, mild = false, style }: WarningBarProps) => (
  <NoticeBar
    iconName={mild ? 'icon_tip_warning' : 'icon_tip'}
    iconSize={14}
    textStyle={[styles.text, mild ? styles.mildText : styles.strictText]}
    style={[styles.bar, mild ? styles.mild : styles.strict, style]}
  >
    {children}
  </NoticeBar>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(5),
  },
  mild: { backgroundColor: color.label_brown_s },
  strict: { backgroundColor: color.label_red_s },
  text: { fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
  mildText: { color: color.label_brown_p },
  strictText: { color: color.label_red_p },
});
