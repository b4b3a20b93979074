import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isNetworkIdle } from '@/api/fetchFactory';
import { lazyScreen } from '@/kit/screen/lazyScreen';
import { ScreenGuard } from '@/kit/screen/ScreenGuard';
import { useBackHandler } from '@/kit/screen/useBackHandler';
import { useLeagueBillShare } from '@/pages/tab/home/useLeagueBillShare';
import { Workbench } from '@/pages/tab/Workbench';
import { codePrefetch } from '@/platform/codePrefetch';
import { WarmUp } from '@/platform/WarmUp';
import { userStore } from '@/stores/userStore';
import type { PictureName } from '@/VyComponent/common/images/images';
import { ErrorBoundary } from '@/VyComponent/base/ErrorBoundary';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { followLinks } from './links';

interface HomeTab {
  name: string;
  title: string;
  component: ComponentType;
  icon: PictureName;
  activeIcon: PictureName;
  /** Shown only to users with this permission code. */
  code?: string;
}

const WORK_BENCH = 'WORK_BENCH';

/** The other tabs are loaded on demand, because only the first one is needed at the start of the app. */
const League = lazyScreen(async () => (await import('@/pages/tab/League')).League);
const Diduda = lazyScreen(async () => (await import('@/pages/tab/Diduda')).Diduda);
const Center = lazyScreen(async () => (await import('@/pages/tab/Center')).Center);

const loadList = async () => (await import('@/kit/screen/SampleList')).SampleList;

const TABS: HomeTab[] = [
  {
    name: 'Workbench',
    title: '转租管理',
    component: Workbench,
    icon: 'tab_workbench',
    activeIcon: 'tab_workbench_active',
    code: WORK_BENCH,
  },
  {
    name: 'League',
    title: '联营管理',
    component: League,
    icon: 'tab_league',
    activeIcon: 'tab_league_active',
    code: WORK_BENCH,
  },
  {
    name: 'Diduda',
    title: 'CRM',
    component: Diduda,
    icon: 'tab_diduda',
    activeIcon: 'tab_diduda_active',
  },
  {
    name: 'Center',
    title: '我的',
    component: Center,
    icon: 'tab_center',
    activeIcon: 'tab_center_active',
  },
];

const ICON = { width: px2dp(22), height: px2dp(22) };

const tabOptions = ({ title, icon, activeIcon }: HomeTab): BottomTabNavigationOptions => ({
  title,
  tabBarIcon: ({ focused }) => <VyImageView name={focused ? activeIcon : icon} style={ICON} />,
});

const Tabs = createBottomTabNavigator();

export const HomeTabs = observer(function HomeTabs() {
  useBackHandler();
  useEffect(followLinks, []);
  useEffect(() => codePrefetch.fetch(isNetworkIdle), []);
  useLeagueBillShare();
  const { bottom } = useSafeAreaInsets();

  // All tabs are shown until the permission codes are loaded.
  const allowed = ({ code }: HomeTab) =>
    !code || !userStore.isAuthorityListSynced() || userStore.checkAuthority(code);

  return (
    <>
      <ErrorBoundary>
        <WarmUp load={loadList} />
      </ErrorBoundary>
      <Tabs.Navigator
        screenLayout={({ children }) => <ScreenGuard>{children}</ScreenGuard>}
        screenOptions={{
          headerShown: false,
          tabBarAllowFontScaling: false,
          tabBarActiveTintColor: '#E60012',
          tabBarInactiveTintColor: '#BCBDC5',
          tabBarLabelPosition: 'below-icon',
          tabBarIconStyle: ICON,
          // The library pads each tab, which would leave no room for its label.
          tabBarItemStyle: { marginVertical: -5 },
          tabBarLabelStyle: { fontSize: px2dp(10), lineHeight: px2dp(13) },
          tabBarStyle: {
            height: px2dp(50) + bottom,
            paddingTop: px2dp(6),
            paddingBottom: bottom || px2dp(8),
          },
        }}
      >
        {TABS.filter(allowed).map(tab => (
          <Tabs.Screen key={tab.name} name={tab.name} component={tab.component} options={tabOptions(tab)} />
        ))}
      </Tabs.Navigator>
    </>
  );
});
