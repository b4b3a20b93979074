import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { AnyQuery, ListCall, NeededQuery } from '@/api/Calls';
import { RecordDue } from '@/VyComponent/base/recordIsStale';
import { ShownRow } from '@/VyComponent/base/useRowState';
import { VyFlatList, type VyFlatListHandle, type VyFlatListProps } from '@/VyComponent/base/VyFlatList';
import { fetchPage } from './fetchPage';
import { onRecordChanges } from './recordChanges';

export interface RecordListProps<Row extends object, Query extends object = AnyQuery> extends Omit<
  VyFlatListProps<Row>,
  'onFetch' | 'renderItem' | 'data'
> {
  /** The endpoint: it answers page by page, or with all rows at once. */
  load: ListCall<Row, Query>;
  /** Goes along with every page; another query loads the list anew. */
  query?: Partial<Query>;
  card: (row: Row) => ReactElement;
  fRef?: Ref<VyFlatListHandle<Row>>;
}

/** The records that an endpoint lists, a card each. It follows what becomes of them elsewhere. */
export function RecordList<Row extends object, Query extends object = AnyQuery>({
  load,
  query,
  card,
  fRef,
  ...rest
}: RecordListProps<Row, Query> & NeededQuery<Query>) {
  const list = useRef<VyFlatListHandle<Row>>(null!);
  useImperativeHandle(fRef, () => list.current, []);

  const asked = JSON.stringify(query);
  const loaded = useRef(asked);
  useEffect(() => {
    if (asked === loaded.current) return;
    loaded.current = asked;
    list.current.refresh(true, true);
  }, [asked]);

  useEffect(
    () =>
      onRecordChanges({
        changed: ids => ids.forEach(list.current.renewRow),
        gone: id => list.current.removeRow(id),
        added: (endpoint = load) => endpoint === load && list.current.refresh(),
        news: () => list.current.lookAgain(),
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
          <RecordDue value={() => list.current.isDue(item)}>{card(item)}</RecordDue>
        </ShownRow>
      )}
    />
  );
}
