import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactElement, useCallback, useContext } from 'react';
import { permitted } from '@/stores/permitted';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { SubTab, type VyTabProps } from '@/VyComponent/base/VyTab';

export interface PageTab {
  name: string;
  /** The permission it takes. */
  code?: string;
  page: ReactElement;
}

interface PageTabsProps extends Omit<VyTabProps, 'routes' | 'initialRouteName'> {
  tabs: readonly PageTab[];
  /** The tab shown first, if the user may see it. */
  initialTab?: string;
  /** Told which tab has come to the front. */
  onShow?: (name: string) => void;
}

interface PagesAround {
  pages: Record<string, ReactElement>;
  onShow?: (name: string) => void;
}

const Pages = createContext<PagesAround>({ pages: {} });

/** The page of the tab around it: the tabs know pages by name, and keep what is typed and scrolled in them. */
function Page() {
  const { name } = useRoute();
  const { pages, onShow } = useContext(Pages);
  useWhileFocused(useCallback(() => onShow?.(name), [name, onShow]));
  return pages[name];
}

/** Pages side by side, as far as the user may see them. A page may be tabs again. */
export const PageTabs = observer(function PageTabs({ tabs, initialTab, onShow, ...look }: PageTabsProps) {
  const shown = permitted(tabs);
  // The home page leads here also those who may see none of them.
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
