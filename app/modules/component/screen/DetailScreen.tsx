import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { permitted } from '@/stores/permitted';
import { color } from '@/VyComponent/base/theme';
import { SubTab, type TabRoute } from '@/VyComponent/base/VyTab';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { BottomActionBar } from './BottomActionBar';
import { type Action, menuOf } from './Action';
import { OpenRecord } from './useOpenRecord';
import { useRecordId } from './useRecordId';
import { useRequest } from './useRequest';

export interface DetailTab extends TabRoute {
  /** The permission it takes. */
  code?: string;
}

interface DetailScreenProps<Rec extends object> {
  title: string;
  /** Brings the record that the screen was opened for, each time the screen comes to the front. */
  load: (id: string) => Promise<Rec>;
  /** What can be done with the record, once it is there. `reload` brings the screen up to date. */
  actions?: (reload: () => Promise<Rec | undefined>) => readonly Action<Rec>[];
  /** Stands above the tabs. Until the record is there, it is empty. */
  header?: (record: Partial<Rec>) => ReactNode;
  /** Pages that get the screen's `id`, and the record by `useOpenRecord`. */
  tabs?: readonly DetailTab[];
  initialTab?: string;
  titleBar?: VyTitleBarProps;
  /** In place of tabs. */
  children?: (record: Partial<Rec>) => ReactNode;
}

/** One record: who or what it is, its pages, and what can be done with it. */
export function DetailScreen<Rec extends object>(props: DetailScreenProps<Rec>) {
  const id = useRecordId();
  // A way back to the screen may ask it for another record; nothing of the former one stays.
  return <Opened<Rec> key={id} id={id} {...props} />;
}

const Opened = observer(function Opened<Rec extends object>({
  id,
  title,
  load,
  actions,
  header,
  tabs,
  initialTab,
  titleBar,
  children,
}: DetailScreenProps<Rec> & { id: string }) {
  const { data, failed, refresh } = useRequest(() => load(id), { refreshOnWindowFocus: true });
  const record: Partial<Rec> = data ?? {};

  const all = actions?.(refresh) ?? [];
  const inBar = (place: Action<Rec>['bar']) => {
    const action = all.find(({ bar, when }) => bar === place && (!when || (data && when(data))));
    return action && { title: action.name, code: action.code, onPress: () => data && void action.run(data) };
  };
  const main = inBar('main');
  const second = inBar('second');

  return (
    <View style={styles.screen}>
      <VyTitleBar
        title={title}
        optionsIcon="option_icon_add_circle"
        {...titleBar}
        options={data && menuOf(all, data)}
      />
      <OpenRecord value={record}>
        {header?.(record)}
        {tabs && (
          <SubTab
            routes={permitted(tabs).map(tab => ({ params: { id }, ...tab }))}
            initialRouteName={initialTab}
          />
        )}
        {children?.(record)}
      </OpenRecord>
      {failed ? (
        <BottomActionBar title="刷新" onPress={refresh} />
      ) : (
        <BottomActionBar
          {...main}
          disabled={!data}
          subTitle={second?.title}
          subCode={second?.code}
          subOnPress={second?.onPress}
          subDisabled={!data}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.bg_secondary } });
