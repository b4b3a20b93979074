import type { ListSearch, QueryFilter } from '@/kit/filters/QueryFilter';
import { ListPage } from '@/kit/screen/ListPage';
import { type PageTab, PageTabs } from '@/kit/screen/PageTabs';
import type { RecordListProps } from '@/kit/screen/RecordList';
import type { OptionItem } from '@/stores/dictStore';
import { filterStore } from '@/stores/filterStore';

const deliveryBd: QueryFilter = {
  key: 'deliverBdId',
  name: '交付BD',
  load: async () => {
    await filterStore.getBdList();
    return filterStore.bdList;
  },
  query: (bd?: OptionItem<string | number>) => ({ deliverBdId: bd?.value }),
};

interface StateTabsOptions<Row extends object> extends Pick<RecordListProps<Row>, 'load' | 'idKey' | 'card'> {
  /** What the records are called, such as 进场申请. */
  name: string;
  /** The permission needed to see the records. */
  code: string;
  /** The titles of the tabs, by the state that each shows. */
  states: Record<string, string>;
  /** The fields that the search covers, as the placeholder names them. */
  searchedFields: string;
  /** Whether the records can be filtered by delivery BD. */
  hasBdFilter?: boolean;
}

/** Records of one kind, with a tab for each state. */
export function stateTabs<Row extends object>({
  name,
  code,
  states,
  searchedFields,
  hasBdFilter = true,
  ...list
}: StateTabsOptions<Row>): PageTab {
  const search: ListSearch = { key: 'condition', placeholder: `搜索${searchedFields}` };
  const tabs = Object.entries(states).map(([status, title]) => ({
    name: title,
    page: (
      <ListPage
        {...list}
        // Work on a site changes the state of records, and thereby the tab that lists them.
        focusRefresh
        query={{ status }}
        filters={hasBdFilter ? [deliveryBd] : undefined}
        search={search}
        totalTitle={`条${name}`}
      />
    ),
  }));
  return { name, code, page: <PageTabs tabs={tabs} /> };
}

/** The tabs of the confirmations, by state. Only confirmations on paper are reviewed. */
export const CONFIRMATION_STATES = { ALL: '全部', WAITING_EXAMINE: '待审核', REJECTED: '已驳回' };
