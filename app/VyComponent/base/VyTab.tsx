import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useRoute } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { pager } from '@/platform/pager';
import { windowSize } from '@/platform/window';
import { px2dp } from './metrics';
import { TabHeader } from './tabs/TabHeader';
import { tabLabel } from './tabs/tabLabel';
import { TabPage } from './tabs/TabPage';
import { color } from './theme';

interface TabRoute {
  /** The tab's label, and the name of its route. */
  name: string;
  component: ComponentType;
  /** The page's route parameters. */
  params?: object;
  options?: MaterialTopTabNavigationOptions;
}

export interface VyTabProps {
  routes?: TabRoute[];
  /** The tab shown first, also when the screen is opened again. Without a valid name, the first one. */
  initialRouteName?: string;
  /** False mounts all pages at once, instead of each when it is first shown. */
  lazy?: boolean;
  swipeEnabled?: boolean;
  scrollEnabled?: boolean;
  activeTintColor?: string;
  inactiveTintColor?: string;
  tabBarLabelNumberOfOne?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Overrides the tab row options that the other properties set. */
  tabBarOptions?: MaterialTopTabNavigationOptions;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Replaces the tab row by a header with a back arrow and the tabs as titles. */
  showBackIcon?: boolean;
  isGradients?: boolean;
  renderTabBarFooter?: () => ReactNode;
}

const Tabs = createMaterialTopTabNavigator();

/** A row of tabs over pages that can be swiped. Screens use `PageTabs`. */
export function VyTab({
  routes = [],
  initialRouteName,
  lazy = true,
  swipeEnabled = true,
  scrollEnabled = true,
  activeTintColor = color.red,
  inactiveTintColor = '#666666',
  tabBarLabelNumberOfOne = false,
  style,
  labelStyle,
  indicatorStyle,
  tabBarOptions,
  wrapperStyle,
  showBackIcon = false,
  isGradients = false,
  renderTabBarFooter,
}: VyTabProps) {
  // Tabs that replace others wait until those are unmounted. Otherwise they would open at the tab where those were
  // left. Pages that are mounted at once can't wait, as a form needs its fields before its values.
  const [canMount, setCanMount] = useState(!lazy);
  useLayoutEffect(() => setCanMount(true), []);
  if (!routes.length || !canMount) return null;
  const first = routes.find(({ name }) => name === initialRouteName)?.name;

  const header = (props: MaterialTopTabBarProps) => (
    <TabHeader {...props} isGradients={isGradients} footer={renderTabBarFooter?.()} />
  );
  const label = tabBarLabelNumberOfOne ? tabLabel(routes.length, labelStyle) : undefined;
  return (
    <Tabs.Navigator
      initialRouteName={first}
      layout={({ navigation, children }) => (
        <Reopened show={() => first && navigation.navigate(first)}>{children}</Reopened>
      )}
      // The back button leaves the screen, instead of returning to the previous tab.
      backBehavior="none"
      initialLayout={{ width: windowSize().width }}
      {...pager}
      style={[pager.style, wrapperStyle]}
      tabBar={showBackIcon ? header : undefined}
      screenOptions={{
        lazy,
        swipeEnabled,
        tabBarAllowFontScaling: false,
        tabBarScrollEnabled: scrollEnabled,
        tabBarActiveTintColor: isGradients ? 'white' : activeTintColor,
        tabBarInactiveTintColor: isGradients ? 'rgba(255,255,255,0.8)' : inactiveTintColor,
        tabBarStyle: [{ backgroundColor: isGradients ? 'transparent' : '#fff' }, style],
        tabBarLabelStyle: [{ fontSize: px2dp(14) }, labelStyle],
        tabBarLabel: label,
        tabBarIndicatorStyle: [
          { height: px2dp(3), bottom: 5, marginHorizontal: px2dp(80) },
          indicatorStyle,
          // A single tab needs no indicator, which wouldn't even be aligned with the label.
          { backgroundColor: isGradients || routes.length === 1 ? 'transparent' : '#ff0000' },
        ],
        ...tabBarOptions,
      }}
    >
      {routes.map(({ name, component, params, options }) => (
        <Tabs.Screen key={name} name={name} initialParams={params} options={options}>
          {() => <TabPage page={component} params={params} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}

/** Opens the requested tab when the user returns to the screen with new parameters. The pages keep their state. */
function Reopened({ show, children }: { show: () => unknown; children: ReactNode }) {
  const { params } = useRoute();
  const opened = useRef(params);
  useEffect(() => {
    if (opened.current !== params) show();
    opened.current = params;
  });
  return children;
}

const SUB_TAB = {
  tabBarLabelNumberOfOne: true,
  labelStyle: { fontSize: px2dp(14), fontWeight: '700', padding: 0 },
  indicatorStyle: { width: '40%', marginHorizontal: 'auto' },
} satisfies VyTabProps;

/** Up to five tabs fit side by side. With more, part of the next label stays visible, as a hint to scroll. */
const paddingOf = (tabs: number) => (tabs < 5 ? 10 : tabs === 5 ? 0 : 5);

/** Tabs as wide as their labels. A property that the caller passes replaces the whole preset; they aren't merged. */
export const SubTab = (props: VyTabProps) => {
  const paddingHorizontal = px2dp(paddingOf(props.routes?.length ?? 0));
  const tabBarItemStyle = { width: 'auto', marginHorizontal: px2dp(10), paddingHorizontal } as const;
  return <VyTab {...SUB_TAB} tabBarOptions={{ tabBarItemStyle }} {...props} />;
};

VyTab.SubTab = SubTab;
