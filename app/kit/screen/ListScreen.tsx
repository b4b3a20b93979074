import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyQuery, NeededQuery } from '@/api/Calls';
import { permitted } from '@/stores/permitted';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import type { TitleBarOption } from '@/VyComponent/base/titleBar/BarContent';
import { ListPage, type ListPageProps } from './ListPage';
import { type PageTab, PageTabs } from './PageTabs';

interface ScreenProps {
  /** Optional if there are tabs: their names then fill the title bar. */
  title?: string;
  /** What the plus in the title bar adds. With several entries, it opens a menu. */
  add?: TitleBarOption[];
  titleBar?: VyTitleBarProps;
  /** Shown under the title. */
  notice?: ReactNode;
}

interface Tabs {
  tabs: readonly PageTab[];
  /** The tab shown first, if the user may see it. */
  initialTab?: string;
  /** Called with the name of the tab that has come to the front. */
  onShow?: (name: string) => void;
}

type ListScreenProps<Row extends object, Query extends object> = ScreenProps &
  (Tabs | (ListPageProps<Row, Query> & NeededQuery<Query>));

/** A list of records, or several lists under tabs, with a button that adds a record. */
export const ListScreen = observer(function ListScreen<Row extends object, Query extends object = AnyQuery>({
  title,
  add = [],
  titleBar,
  notice,
  ...content
}: ListScreenProps<Row, Query>) {
  const isTitledByTabs = 'tabs' in content && title === undefined && permitted(content.tabs).length > 0;
  return (
    <View style={styles.screen}>
      <VyTitleBar
        type={isTitledByTabs ? 'ONLY_SAFE_VIEW' : undefined}
        title={title}
        isGradients
        barStyle="light-content"
        {...plus(add)}
        {...titleBar}
      />
      {!isTitledByTabs && notice}
      {'tabs' in content ? (
        <PageTabs
          {...content}
          showBackIcon={isTitledByTabs}
          isGradients={isTitledByTabs}
          renderTabBarFooter={() => notice}
        />
      ) : (
        <ListPage<Row> {...content} />
      )}
    </View>
  );
  // Without this cast, the type that `observer` returns would accept any query.
}) as <Row extends object, Query extends object = AnyQuery>(
  props: ListScreenProps<Row, Query>,
) => ReactElement;

function plus(add: TitleBarOption[]): VyTitleBarProps {
  if (add.length !== 1) return { optionsIcon: PLUS, options: add };
  return {
    rightComponent: permitted(add).map(({ name, onPress }) => (
      <VyImageView key={name} name={PLUS} accessibilityLabel={name} style={styles.plus} onPress={onPress} />
    )),
  };
}

const PLUS = 'option_icon_add_circle';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  plus: { width: px2dp(24), height: px2dp(24), tintColor: 'white' },
});
