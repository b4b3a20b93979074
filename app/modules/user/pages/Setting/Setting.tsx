import { ScrollView, StyleSheet, View } from 'react-native';
import { MenuCard } from '@/kit/display/MenuCard';
import { askAndRun } from '@/kit/screen/askAndRun';
import { endSession } from '@/services/start/session';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { settingMenu } from './settingMenu';
import { useInstalledPatch } from './useInstalledPatch';

declare module '@/services/screens' {
  interface Screens {
    Setting: undefined;
  }
}

/** Once confirmed, a logout can't be cancelled: the dialog stays open until it is done, and takes no presses. */
const signOut = () => askAndRun({ title: '确定退出吗？' }, endSession);

export function Setting() {
  const patch = useInstalledPatch();
  return (
    <View style={styles.screen}>
      <VyTitleBar title="系统设置" />
      <ScrollView>
        <MenuCard entries={settingMenu(patch)} />
        <VyButton title="退出登录" style={styles.leave} textStyle={styles.leaveText} onPress={signOut} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  leave: {
    width: 'auto',
    height: px2dp(48),
    marginHorizontal: px2dp(12),
    borderWidth: 0,
    borderRadius: px2dp(12),
    backgroundColor: '#FBE7E3',
  },
  leaveText: { color: color.red },
});
