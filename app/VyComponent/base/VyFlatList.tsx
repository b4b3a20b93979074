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
import { onceLetGo } from '@/platform/onMouseReleased';
import { WAY_IN } from '@/platform/screenTransition';
import { px2dp } from './metrics';
import { PullToRefresh } from './PullToRefresh';
import { useWhileFocused } from './useWhileFocused';
import { KeptLayout, KeptScroll } from './list/KeptLayout';
import { ListEnd } from './list/ListEnd';
import { ListTotal } from './list/ListTotal';
import { type EmptyLook, NoRows } from './list/NoRows';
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
  | 'renewRow'
  | 'removeRow'
  | 'isDue'
> {
  /** How many rows there are on all pages. */
  readonly total: number;
  readonly status: PagedRows<Row>['status'];
  /** Loads from the first page again. */
  refresh: (scrollTop?: boolean, showSpinner?: boolean) => void;
  /** Asks again for its rows, once it is in front. They stay where they are, also should that fail. */
  lookAgain: () => void;
  scrollToItem: (row?: Row) => void;
}

export interface VyFlatListProps<Row extends object>
  extends EmptyLook, Pick<FlashListProps<Row>, 'renderItem' | 'keyExtractor' | 'ItemSeparatorComponent'> {
  /** Asks for one page and answers through `done` or `fail`. */
  onFetch?: OnFetch<Row>;
  firstPage?: number;
  /** The field that tells a row from all others. */
  idKey?: string;
  pageSize?: number;
  fRef?: Ref<VyFlatListHandle<Row>>;
  /** Rows given from outside. */
  data?: Row[];
  /** Which of the loaded rows are shown. */
  filter?: (row: Row) => boolean;
  /** Asks again for its rows whenever the screen comes to the front. */
  focusRefresh?: boolean;
  /** Loads nothing before the first `refresh()`. */
  manual?: boolean;
  disableRefresh?: boolean;
  /** What the rows are, for the line that counts them. */
  totalTitle?: string;
  /** The line says also that there are none. */
  countsNone?: boolean;
  /** Before the number, in place of 共. */
  totalLead?: string;
  /** Stands at the right of that line. */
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
  countsNone,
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
    const start = setTimeout(() => list.refresh(false), WAY_IN);
    return () => clearTimeout(start);
  }, [list, focusRefresh, manual]);

  /**
   * A covered list has no size in a browser. Rows that came then would be laid out as nothing, and the place in the
   * list would be lost, so it stays as it was drawn last until it is back in front.
   */
  const drawn = useRef<ReactElement>(undefined);
  const covered = useRef<{ isOutdated?: boolean; toTop?: boolean; isDue?: boolean }>(undefined);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  useWhileFocused(
    useCallback(() => {
      const { isOutdated, toTop, isDue = focusRefresh } = covered.current ?? {};
      covered.current = undefined;
      if (isOutdated) redraw();
      if (toTop) view.current?.scrollToOffset({ offset: 0 });
      if (!isDue) list.catchUp();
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
      renewRow: list.renewRow,
      removeRow: list.removeRow,
      isDue: list.isDue,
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
      lookAgain() {
        if (covered.current) covered.current.isDue = true;
        else list.refresh(list.refreshing);
      },
      scrollToItem(row) {
        if (row) view.current?.scrollToItem({ item: row, animated: true });
      },
    }),
    [list],
  );

  const [finger] = useState(() => heldBy(list));

  /** Low rows end close to the lower edge from the start. What follows comes when the user goes on, or to fill the list. */
  const isNextDue = useRef(false);
  const reachEnd = () => {
    const { height = 0 } = view.current?.getWindowSize() ?? {};
    const isFull = (view.current?.getChildContainerDimensions().height ?? 0) > height;
    isNextDue.current = isFull && !view.current?.getAbsoluteLastScrollOffset();
    if (!isNextDue.current) list.loadNext();
  };
  const scroll = () => {
    list.letGo();
    if (isNextDue.current) list.loadNext();
    isNextDue.current = false;
  };

  return (
    <Observer>
      {() => {
        if (covered.current && drawn.current) {
          covered.current.isOutdated = true;
          return drawn.current;
        }
        const rows = filter ? list.shown.filter(filter) : list.shown;
        drawn.current = (
          <FlashList
            {...rest}
            ref={view}
            data={rows}
            extraData={list.arrangement}
            keyExtractor={keyExtractor}
            ItemSeparatorComponent={ItemSeparatorComponent}
            ListHeaderComponent={
              <>
                <KeptLayout />
                <View style={styles.total}>
                  {totalTitle !== undefined && (
                    <ListTotal list={list} countsNone={countsNone} lead={totalLead} title={totalTitle} />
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
            {...finger}
            onEndReachedThreshold={0.5}
            maintainVisibleContentPosition={KEEP_OFFSET}
            // Or the first tap after a search would only put the keyboard away.
            keyboardShouldPersistTaps="handled"
            nestedScrollEnabled
            style={StyleSheet.flatten([styles.list, style])}
          />
        );
        return drawn.current;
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
  // The scroll view hands its own properties to this element.
  return <PullToRefresh {...rest} refreshing={list.refreshing} onRefresh={() => list.refresh()} />;
});

/** A browser tells of a press only a moment after the finger has left. */
const PRESSED = 150;
/** Nobody may hear of a finger's leaving, as when what it touched is gone. */
const LONGEST = 5000;

/** A phone speaks of touches, a browser with a mouse of pointers. */
function heldBy({ hold, letGo }: Pick<PagedRows<object>, 'hold' | 'letGo'>) {
  let timer: ReturnType<typeof setTimeout>;
  const letGoIn = (time: number) => {
    clearTimeout(timer);
    timer = setTimeout(letGo, time);
  };
  const down = () => {
    hold();
    letGoIn(LONGEST);
  };
  const up = () => letGoIn(PRESSED);
  return {
    onTouchStart: down,
    onTouchEnd: up,
    onTouchCancel: up,
    onPointerDown: () => {
      down();
      onceLetGo(up);
    },
  };
}

/** The blank keeps record 10 in row 12 apart from record 101 in row 2: of two rows with one key, only one is drawn. */
const keyOf = (row: { id?: string | number }, index: number) => `${row.id ?? 'flatList'} ${index}`;
const Gap = () => <View style={styles.gap} />;
const KEEP_OFFSET = { disabled: true };

const styles = StyleSheet.create({
  list: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'flex-end' },
  gap: { height: px2dp(8) },
});
