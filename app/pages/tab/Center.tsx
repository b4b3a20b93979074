import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { MenuCard } from '@/kit/display/MenuCard';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { centerMenu } from './centerMenu';
import { roleLabels } from './home/roleLabels';

/** The user's own tab, 我的. */
export const Center = observer(function Center() {
  const [channelUsers, setChannelUsers] = useState<number>();
  useFocusEffect(
    useCallback(() => {
      api.channel.channelUserNum().then(
        (count = 0) => setChannelUsers(count),
        (error: Error) => $error('[Center]', error.message),
      );
    }, []),
  );

  const { userInfo, userRoleList } = userStore;
  return (
    <ScrollView style={styles.screen}>
      <VyGradients colors={LIGHT} style={styles.header}>
        <VyTitleBar type="ONLY_SAFE_VIEW" barStyle="dark-content" />
        <View style={styles.settings}>
          <VyImageView
            name="mine_icon_setting"
            accessibilityLabel="设置"
            onPress={() => $navigate('Setting')}
            style={styles.settingsIcon}
          />
        </View>
        <View style={styles.user}>
          <VyImageView name="avatar" style={styles.avatar} />
          <View style={styles.texts}>
            <VyText style={styles.name} numberOfLines={1}>
              {userInfo.realName}
            </VyText>
            <VyText style={styles.roles} numberOfLines={1}>
              {roleLabels(userRoleList)}
            </VyText>
          </View>
        </View>
      </VyGradients>
      {userStore.isSalesBdRole && <MenuCard entries={centerMenu(channelUsers)} />}
    </ScrollView>
  );
});

const LIGHT = ['#FFE9E4', '#FFF6EE'] as const;
const AVATAR = px2dp(64);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  header: { minHeight: px2dp(184), paddingHorizontal: px2dp(20) },
  settings: { height: px2dp(46), flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  settingsIcon: { width: px2dp(24), height: px2dp(24) },
  user: { flexDirection: 'row', alignItems: 'center', gap: px2dp(14), marginTop: px2dp(14) },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2, backgroundColor: 'white' },
  texts: { flex: 1, gap: px2dp(6) },
  name: { fontSize: FontSize.fs_20, fontWeight: 'bold' },
  roles: { fontSize: FontSize.fs_13, color: color.text_secondary },
});
