import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordDue } from '@/VyComponent/base/recordIsStale';
import { SlowSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';
import { VyTitleBar, type VyTitleBarProps } from '@/VyComponent/base/VyTitleBar';
import { type Action, menuOf } from './Action';
import { BottomActionBar } from './BottomActionBar';
import { LoadState } from './LoadState';
import { type PageTab, PageTabs } from './PageTabs';
import { useOnlyShows } from './readOnlyScreens';
import { useRequest } from './useRequest';

/** The same for every record, or told by the record once it is there. */
type Told<Rec, Value> = Value | ((record: Rec) => Value);

const tell = <Rec, Value>(told: Told<Rec, Value>, record: Rec): Value =>
  typeof told === 'function' ? (told as (record: Rec) => Value)(record) : told;

interface PagesOfRecord<Rec> {
  title: Told<Rec, string>;
  /** What can be done with the record. Those that change it say so by `recordChanged`. */
  actions?: Told<Rec, readonly Action<Rec>[]>;
  /** Stands above the tabs. */
  header?: (record: Rec) => ReactNode;
  tabs?: Told<Rec, readonly PageTab[] | undefined>;
  initialTab?: Told<Rec, string | undefined>;
  /** False where a page is moved sideways itself. */
  swipeEnabled?: boolean;
  titleBar?: Told<Rec, VyTitleBarProps>;
  /** In place of tabs. */
  children?: (record: Rec) => ReactNode;
  /** Between the pages and the bottom bar. */
  footer?: (record: Rec) => ReactNode;
}

interface DetailScreenProps<Rec extends object, IdKey extends string> extends PagesOfRecord<Rec> {
  /** The parameter that says which record it is, and the record's own name for that. */
  idKey?: IdKey;
  /**
   * Brings the record that the screen was opened for, each time the screen comes to the front. The server's answer
   * needn't repeat the id. It may as well be the list of what belongs to that record.
   */
  load: (id: string) => Promise<Rec | Omit<Rec, IdKey>>;
}

/** One record: who or what it is, its pages, and what can be done with it. */
export function DetailScreen<Rec extends object, IdKey extends string = 'id'>({
  idKey = 'id' as IdKey,
  load,
  ...pages
}: DetailScreenProps<Rec, IdKey>) {
  useOnlyShows();
  const params = useRoute().params as Record<string, string | undefined> | undefined;
  const id = params?.[idKey] ?? '';
  const open = async () => {
    const record = (await load(id)) as Rec & { [Key in IdKey]?: string };
    return !record || Array.isArray(record) ? record : { ...record, [idKey]: record[idKey] || id };
  };
  // A way back to the screen may ask it for another record; nothing of the former one stays.
  return <Opened key={id} load={open} {...pages} />;
}

const Opened = observer(function Opened<Rec extends object>({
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
  const { data: record, loading, isDue } = request;

  if (!record) {
    const bar = typeof titleBar === 'function' ? undefined : titleBar;
    return (
      <View style={styles.screen}>
        <VyTitleBar title={typeof title === 'string' ? title : undefined} {...bar} />
        <LoadState request={request} />
      </View>
    );
  }

  const all = tell(actions, record);
  const inBar = (place: Action<Rec>['bar']) => {
    const action = all.find(({ bar, when }) => bar === place && (!when || when(record)));
    if (!action) return undefined;
    const { name: title, code, ready, run } = action;
    return { title, code, disabled: ready && !ready(record), onPress: () => void run(record) };
  };
  const second = inBar('second');
  const pages = tell(tabs, record);
  return (
    <RecordDue value={isDue}>
      <View style={styles.screen}>
        <VyTitleBar title={tell(title, record)} {...tell(titleBar, record)} options={menuOf(all, record)} />
        <View style={styles.content}>
          {header?.(record)}
          {pages && (
            <PageTabs tabs={pages} initialTab={tell(initialTab, record)} swipeEnabled={swipeEnabled} />
          )}
          {children?.(record)}
          {loading && <SlowSpinner style={styles.reloading} />}
        </View>
        {footer?.(record)}
        <BottomActionBar
          {...inBar('main')}
          gradients={!footer}
          subTitle={second?.title}
          subCode={second?.code}
          subDisabled={second?.disabled}
          subOnPress={second?.onPress}
        />
      </View>
    </RecordDue>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.bg_secondary },
  content: { flex: 1 },
  reloading: { position: 'absolute', top: 8, alignSelf: 'center' },
});
