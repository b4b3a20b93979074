import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MenuCard } from '@/modules/component/display/MenuCard';
import { leave } from '@/services/start/session';
import { ConfirmModal } from '@/VyComponent/base/ConfirmModal';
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

export function Setting() {
  const patch = useInstalledPatch();
  const [asking, setAsking] = useState(false);
  return (
    <View style={styles.screen}>
      <VyTitleBar title="系统设置" />
      <ScrollView>
        <MenuCard entries={settingMenu(patch)} />
        <VyButton
          title="退出登录"
          style={styles.leave}
          textStyle={styles.leaveText}
          onPress={() => setAsking(true)}
        />
      </ScrollView>
      <ConfirmModal
        visible={asking}
        title="确定退出吗？"
        onCancel={() => setAsking(false)}
        onConfirm={leave}
      />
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
