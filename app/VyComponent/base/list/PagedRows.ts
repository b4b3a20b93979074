import { isEqual } from 'es-toolkit';
import { makeAutoObservable, observableRef } from 'mobx';

/** `wating` means that more pages follow. The spelling is part of the interface of `VyFlatList`. */
type LoadStatus = 'firstLoad' | 'wating' | 'loadEnd' | 'loadErr';

/** Reports one page: its rows, the number of pages, and how many rows there are on all of them. */
export type Done<Row> = (
  records?: Row[] | null,
  totalPages?: number | string,
  total?: number | string | null,
) => void;
export type Fail = (error?: { message?: string }) => void;
/** Requests a page of `size` rows. Rows that are loaded already are refetched as one large first page. */
export type OnFetch<Row> = (page: number, done: Done<Row>, fail: Fail, size: number) => unknown;

export type RowId = string | number;

/** A request for a changed row. If it fails, it is sent once more, and again if the row has been needed since. */
interface RowRequest {
  canRetry: boolean;
}

/** The state of a paged list: its rows, which page comes next, and which response counts. */
export class PagedRows<Row extends object> {
  rows: Row[] = [];
  status: LoadStatus = 'firstLoad';
  reloading = false;
  /** Whether the pull-to-refresh spinner shows. */
  refreshing = false;
  loadingMore = false;
  total = 0;
  error = '';
  /** Changes when rows that are on screen may have moved to other positions. */
  orderVersion = 0;

  /** The rows that stay on screen while a finger is on the list. */
  private heldRows: Row[] | undefined = undefined;
  /** How many rows are loaded without a gap, counted from the top of the server's list. */
  private gaplessCount = 0;
  private request = 0;
  /** The rows belong to an earlier query, or a new record is missing. They are removed if the next load fails. */
  private isOutdated = false;
  /** A page arrived while a changed row was being refetched. If that row is gone, the page may have skipped another. */
  private mayLackRows = false;
  /** The changed rows still to be refetched, each with its pending request. Without one, a reload has to bring it. */
  private readonly staleRows = new Map<string, RowRequest | undefined>();

  constructor(
    public onFetch?: OnFetch<Row>,
    public firstPage = 1,
    /** The field that identifies a row. */
    public idKey = 'id',
    public pageSize = 10,
  ) {
    makeAutoObservable<
      this,
      'heldRows' | 'gaplessCount' | 'request' | 'isOutdated' | 'mayLackRows' | 'staleRows'
    >(this, {
      rows: observableRef,
      heldRows: observableRef,
      onFetch: false,
      firstPage: false,
      idKey: false,
      pageSize: false,
      gaplessCount: false,
      request: false,
      isOutdated: false,
      mayLackRows: false,
      staleRows: false,
    });
  }

  /** The rows to render. */
  get shown(): Row[] {
    return this.heldRows ?? this.rows;
  }

  /** Keeps the rows on screen during a press, so that no response puts another record under the finger. */
  hold = (): void => {
    this.heldRows ??= this.rows;
  };

  release = (): void => {
    this.heldRows = undefined;
  };

  /** Loads the first page again, because the loaded rows are no longer valid. */
  reload = (showSpinner = true): void => {
    this.isOutdated = true;
    this.refresh(showSpinner);
  };

  /** Refetches all loaded rows at once, so that the scroll position stays. If that fails, the rows stay too. */
  refresh = (showSpinner = true): void => {
    if (!this.onFetch) return;
    this.resetLoading();
    this.reloading = true;
    this.refreshing = showSpinner;
    const loaded = this.isOutdated ? 0 : Math.max(this.gaplessCount, this.rows.length);
    const pages = Math.max(1, Math.ceil(loaded / this.pageSize));
    this.fetch(this.firstPage, pages * this.pageSize);
  };

  loadNext = (): void => {
    if (this.status === 'wating') this.loadMore();
  };

