import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useCallback, useEffect } from 'react';
import { type RefreshControlProps, ScrollView, StyleSheet, View } from 'react-native';
import { messageStore } from '@/stores/messageStore';
import { userStore } from '@/stores/userStore';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { RED_GRADIENT, VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import { VyGradients } from '@/VyComponent/base/VyGradients';
import { MissingPermissions } from './MissingPermissions';
import { UserRow } from './UserRow';

interface HomeFrameProps {
  /** Drawn at the end of the row with the user's name. */
  action?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  children: ReactNode;
}

/** The layout of the business tabs: the user's name on a red arc, and cards below. */
export function HomeFrame({ action, refreshControl, children }: HomeFrameProps) {
  useEffect(() => {
    // Imported only after the first render, because the region table is large and the home tabs don't show it.
    void import('@/stores/addressDataStore').then(module => module.addressDataStore.formatAddressData());
  }, []);

  useFocusEffect(
    useCallback(() => {
      void userStore.getSysNotice();
      if (userStore.isConfirmToken) void messageStore.getMessageUnreadCount();
    }, []),
  );

  return (
    <View style={styles.screen}>
      <VyTitleBar type="ONLY_SAFE_VIEW" isGradients gradientsColors={ARC_TOP} barStyle="light-content" />
      <ScrollView
        refreshControl={refreshControl}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.arc}>
          <VyGradients colors={RED_GRADIENT} type="column" locations={ARC_PART} style={styles.fill} />
        </View>
        <UserRow>{action}</UserRow>
        {children}
        <MissingPermissions />
      </ScrollView>
    </View>
  );
}

/** The arc is the lower end of a large circle, most of which is above the screen. A wide window stretches it. */
const ARC_HEIGHT = px2dp(197);
const CIRCLE = px2dp(900);
const CIRCLE_WIDTH = `${(100 * 900) / 375}%` as const;
const ARC_PART = [1 - ARC_HEIGHT / CIRCLE, 1] as const;
const ARC_TOP = [RED_GRADIENT[0], RED_GRADIENT[0]] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  arc: {
    position: 'absolute',
    top: ARC_HEIGHT - CIRCLE,
    alignSelf: 'center',
    width: CIRCLE_WIDTH,
    height: CIRCLE,
    borderRadius: '50%',
    overflow: 'hidden',
  },
  fill: { flex: 1 },
  content: { paddingBottom: px2dp(24) },
});
