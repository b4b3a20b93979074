import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { NoticeBar } from './NoticeBar';

/** The system notice in force, if there is one. */
export const SysNoticeBar = observer(function SysNoticeBar({ style }: { style?: StyleProp<ViewStyle> }) {
  if (!userStore.sysNoticeDesc) return null;
  return (
    <NoticeBar iconName="icon_tip_warning" iconSize={14} textStyle={styles.text} style={[styles.bar, style]}>
      {userStore.sysNoticeDesc}
    </NoticeBar>
  );
});

const styles = StyleSheet.create({
  bar: {
    alignItems: 'flex-start',
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(5),
    backgroundColor: '#FAEEE6',
  },
  text: { color: '#F28130', fontSize: FontSize.fs_13, lineHeight: px2dp(20) },
});
