import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordIsStale } from '@/VyComponent/base/recordIsStale';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { type Action, menuOf } from './Action';
import { BottomActionBar } from './BottomActionBar';
import { LoadState } from './LoadState';
import { type PageTab, PageTabs } from './PageTabs';
import { useReadOnly } from './readOnlyScreens';
import { useRequest } from './useRequest';

/** Either a fixed value, or a function of the loaded record. */
type PerRecord<Rec, Value> = Value | ((record: Rec) => Value);

const resolveValue = <Rec, Value>(value: PerRecord<Rec, Value>, record: Rec): Value =>
  typeof value === 'function' ? (value as (record: Rec) => Value)(record) : value;

interface PagesOfRecord<Rec> {
  title: PerRecord<Rec, string>;
  /** What can be done with the record. Actions that change it call `recordChanged`. */
  actions?: PerRecord<Rec, readonly Action<Rec>[]>;
  /** Shown above the tabs. */
  header?: (record: Rec) => ReactNode;
  tabs?: PerRecord<Rec, readonly PageTab[] | undefined>;
  initialTab?: PerRecord<Rec, string | undefined>;
  /** False if a page itself scrolls sideways. */
  swipeEnabled?: boolean;
  titleBar?: PerRecord<Rec, VyTitleBarProps>;
  /** Shown instead of tabs. */
  children?: (record: Rec) => ReactNode;
  /** Shown between the pages and the bottom bar. */
  footer?: (record: Rec) => ReactNode;
}

interface DetailScreenProps<Rec extends object, IdKey extends string> extends PagesOfRecord<Rec> {
  /** The name of the id, both in the screen's parameters and in the record. */
  idKey?: IdKey;
  /**
   * Loads the record, each time the screen comes to the front. The response may lack the id, or be a list of what
   * belongs to the record.
   */
  load: (id: string) => Promise<Rec | Omit<Rec, IdKey>>;
}

/** Shows one record: its title, its pages, and what can be done with it. */
export function DetailScreen<Rec extends object, IdKey extends string = 'id'>({
  idKey = 'id' as IdKey,
  load,
  ...pages
}: DetailScreenProps<Rec, IdKey>) {
  useReadOnly();
  const params = useRoute().params as Record<string, string | undefined> | undefined;
  const id = params?.[idKey] ?? '';
  const open = async () => {
    const record = (await load(id)) as Rec & { [Key in IdKey]?: string };
    return !record || Array.isArray(record) ? record : { ...record, [idKey]: record[idKey] || id };
  };
  // Navigating back to this screen may name another record. The key discards the state of the former one.
  return <OpenRecord key={id} load={open} {...pages} />;
}

const OpenRecord = observer(function OpenRecord<Rec extends object>({
  title,
  load,
  actions = [],
  header,
  tabs,
  initialTab,
  swipeEnabled,
  titleBar,
  children,
  footer,
}: PagesOfRecord<Rec> & { load: () => Promise<Rec> }) {
  const request = useRequest(load, { refreshOnWindowFocus: true });
  const { data: record, loading, isStale } = request;

  if (!record) {
    const bar = typeof titleBar === 'function' ? undefined : titleBar;
    return (
      <View style={styles.screen}>
        <VyTitleBar title={typeof title === 'string' ? title : undefined} {...bar} />
        <LoadState request={request} />
      </View>
    );
  }

  const all = resolveValue(actions, record);
  const barButton = (place: Action<Rec>['bar']) => {
    const action = all.find(({ bar, when }) => bar === place && (!when || when(record)));
    if (!action) return undefined;
    const { name: title, code, isEnabled, run } = action;
    return { title, code, disabled: isEnabled && !isEnabled(record), onPress: () => void run(record) };
  };
  const second = barButton('second');
  const pages = resolveValue(tabs, record);
  return (
    <RecordIsStale value={isStale}>
      <View style={styles.screen}>
        <VyTitleBar
          title={resolveValue(title, record)}
          {...resolveValue(titleBar, record)}
          options={menuOf(all, record)}
        />
        <View style={styles.content}>
          {header?.(record)}
          {pages && (
            <PageTabs
              tabs={pages}
              initialTab={resolveValue(initialTab, record)}
              swipeEnabled={swipeEnabled}
            />
          )}
          {children?.(record)}
          {loading && <DelayedSpinner style={styles.reloading} />}
        </View>
        {footer?.(record)}
        <BottomActionBar
          {...barButton('main')}
          gradients={!footer}
          subTitle={second?.title}
          subCode={second?.code}
          subDisabled={second?.disabled}
          subOnPress={second?.onPress}
        />
      </View>
    </RecordIsStale>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  content: { flex: 1 },
  reloading: { position: 'absolute', top: 8, alignSelf: 'center' },
});
