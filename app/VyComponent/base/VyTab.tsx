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
  /** The tab's label, and the name of its page. */
  name: string;
  component: ComponentType;
  /** The page's route parameters. */
  params?: object;
  options?: MaterialTopTabNavigationOptions;
}

export interface VyTabProps {
  routes?: TabRoute[];
  /** The tab shown first, also when the screen is opened again; a name that no tab has stands for the first one. */
  initialRouteName?: string;
  /** False builds all pages at once, not each when it is first shown. */
  lazy?: boolean;
  swipeEnabled?: boolean;
  scrollEnabled?: boolean;
  activeTintColor?: string;
  inactiveTintColor?: string;
  tabBarLabelNumberOfOne?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
  /** Over everything else that the tab row is told. */
  tabBarOptions?: MaterialTopTabNavigationOptions;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** A header with a back arrow and the tabs as titles takes the place of the tab row. */
  showBackIcon?: boolean;
  isGradients?: boolean;
  renderTabBarFooter?: () => ReactNode;
}

const Tabs = createMaterialTopTabNavigator();

/** A row of tabs over pages that can be swiped. */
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
  // Tabs that these take the place of have to be gone first, or these would open at the tab where those were left.
  // What is to be built at once can't wait: a form needs its fields before its values.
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
      // The system's back key leaves the screen.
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
          // A single tab has nothing to be told apart from, and its mark would stand beside the label.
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

/** A way back to the screen may ask for another tab; the pages stay as they were left. */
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

/** Five tabs find room side by side. Of more, the next label shows in part, so that nobody takes the fourth for the last. */
const paddingOf = (tabs: number) => (tabs < 5 ? 10 : tabs === 5 ? 0 : 5);

/** Tabs as wide as their labels. A preset that the caller gives as well is replaced whole. */
export const SubTab = (props: VyTabProps) => {
  const paddingHorizontal = px2dp(paddingOf(props.routes?.length ?? 0));
  const tabBarItemStyle = { width: 'auto', marginHorizontal: px2dp(10), paddingHorizontal } as const;
  return <VyTab {...SUB_TAB} tabBarOptions={{ tabBarItemStyle }} {...props} />;
};

VyTab.SubTab = SubTab;
