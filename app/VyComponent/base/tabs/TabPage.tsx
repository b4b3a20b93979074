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
 * A tab's page. Its route parameters follow what the screen around it passes, also after the first drawing. When the
 * keyboard leads to one of its fields, or one has to be mended, it comes to the front of its tabs: screens that lie over
 * these stay.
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
