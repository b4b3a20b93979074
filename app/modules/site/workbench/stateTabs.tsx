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
  /** What is listed. */
  name: string;
  /** The permission it takes. */
  code: string;
  /** The names of the tabs, by the states that they show. */
  states: Record<string, string>;
  /** What the search looks through. */
  searchedFields: string;
  /** Can be narrowed down to one delivery BD. */
  hasBdFilter?: boolean;
}

/** Records of one kind by how far they are. */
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
        // A step on the site moves records from one list to another.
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

/** Of sheets on paper, which a dispatcher's office looks through. */
export const SHEET_STATES = { ALL: '全部', WAITING_EXAMINE: '待审核', REJECTED: '已驳回' };
