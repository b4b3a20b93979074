import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Observer, observer } from 'mobx-react-lite';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onMouseReleased } from '@/platform/onMouseReleased';
import { SCREEN_TRANSITION } from '@/platform/screenTransition';
import { px2dp } from './metrics';
import { PullToRefresh } from './PullToRefresh';
import { useWhileFocused } from './useWhileFocused';
import { KeptLayout, KeptScroll } from './list/KeptLayout';
import { ListEnd } from './list/ListEnd';
import { ListTotal } from './list/ListTotal';
import { type EmptyListProps, NoRows } from './list/NoRows';
import { type OnFetch, PagedRows } from './list/PagedRows';

export interface VyFlatListHandle<Row extends object> extends Pick<
  PagedRows<Row>,
  | 'setRefreshStatus'
  | 'setItem'
  | 'getItem'
  | 'getData'
  | 'setData'
  | 'setDataList'
  | 'deleteItem'
  | 'refetchRow'
  | 'removeRow'
  | 'isStale'
> {
  /** How many rows there are on all pages. */
  readonly total: number;
  readonly status: PagedRows<Row>['status'];
  /** Loads the list from the first page again. */
  refresh: (scrollTop?: boolean, showSpinner?: boolean) => void;
  /** Refetches the loaded rows once the screen is in front. They stay where they are, even if that fails. */
  refetchRows: () => void;
  scrollToItem: (row?: Row) => void;
}

export interface VyFlatListProps<Row extends object>
  extends
    EmptyListProps,
    Pick<FlashListProps<Row>, 'renderItem' | 'keyExtractor' | 'ItemSeparatorComponent'> {
  /** Fetches one page and reports it through `done` or `fail`. */
  onFetch?: OnFetch<Row>;
  firstPage?: number;
  /** The field that identifies a row. */
  idKey?: string;
  pageSize?: number;
  fRef?: Ref<VyFlatListHandle<Row>>;
  /** Rows that the parent provides. */
  data?: Row[];
  /** Returns false for loaded rows that must not be shown. */
  filter?: (row: Row) => boolean;
  /** Refetches the rows whenever the screen comes to the front. */
  focusRefresh?: boolean;
  /** Loads nothing before the first `refresh()`. */
  manual?: boolean;
  disableRefresh?: boolean;
  /** The text after the number of rows, as 条线索信息 in 共3条线索信息. */
  totalTitle?: string;
  /** Shows the number of rows even if it is 0. */
  showsZeroTotal?: boolean;
  /** The text before the number of rows, instead of 共. */
  totalLead?: string;
  /** Drawn to the right of the number of rows. */
  besideTotal?: ReactNode;
  ListHeaderComponent?: ReactElement | null;
  style?: StyleProp<ViewStyle>;
}

