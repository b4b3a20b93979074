import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyQuery, NeededQuery } from '@/api/Calls';
import { px2dp } from '@/VyComponent/base/metrics';
import { type QueryFilter, type ListSearch, type QueryFields, startFields } from '../filters/QueryFilter';
import { ListFilterBar } from '../filters/ListFilterBar';
import { RecordList, type RecordListProps } from './RecordList';
import { useReadOnly } from './readOnlyScreens';

export interface ListPageProps<Row extends object, Query extends object = AnyQuery> extends RecordListProps<
  Row,
  Query
> {
  filters?: readonly QueryFilter<Partial<Record<keyof NoInfer<Query>, unknown>>>[];
  search?: ListSearch<Query>;
  /** More controls that narrow down the list, shown beside the filters. They get what has been chosen so far. */
  moreFilters?: (chosen: QueryFields, choose: (fields: QueryFields) => void) => ReactNode;
}

/**
 * A list of records, each on a card, with filters and a search. It fills a list screen, a tab, or a page of a detail
 * screen.
 */
export function ListPage<Row extends object, Query extends object = AnyQuery>({
  filters,
  search,
  moreFilters,
  query,
  card,
  ...list
}: ListPageProps<Row, Query> & NeededQuery<Query>) {
  useReadOnly();
  const [chosen, setChosen] = useState<QueryFields>(() => startFields(filters));
  const choose = (fields: QueryFields) => setChosen(current => ({ ...current, ...fields }));
  return (
    <View style={styles.page}>
      {(filters || search) && (
        <ListFilterBar
          filters={filters}
          search={search}
          rightComponent={moreFilters && (() => moreFilters(chosen, choose))}
          onChange={choose}
        />
      )}
      {list.totalTitle === undefined && <View style={styles.gap} />}
      <RecordList<Row>
        {...list}
        query={{ ...query, ...chosen }}
        card={row => <View style={styles.card}>{card(row)}</View>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  gap: { height: px2dp(8) },
  // Cards are as wide as their container, so the margin is set here.
  card: { marginHorizontal: px2dp(8) },
});
