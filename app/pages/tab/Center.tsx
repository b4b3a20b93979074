import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { leave } from '@/services/session';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';

export const Center = observer(function Center() {
  return (
    <View>
      <VyTitleBar title="我的" disableLeft />
      <View style={styles.content}>
        <VyText>{userStore.userInfo.realName}</VyText>
        <VyButton title="退出登录" onPress={leave} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: px2dp(24), padding: px2dp(24) } });
