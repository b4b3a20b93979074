import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import type { VyFlatListHandle } from '@/VyComponent/base/VyFlatList';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { TitleBarOption } from '@/VyComponent/base/titleBar/BarContent';
import type { ListFilter, ListSearch, QueryFields } from '../filters/ListFilter';
import { ListFilterBar } from '../filters/ListFilterBar';
import { CardList } from './CardList';
import type { RecordListProps } from './RecordList';

interface ListScreenProps<Row extends object> extends Omit<RecordListProps<Row>, 'fRef' | 'style'> {
  title: string;
  filters?: readonly ListFilter[];
  search?: ListSearch;
  /** What can be added to the list; offered under a plus in the title bar. */
  add?: (list?: VyFlatListHandle<Row>) => TitleBarOption[];
  /** Over or under the list. */
  children?: ReactNode;
}

/** The records of one kind: narrowed down by filters and a search, a card each, with what can be added. */
export function ListScreen<Row extends object>({
  title,
  filters = [],
  search,
  add,
  query,
  children,
  ...list
}: ListScreenProps<Row>) {
  const [rows, setRows] = useState<VyFlatListHandle<Row> | null>(null);
  const [chosen, setChosen] = useState<QueryFields>({});

  return (
    <View style={styles.screen}>
      <VyTitleBar
        title={title}
        isGradients
        barStyle="light-content"
        optionsIcon="option_icon_add_circle"
        options={add?.(rows ?? undefined)}
      />
      <ListFilterBar
        filters={filters}
        search={search}
        onChange={fields => setChosen(held => ({ ...held, ...fields }))}
      />
      {children}
      <CardList {...list} query={{ ...query, ...chosen }} fRef={setRows} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
