import { observer } from 'mobx-react-lite';
import { CRM_HOME_URL } from '@/config/env';
import { PreloadedPage } from '@/platform/PreloadedPage';
import { permitted } from '@/stores/permitted';
import { PullToRefresh } from '@/VyComponent/base/PullToRefresh';
import { CountCard } from './home/CountCard';
import { EntryCard } from './home/EntryCard';
import { WORKBENCH_ENTRIES, withBadge } from './home/entryTiles';
import { HomeFrame } from './home/HomeFrame';
import { STATISTICS, TASKS } from './home/homeCounts';
import { MessageButton } from './home/MessageButton';
import { useHomeCounts } from './home/useHomeCounts';
import { useWaitingTickets } from './home/useWaitingTickets';

/** The first tab: statistics and pending tasks for the user's role, and the entries to all lists. */
export const Workbench = observer(function Workbench() {
  const { role, counts, refreshing, refresh } = useHomeCounts();
  const tickets = useWaitingTickets();
  return (
    <HomeFrame
      action={<MessageButton />}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
    >
      <CountCard cells={STATISTICS[role]} counts={counts} />
      <CountCard cells={permitted(TASKS[role] ?? [])} counts={counts} waiting />
      {WORKBENCH_ENTRIES.map(group => (
        <EntryCard key={group.title} {...group} tiles={withBadge(group.tiles, 'CUSTOMER_SERVICE', tickets)} />
      ))}
      <PreloadedPage uri={CRM_HOME_URL} />
    </HomeFrame>
  );
});
