import { NavigationRouteContext, useRoute } from '@react-navigation/native';
import { isEqual } from 'es-toolkit';
import { type ComponentType, memo, useMemo } from 'react';

interface TabPageProps {
  page: ComponentType;
  params?: object;
}

/** A tab's page. Its route parameters follow what the screen around it passes, also after the first drawing. */
export const TabPage = memo(function TabPage({ page: Page, params }: TabPageProps) {
  const route = useRoute();
  const current = useMemo(() => ({ ...route, params: { ...route.params, ...params } }), [route, params]);
  return (
    <NavigationRouteContext value={current}>
      <Page />
    </NavigationRouteContext>
  );
}, isEqual);
