import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyQuery } from '@/api/Calls';
import { LetterIndexedList } from '@/VyComponent/base/letters/LetterIndexedList';
import { NoRows } from '@/VyComponent/base/list/NoRows';
import { PagedRows } from '@/VyComponent/base/list/PagedRows';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { useWhileFocused } from '@/VyComponent/base/useWhileFocused';
import { VyText } from '@/VyComponent/base/VyText';
import { fetchPage } from '../screen/fetchPage';
import { onRecordChanges } from '../screen/recordChanges';
import { toLetterSections, type LetterGroup } from './LetterGroup';

interface LetterGroupsProps<Row extends object> {
  /** The endpoint, which returns all rows at once, grouped by their first letters. */
  load: (query: AnyQuery) => Promise<LetterGroup<Row>[]>;
  /** Sent with the request. When it changes, the list reloads. */
  query?: object;
  row: (row: Row) => ReactNode;
  /** In pixels of the design, as for `px2dp`. */
  rowHeight?: number;
  /** Shown above the list, once it has loaded. */
  head?: ReactNode;
  /** Decides which of the loaded rows are shown; by default, all of them. */
  filter?: (row: Row) => boolean;
}

const EVERYTHING = { size: 999 };

/** A list of records grouped by letter, with an index to jump along. */
export const LetterGroups = observer(function LetterGroups<Row extends object>({
  load,
  query,
  row,
  rowHeight = 40,
  head,
  filter,
}: LetterGroupsProps<Row>) {
  const [list] = useState(() => new PagedRows<LetterGroup<Row>>());
  useLayoutEffect(() => {
    list.onFetch = fetchPage(load, { ...EVERYTHING, ...query });
  });
  const asked = JSON.stringify(query);
  useEffect(() => list.reload(false), [list, asked]);

  const isOutdated = useRef(false);
  useEffect(() => onRecordChanges({ onChanged: () => void (isOutdated.current = true) }), []);
  useWhileFocused(
    useCallback(() => {
      if (isOutdated.current) list.refresh(false);
      isOutdated.current = false;
    }, [list]),
  );

  if (list.status === 'loadErr') return <NoRows list={list} />;
  const groups = toLetterSections(list.rows, filter);
  return (
    <>
      {head}
      {groups.some(({ items }) => items.length > 0) ? (
        <LetterIndexedList
          dataArray={groups}
          Section_Height={px2dp(30)}
          Index_Height={px2dp(rowHeight)}
          renderSection={({ prefix }) => (
            <View style={styles.section}>
              <VyText style={styles.letter}>{prefix}</VyText>
            </View>
          )}
          renderItem={row}
        />
      ) : (
        <NoRows list={list} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  section: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: px2dp(15),
    backgroundColor: color.bg_secondary,
  },
  letter: { fontWeight: '500' },
});
