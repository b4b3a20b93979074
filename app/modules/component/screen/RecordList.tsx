import { type ReactElement, useCallback, useEffect, useRef, useState } from 'react';
import type { RequestFunction } from '@/api/fetchFactory';
import { VyFlatList, type VyFlatListHandle, type VyFlatListProps } from '@/VyComponent/base/VyFlatList';
import { fetchPage } from './fetchPage';

/** Where a row stands, for the screens that it opens. */
export interface RowPlace<Row extends object> {
  index: number;
  list: VyFlatListHandle<Row>;
}

export interface RecordListProps<Row extends object> extends Omit<
  VyFlatListProps<Row>,
  'onFetch' | 'renderItem' | 'fRef'
> {
  /** The endpoint: it answers page by page, or with all rows at once. */
  load: RequestFunction;
  /** Goes along with every page; another query loads the list anew. */
  query?: object;
  card: (row: Row, place: RowPlace<Row>) => ReactElement;
  fRef?: (list: VyFlatListHandle<Row> | null) => void;
}

/** The records that an endpoint lists, a card each. */
export function RecordList<Row extends object>({ load, query, card, fRef, ...rest }: RecordListProps<Row>) {
  const [list, setList] = useState<VyFlatListHandle<Row> | null>(null);

  const asked = JSON.stringify(query);
  const loaded = useRef(asked);
  useEffect(() => {
    if (asked === loaded.current) return;
    loaded.current = asked;
    // Until the answer is there the rows are those of the former query.
    list?.refresh(true, true);
  }, [asked, list]);

  return (
    <VyFlatList<Row>
      {...rest}
      fRef={useCallback(
        (handle: VyFlatListHandle<Row> | null) => {
          setList(handle);
          fRef?.(handle);
        },
        [fRef],
      )}
      onFetch={fetchPage(load, query)}
      renderItem={({ item, index }) => list && card(item, { index, list })}
    />
  );
}
