import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { TitleBarOption } from '@/VyComponent/base/titleBar/BarContent';
import { ListPage, type ListPageProps } from './ListPage';
import { type PageTab, PageTabs } from './PageTabs';

interface Tabs {
  tabs: readonly PageTab[];
  initialTab?: string;
}

type ListScreenProps<Row extends object> = (ListPageProps<Row> | Tabs) & {
  title: string;
  /** What can be added to the list; offered under a plus in the title bar. */
  add?: TitleBarOption[];
  /** Under the title. */
  children?: ReactNode;
};

/** The records of one kind, or of several kinds under tabs, with what can be added. */
export const ListScreen = <Row extends object>({ title, add, children, ...page }: ListScreenProps<Row>) => (
  <View style={styles.screen}>
    <VyTitleBar
      title={title}
      isGradients
      barStyle="light-content"
      optionsIcon="option_icon_add_circle"
      options={add}
    />
    {children}
    {'tabs' in page ? <PageTabs {...page} /> : <ListPage<Row> {...page} />}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
