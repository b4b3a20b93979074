import { optionFilter } from '@/kit/filters/optionFilter';
import { ListPage } from '@/kit/screen/ListPage';
import { ListScreen } from '@/kit/screen/ListScreen';
import type { PageTab } from '@/kit/screen/PageTabs';
import type { Suspension } from './Suspension';
import { SuspensionCard } from './SuspensionCard';
import {
  customerSuspensionSide,
  type SuspensionSide,
  tenantSuspensionSide,
  partyLabelOf,
} from './suspensionSides';

declare module '@/services/screens' {
  interface Screens {
    ApplySuspensionList: undefined;
  }
}

function tabOf<Own extends Suspension>(side: SuspensionSide<Own>): PageTab {
  const name = `${partyLabelOf(side)}报停`;
  return {
    name,
    code: side.lookCode,
    page: (
      <ListPage
        load={side.list}
        filters={[optionFilter(side.statusKey, '报停状态', side.states)]}
        search={side.search}
        totalTitle={`条${name}`}
        card={suspension => <SuspensionCard side={side} suspension={suspension} />}
      />
    ),
  };
}

/** Suspensions, in which machines stand idle without rent. Customers apply for them, and merchants agree to them. */
export const ApplySuspensionList = () => (
  <ListScreen tabs={[tabOf(customerSuspensionSide), tabOf(tenantSuspensionSide)]} />
);
