import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactElement, useCallback, useContext } from 'react';
import { permitted } from '@/stores/permitted';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { SubTab, type VyTabProps } from '@/VyComponent/base/VyTab';

export interface PageTab {
  name: string;
  /** The permission that the user needs. */
  code?: string;
  page: ReactElement;
}

interface PageTabsProps extends Omit<VyTabProps, 'routes' | 'initialRouteName'> {
  tabs: readonly PageTab[];
  /** The tab shown first, if the user may see it. */
  initialTab?: string;
  /** Called with the name of the tab that has come to the front. */
  onShow?: (name: string) => void;
}

interface PagesAround {
  pages: Record<string, ReactElement>;
  onShow?: (name: string) => void;
}

const Pages = createContext<PagesAround>({ pages: {} });

/**
 * Renders the page of its tab. All tabs share this one component: if each render created new ones, the pages would
 * remount, and lose their input and scroll position.
 */
function Page() {
  const { name } = useRoute();
  const { pages, onShow } = useContext(Pages);
  useWhileFocused(useCallback(() => onShow?.(name), [name, onShow]));
  return pages[name];
}

/** Pages under tabs, without those that the user has no permission for. A page may contain tabs itself. */
export const PageTabs = observer(function PageTabs({ tabs, initialTab, onShow, ...look }: PageTabsProps) {
  const shown = permitted(tabs);
  // The home tab opens such screens even for users who may see none of their tabs.
  if (!shown.length) return <Placeholder icon="empty" text="暂无权限访问本页面" />;
  return (
    <Pages value={{ pages: Object.fromEntries(shown.map(({ name, page }) => [name, page])), onShow }}>
      <SubTab
        {...look}
        initialRouteName={initialTab}
        routes={shown.map(({ name }) => ({ name, component: Page }))}
      />
    </Pages>
  );
});
