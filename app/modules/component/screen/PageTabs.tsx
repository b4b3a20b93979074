import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactElement, useContext } from 'react';
import { permitted } from '@/stores/permitted';
import { StandIn } from '@/VyComponent/base/list/StandIn';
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
}

const Pages = createContext<Record<string, ReactElement>>({});

/** The page of the tab around it: the tabs know pages by name, and keep what is typed and scrolled in them. */
const Page = () => useContext(Pages)[useRoute().name];

/** Pages side by side, as far as the user may see them. A page may be tabs again. */
export const PageTabs = observer(function PageTabs({ tabs, initialTab, ...look }: PageTabsProps) {
  const shown = permitted(tabs);
  // The home page leads here also those who may see none of them.
  if (!shown.length) return <StandIn icon="empty" text="暂无权限访问本页面" />;
  return (
    <Pages value={Object.fromEntries(shown.map(({ name, page }) => [name, page]))}>
      <SubTab
        {...look}
        initialRouteName={initialTab}
        routes={shown.map(({ name }) => ({ name, component: Page }))}
      />
    </Pages>
  );
});
