import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { lineStyle } from './listStyles';

export interface FormTitleProps {
  /** Without it there is no title bar. */
  formTitle?: string;
  /** A red mark before the title. */
  formTitleMark?: boolean;
  /** Shown after the title. */
  formTitleRightView?: ReactNode;
  /** Small text at the right end. */
  formTitleTips?: string;
}

export function FormTitle({
  formTitle,
  formTitleMark,
  formTitleRightView,
  formTitleTips,
  roundTop,
}: FormTitleProps & { roundTop: boolean }) {
  if (!formTitle) return null;
  return (
    <View style={[styles.bar, lineStyle.bottom, roundTop && styles.roundTop]}>
      {formTitleMark && <View style={styles.mark} />}
      <VyText style={styles.title} accessibilityRole="header">
        {formTitle}
      </VyText>
      {formTitleRightView}
      {!!formTitleTips && <VyText style={styles.tips}>{formTitleTips}</VyText>}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: px2dp(52),
    paddingLeft: px2dp(10),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.white,
  },
  roundTop: { borderTopLeftRadius: px2dp(8), borderTopRightRadius: px2dp(8) },
  mark: { width: px2dp(4), height: px2dp(16), marginRight: px2dp(8), backgroundColor: color.red },
  title: { flex: 1, fontWeight: '600' },
  tips: { marginRight: px2dp(17), fontSize: FontSize.fs_12 },
});
