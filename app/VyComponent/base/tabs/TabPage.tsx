import { NavigationRouteContext, TabActions, useNavigation, useRoute } from '@react-navigation/native';
import { isEqual } from 'es-toolkit';
import { type ComponentType, memo, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectTab } from '../ScrollToView';

interface TabPageProps {
  page: ComponentType;
  params?: object;
}

/**
 * A tab's page. Its route parameters are updated whenever the surrounding screen passes new ones. The tab is selected
 * when one of the page's fields gets the focus or has to be corrected. Screens above the tabs stay open.
 */
export const TabPage = memo(function TabPage({ page: Page, params }: TabPageProps) {
  const route = useRoute();
  const navigation = useNavigation();
  const show = useCallback(() => {
    if (!navigation.isFocused()) navigation.dispatch(TabActions.jumpTo(route.name));
  }, [navigation, route.name]);
  const current = useMemo(() => ({ ...route, params: { ...route.params, ...params } }), [route, params]);
  return (
    <NavigationRouteContext value={current}>
      <SelectTab value={show}>
        <View style={styles.page} onFocus={show}>
          <Page />
        </View>
      </SelectTab>
    </NavigationRouteContext>
  );
}, isEqual);

const styles = StyleSheet.create({ page: { flex: 1 } });
