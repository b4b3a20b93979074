import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { roleLabels } from './roleLabels';

/** The name and the roles of the signed-in user. */
export const UserRow = observer(function UserRow({ children }: { children?: ReactNode }) {
  const { userInfo, userRoleList } = userStore;
  return (
    <View style={styles.row}>
      <VyImageView name="avatar" style={styles.avatar} />
      <View style={styles.texts}>
        <VyText style={styles.name} numberOfLines={1}>
          {userInfo.realName}
        </VyText>
        <VyText style={styles.roles} numberOfLines={1}>
          {roleLabels(userRoleList)}
        </VyText>
      </View>
      {children}
    </View>
  );
});

const AVATAR = px2dp(56);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: px2dp(16), gap: px2dp(12) },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    borderWidth: px2dp(2),
    borderColor: 'rgba(255,255,255,0.9)',
    backgroundColor: 'white',
  },
  texts: { flex: 1, gap: px2dp(4) },
  roles: { fontSize: FontSize.fs_12, color: 'rgba(255,255,255,0.85)' },
  name: { fontSize: FontSize.fs_20, fontWeight: 'bold', color: 'white' },
});