  /** Loads the next page, or retries it after a failure. */
  loadMore = (): void => {
    // The next page would be appended to rows that the reload is about to replace.
    if (this.reloading || this.loadingMore) return;
    this.loadingMore = true;
    this.fetch(this.firstPage + Math.floor(this.gaplessCount / this.pageSize), this.pageSize);
  };

  /** Refetches a row that has changed. All others keep their content and their position. */
  refetchRow = (id: RowId): void => {
    const index = this.positionOf(id);
    if (index < 0) return;
    const key = String(id);
    const request = this.reloading ? undefined : { canRetry: true };
    this.staleRows.set(key, request);
    // The server may have read the pending response before the change.
    if (!request) return this.refresh(this.refreshing);

    // Records that were added meanwhile may have moved the row to the next page.
    const size = (Math.floor(index / this.pageSize) + 2) * this.pageSize;
    const isNewest = () => this.staleRows.get(key) === request;
    const take: Done<Row> = (...answer) => {
      if (isNewest()) this.applyRow(key, ...answer);
    };
    const fail = () => {
      if (!isNewest()) return;
      if (!request.canRetry || this.reloading) return void this.staleRows.set(key, undefined);
      request.canRetry = false;
      send();
    };
    const send = () => this.onFetch?.(this.firstPage, take, fail, size);
    send();
  };

  /** Whether a row has changed and hasn't been refetched yet. Requests such a row, as it is needed now. */
  isStale = (row: Row): boolean => {
    const id = this.idOf(row) ?? '';
    const isStale = this.staleRows.has(id);
    if (isStale && !this.reloading) this.askForRow(id);
    return isStale || this.isHeldBack(row);
  };

  /** Retries whatever has failed to load. */
  retryFailedLoads = (): void => {
    if (this.reloading) return;
    if (this.status === 'loadErr') this.refresh(false);
    else [...this.staleRows.keys()].forEach(id => this.askForRow(id));
  };

  removeRow = (id: RowId): void => this.deleteItem(this.positionOf(id));

  setRefreshStatus = (flag = false): void => {
    this.refreshing = flag;
  };

  getItem = (index: number): Row | undefined => {
    return this.rows[index];
  };

  getData = (): Row[] => {
    return this.rows;
  };

  setItem = (index: number, patch: Partial<Row> = {}): void => {
    this.rows = this.rows.map((row, position) => (position === index ? { ...row, ...patch } : row));
  };

  setData = (list: Row[]): void => {
    this.setDataList([...list]);
  };

  setDataList = (list: Row[] | ((rows: Row[]) => Row[])): void => {
    this.rows = typeof list === 'function' ? list(this.rows) : list;
    this.orderVersion++;
  };

  deleteItem = (index: number): void => {
    if (!this.rows[index]) return;
    this.setDataList(this.rows.filter((_, position) => position !== index));
    this.total = Math.max(0, this.total - 1);
    // The rows below have moved up on the server too.
    this.gaplessCount = Math.max(0, this.gaplessCount - 1);
    // The server may have read the pending response before or after the row was removed.
    if (this.reloading) this.refresh(this.refreshing);
    else if (this.loadingMore) {
      this.loadingMore = false;
      this.loadMore();
    } else if (!this.rows.length) this.loadNext();
  };

  /**
   * Requests a stale row that is needed now. If a request is pending, it only gets another try: more of them would pile
   * up on a bad connection.
   */
  private askForRow(id: string): void {
    const pending = this.staleRows.get(id);
    if (pending) pending.canRetry = true;
    else this.refetchRow(id);
  }

  /** Whether a newer version of the row is loaded, but not on screen yet. */
  private isHeldBack(row: Row): boolean {
    const present = this.heldRows && this.rows[this.positionOf(this.idOf(row))];
    return !!present && !isEqual(present, row);
  }

