import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { AnyQuery, ListCall, NeededQuery } from '@/api/Calls';
import { RecordIsStale } from '@/VyComponent/base/recordIsStale';
import { ShownRow } from '@/VyComponent/base/useRowState';
import { VyFlatList, type VyFlatListHandle, type VyFlatListProps } from '@/VyComponent/base/VyFlatList';
import { fetchPage } from './fetchPage';
import { onRecordChanges } from './recordChanges';

export interface RecordListProps<Row extends object, Query extends object = AnyQuery> extends Omit<
  VyFlatListProps<Row>,
  'onFetch' | 'renderItem' | 'data'
> {
  /** The endpoint that lists the records, page by page or all at once. */
  load: ListCall<Row, Query>;
  /** Sent with the request for each page. When it changes, the list reloads. */
  query?: Partial<Query>;
  card: (row: Row) => ReactElement;
  fRef?: Ref<VyFlatListHandle<Row>>;
}

/** An endpoint's records, each on a card. The list updates when other screens change one of them. */
export function RecordList<Row extends object, Query extends object = AnyQuery>({
  load,
  query,
  card,
  fRef,
  ...rest
}: RecordListProps<Row, Query> & NeededQuery<Query>) {
  const list = useRef<VyFlatListHandle<Row>>(null!);
  useImperativeHandle(fRef, () => list.current, []);

  const queryKey = JSON.stringify(query);
  const loadedKey = useRef(queryKey);
  useEffect(() => {
    if (queryKey === loadedKey.current) return;
    loadedKey.current = queryKey;
    list.current.refresh(true, true);
  }, [queryKey]);

  useEffect(
    () =>
      onRecordChanges({
        onChanged: ids => ids.forEach(list.current.refetchRow),
        onGone: id => list.current.removeRow(id),
        onAdded: (endpoint = load) => endpoint === load && list.current.refresh(),
        refetchList: () => list.current.refetchRows(),
      }),
    [load],
  );

  return (
    <VyFlatList<Row>
      {...rest}
      fRef={list}
      onFetch={fetchPage(load, query)}
      renderItem={({ item }) => (
        <ShownRow value={(item as { id?: unknown }).id ?? item}>
          <RecordIsStale value={() => list.current.isStale(item)}>{card(item)}</RecordIsStale>
        </ShownRow>
      )}
    />
  );
}
