import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { permitted } from '@/stores/permitted';
import { color } from '@/VyComponent/base/theme';
import { SubTab, type TabRoute } from '@/VyComponent/base/VyTab';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { BottomActionBar } from '../BottomActionBar';
import { type Action, menuOf } from './Action';
import { useRequest } from './useRequest';

export interface DetailTab extends TabRoute {
  /** The permission it takes. */
  code?: string;
}

interface DetailScreenProps<Rec extends object> {
  title: string;
  /** Brings the record; runs each time the screen comes to the front. */
  load: () => Promise<unknown>;
  /** What is held of the record so far. */
  record: Rec;
  actions?: readonly Action<Rec>[];
  /** Stands above the tabs. */
  header?: ReactNode;
  tabs?: readonly DetailTab[];
  initialTab?: string;
  /** Every tab's parameters. */
  tabParams?: object;
  titleBar?: VyTitleBarProps;
  /** In place of tabs, or what lies over the screen. */
  children?: ReactNode;
}

/** One record: who or what it is, its pages, and what can be done with it. */
export const DetailScreen = observer(function DetailScreen<Rec extends object>({
  title,
  load,
  record,
  actions = [],
  header,
  tabs,
  initialTab,
  tabParams,
  titleBar,
  children,
}: DetailScreenProps<Rec>) {
  useRequest(load, { refreshOnWindowFocus: true });
  const inBar = (place: Action<Rec>['bar']) => {
    const action = actions.find(({ bar, when }) => bar === place && (!when || when(record)));
    return action && { title: action.name, code: action.code, onPress: () => void action.run(record) };
  };
  const main = inBar('main');
  const second = inBar('second');

  return (
    <View style={styles.screen}>
      <VyTitleBar
        title={title}
        optionsIcon="option_icon_add_circle"
        {...titleBar}
        options={menuOf(actions, record)}
      />
      {header}
      {tabs && (
        <SubTab
          routes={permitted(tabs).map(tab => ({ params: tabParams, ...tab }))}
          initialRouteName={initialTab}
        />
      )}
      {children}
      <BottomActionBar
        {...main}
        subTitle={second?.title}
        subCode={second?.code}
        subOnPress={second?.onPress}
      />
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