  /** The id as text, because some endpoints send it as a number and others as text. */
  private idOf(row: Row): string | undefined {
    return (row as Record<string, RowId | undefined>)[this.idKey]?.toString();
  }

  private positionOf(id: RowId | undefined): number {
    return id === undefined ? -1 : this.rows.findIndex(row => this.idOf(row) === String(id));
  }

  private fetch(page: number, size: number): void {
    const request = ++this.request;
    /** Ignores responses and failures of all but the newest request. */
    const ifNewest =
      <Args extends unknown[]>(answer: (...args: Args) => void) =>
      (...args: Args) => {
        if (request === this.request) answer(...args);
      };
    this.onFetch?.(
      page,
      ifNewest((...answer: Parameters<Done<Row>>) => this.applyPage(page, size, ...answer)),
      ifNewest(this.fail),
      size,
    );
  }

  private applyPage(
    page: number,
    size: number,
    ...[records, totalPages = 1, total]: Parameters<Done<Row>>
  ): void {
    const rows = records ?? [];
    const hasMore = Number(totalPages) > page;
    // The server reports more pages but sent no rows.
    if (hasMore && !rows.length) return this.fail({ message: '加载失败' });

    // The server may ignore the requested size. Then only the first page counts as loaded.
    const hasRequestedSize = !hasMore || rows.length === size;
    if (this.loadingMore) this.append(rows, page);
    else this.replace(rows, hasRequestedSize ? size : this.pageSize);
    if (!rows.length && Number(totalPages) === 0) this.rows = [];
    // The server may leave out the total. After the last page it is known anyway.
    if (total != null || !hasMore) this.total = Number(total ?? this.rows.length);
    this.status = hasMore ? 'wating' : 'loadEnd';
    this.resetLoading();
  }

  private replace(rows: Row[], gaplessCount: number): void {
    // The old total belongs to an earlier query.
    if (this.isOutdated) this.total = 0;
    this.setDataList(rows);
    this.gaplessCount = gaplessCount;
    this.isOutdated = false;
    this.mayLackRows = false;
    this.staleRows.clear();
  }

  private append(rows: Row[], page: number): void {
    // If records were added since the last page, the server sends some rows twice.
    this.rows = [...this.rows, ...rows.filter(row => this.positionOf(this.idOf(row)) < 0)];
    this.gaplessCount = (page - this.firstPage + 1) * this.pageSize;
    this.mayLackRows ||= this.staleRows.size > 0;
  }

  private applyRow(id: string, ...[records, totalPages = 1]: Parameters<Done<Row>>): void {
    this.staleRows.delete(id);
    const index = this.positionOf(id);
    const rows = records ?? [];
    const fresh = rows.find(row => this.idOf(row) === id);
    if (fresh) this.rows = this.rows.map((row, position) => (position === index ? fresh : row));
    // If the response ends before the row's position, the row may still exist.
    else if (rows.length > index || Number(totalPages) <= this.firstPage) {
      if (this.mayLackRows) this.restartPaging();
      this.deleteItem(index);
    }
    this.mayLackRows &&= this.staleRows.size > 0;
  }

  /** Rows may be missing between two pages, so all pages are loaded again as the user scrolls on. */
  private restartPaging(): void {
    this.gaplessCount = 0;
    if (this.status === 'loadEnd') this.status = 'wating';
  }

  private fail = (...[error]: Parameters<Fail>): void => {
    const text = error?.message === '不允许访问' ? '暂无权限访问本页面' : error?.message || '网络异常';
    const { reloading } = this;
    this.resetLoading();
    if (reloading && !this.isOutdated && this.rows.length > 0) return $toast(text, { skipIfRecent: true });
    if (reloading) {
      this.setDataList([]);
      this.total = 0;
    }
    this.error = text;
    this.status = 'loadErr';
  };

  private resetLoading(): void {
    this.reloading = false;
    this.refreshing = false;
    this.loadingMore = false;
  }
}