/** A list that loads its rows page by page. */
export function VyFlatList<Row extends object>({
  onFetch,
  firstPage = 1,
  idKey = 'id',
  pageSize = 10,
  fRef,
  data,
  filter,
  focusRefresh = false,
  manual = false,
  disableRefresh = false,
  totalTitle,
  showsZeroTotal,
  totalLead,
  besideTotal,
  emptyLabel,
  emptyIcon,
  keyExtractor = keyOf,
  ItemSeparatorComponent = Gap,
  ListHeaderComponent,
  style,
  ...rest
}: VyFlatListProps<Row>) {
  const [list] = useState(() => new PagedRows<Row>());
  const view = useRef<FlashListRef<Row>>(null);

  useLayoutEffect(() => {
    list.onFetch = onFetch;
    list.firstPage = firstPage;
    list.idKey = idKey;
    list.pageSize = pageSize;
  });

  useLayoutEffect(() => {
    if (data) list.setDataList(data);
  }, [list, data]);

  useEffect(() => {
    if (focusRefresh || manual) return;
    const start = setTimeout(() => list.refresh(false), SCREEN_TRANSITION);
    return () => clearTimeout(start);
  }, [list, focusRefresh, manual]);

  /**
   * What was rendered last. The list keeps showing this while another screen covers it: a browser gives covered
   * elements no size, so new rows would get a height of 0, and the scroll position would be lost.
   */
  const lastRendered = useRef<ReactElement>(undefined);
  const covered = useRef<{ isOutdated?: boolean; toTop?: boolean; isStale?: boolean }>(undefined);
  const [, forceRender] = useReducer((count: number) => count + 1, 0);

  useWhileFocused(
    useCallback(() => {
      const { isOutdated, toTop, isStale = focusRefresh } = covered.current ?? {};
      covered.current = undefined;
      if (isOutdated) forceRender();
      if (toTop) view.current?.scrollToOffset({ offset: 0 });
      if (!isStale) list.retryFailedLoads();
      else if (!list.reloading) list.refresh(false);
      return () => void (covered.current = {});
    }, [list, focusRefresh]),
  );

  useImperativeHandle(
    fRef,
    () => ({
      setRefreshStatus: list.setRefreshStatus,
      setItem: list.setItem,
      getItem: list.getItem,
      getData: list.getData,
      setData: list.setData,
      setDataList: list.setDataList,
      deleteItem: list.deleteItem,
      refetchRow: list.refetchRow,
      removeRow: list.removeRow,
      isStale: list.isStale,
      get total() {
        return list.total;
      },
      get status() {
        return list.status;
      },
      refresh(scrollTop = true, showSpinner = false) {
        if (scrollTop && covered.current) covered.current.toTop = true;
        else if (scrollTop) view.current?.scrollToOffset({ offset: 0, animated: true });
        list.reload(showSpinner);
      },
      refetchRows() {
        if (covered.current) covered.current.isStale = true;
        else list.refresh(list.refreshing);
      },
      scrollToItem(row) {
        if (row) view.current?.scrollToItem({ item: row, animated: true });
      },
    }),
    [list],
  );

  const [pressHandlers] = useState(() => holdDuringPress(list));

  /** The loaded rows fill the list, but the user hasn't scrolled yet. The next page waits until they do. */
  const loadsNextOnScroll = useRef(false);
  const reachEnd = () => {
    const { height = 0 } = view.current?.getWindowSize() ?? {};
    const isFull = (view.current?.getChildContainerDimensions().height ?? 0) > height;
    loadsNextOnScroll.current = isFull && !view.current?.getAbsoluteLastScrollOffset();
    if (!loadsNextOnScroll.current) list.loadNext();
  };
  const scroll = () => {
    list.release();
    if (loadsNextOnScroll.current) list.loadNext();
    loadsNextOnScroll.current = false;
  };

  return (
    <Observer>
      {() => {
        if (covered.current && lastRendered.current) {
          covered.current.isOutdated = true;
          return lastRendered.current;
        }
        const rows = filter ? list.shown.filter(filter) : list.shown;
        lastRendered.current = (
          <FlashList
            {...rest}
            ref={view}
            data={rows}
            extraData={list.orderVersion}
            keyExtractor={keyExtractor}
            ItemSeparatorComponent={ItemSeparatorComponent}
            ListHeaderComponent={
              <>
                <KeptLayout />
                <View style={styles.total}>
                  {totalTitle !== undefined && (
                    <ListTotal
                      list={list}
                      showsZeroTotal={showsZeroTotal}
                      lead={totalLead}
                      title={totalTitle}
                    />
                  )}
                  {besideTotal}
                </View>
                {ListHeaderComponent}
              </>
            }
            ListEmptyComponent={
              onFetch && <NoRows list={list} emptyLabel={emptyLabel} emptyIcon={emptyIcon} />
            }
            ListFooterComponent={rows.length > 0 && onFetch ? <ListEnd list={list} /> : null}
            refreshControl={onFetch && !disableRefresh ? <ListRefresh list={list} /> : undefined}
            onEndReached={reachEnd}
            onScroll={scroll}
            renderScrollComponent={KeptScroll}
            {...pressHandlers}
            onEndReachedThreshold={0.5}
            maintainVisibleContentPosition={KEEP_OFFSET}
            // Otherwise the first tap after a search would only close the keyboard.
            keyboardShouldPersistTaps="handled"
            nestedScrollEnabled
            style={StyleSheet.flatten([styles.list, style])}
          />
        );
        return lastRendered.current;
      }}
    </Observer>
  );
}

const ListRefresh = observer(function ListRefresh({
  list,
  ...rest
}: {
  list: Pick<PagedRows<object>, 'refreshing' | 'refresh'>;
}) {
  // The scroll view adds its own properties to this element, and they have to be passed on.
  return <PullToRefresh {...rest} refreshing={list.refreshing} onRefresh={() => list.refresh()} />;
});

/** Milliseconds for which the rows stay after a touch, because browsers report the press a moment later. */
const PRESSED = 150;
/** Milliseconds after which the rows are released anyway. If the touched view is gone, the touch never ends. */
const LONGEST = 5000;

/** Handlers that keep the rows in place during a press. Phones report it by touch events, a mouse by pointer events. */
function holdDuringPress({ hold, release }: Pick<PagedRows<object>, 'hold' | 'release'>) {
  let timer: ReturnType<typeof setTimeout>;
  const releaseAfter = (time: number) => {
    clearTimeout(timer);
    timer = setTimeout(release, time);
  };
  const down = () => {
    hold();
    releaseAfter(LONGEST);
  };
  const up = () => releaseAfter(PRESSED);
  return {
    onTouchStart: down,
    onTouchEnd: up,
    onTouchCancel: up,
    onPointerDown: () => {
      down();
      onMouseReleased(up);
    },
  };
}

/** The space keeps the keys unique. Without it, record 10 in row 12 and record 101 in row 2 would both get "1012". */
const keyOf = (row: { id?: string | number }, index: number) => `${row.id ?? 'flatList'} ${index}`;
const Gap = () => <View style={styles.gap} />;
const KEEP_OFFSET = { disabled: true };

const styles = StyleSheet.create({
  list: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'flex-end' },
  gap: { height: px2dp(8) },
});
