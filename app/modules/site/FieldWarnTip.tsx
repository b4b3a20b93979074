import { StyleSheet } from 'react-native';
import { NoticeBar } from '@/kit/display/NoticeBar';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';

/** A warning below a field: `footer: () => <FieldWarnTip text="…" />`. */
export const FieldWarnTip = ({ text }: { text: string }) => (
  <NoticeBar iconName="icon_tip" iconSize={14} textStyle={styles.text} style={styles.line}>
    {text}
  </NoticeBar>
);

const styles = StyleSheet.create({
  line: { gap: px2dp(6), paddingHorizontal: px2dp(15), paddingBottom: px2dp(10) },
  text: { color: color.red, fontSize: FontSize.fs_12 },
});
