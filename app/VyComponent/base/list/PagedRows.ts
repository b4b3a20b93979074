import { isEqual } from 'es-toolkit';
import { makeAutoObservable, observableRef } from 'mobx';

type LoadStatus = 'firstLoad' | 'wating' | 'loadEnd' | 'loadErr';

/** Reports one page: its rows, the number of pages, and how many rows there are on all of them. */
export type Done<Row> = (
  records?: Row[] | null,
  totalPages?: number | string,
  total?: number | string | null,
) => void;
export type Fail = (error?: { message?: string }) => void;
/** Asks for a page of `size` rows. What is loaded already is asked for again as one large first page. */
export type OnFetch<Row> = (page: number, done: Done<Row>, fail: Fail, size: number) => unknown;

export type RowId = string | number;

/** The rows of a paged list, which page is asked for next, and whose answer counts. */
export class PagedRows<Row extends object> {
  rows: Row[] = [];
  status: LoadStatus = 'firstLoad';
  reloading = false;
  /** The spinner of a pulled-down list shows. */
  refreshing = false;
  loadingMore = false;
  total = 0;
  error = '';
  /** Changes when rows that are on screen may have moved to other positions. */
  arrangement = 0;

  /** What is on screen while a finger lies there. */
  private held: Row[] | undefined = undefined;
  /** How many of the server's first rows are all here. */
  private complete = 0;
  private request = 0;
  /** The rows answer a former query, or lack a record: they go if the next load fails. */
  private isOutdated = false;
  /** A page came while a changed row was due, which may have left the server's list before that page was read. */
  private isUnsure = false;
  /** Rows that changed and have not come anew yet, each with the request that brings it; one that failed is none. */
  private readonly changed = new Map<string, symbol | undefined>();

  constructor(
    public onFetch?: OnFetch<Row>,
    public firstPage = 1,
    /** The field that tells a row from all others. */
    public idKey = 'id',
    public pageSize = 10,
  ) {
    makeAutoObservable<this, 'held' | 'complete' | 'request' | 'isOutdated' | 'isUnsure' | 'changed'>(this, {
      rows: observableRef,
      held: observableRef,
      onFetch: false,
      firstPage: false,
      idKey: false,
      pageSize: false,
      complete: false,
      request: false,
      isOutdated: false,
      isUnsure: false,
      changed: false,
    });
  }

  /** What to draw. */
  get shown(): Row[] {
    return this.held ?? this.rows;
  }

  /** A press belongs to the record on which it began: no answer puts another one there until it is through. */
  hold = (): void => {
    this.held ??= this.rows;
  };

  letGo = (): void => {
    this.held = undefined;
  };

  /** Loads from the first page, as the rows no longer hold. */
  reload = (showSpinner = true): void => {
    this.isOutdated = true;
    this.refresh(showSpinner);
  };

  /** Asks again for what is loaded, so that the place in the list stays. Should it fail, the rows stay too. */
  refresh = (showSpinner = true): void => {
    if (!this.onFetch) return;
    this.settle();
    this.reloading = true;
    this.refreshing = showSpinner;
    const loaded = this.isOutdated ? 0 : Math.max(this.complete, this.rows.length);
    const pages = Math.max(1, Math.ceil(loaded / this.pageSize));
    this.fetch(this.firstPage, pages * this.pageSize);
  };

  loadNext = (): void => {
    if (this.status === 'wating') this.loadMore();
  };

  /** Loads the next page, also after it failed. */
  loadMore = (): void => {
    // A page that overtook a reload would be appended to rows that are about to go.
    if (this.reloading || this.loadingMore) return;
    this.loadingMore = true;
    this.fetch(this.firstPage + Math.floor(this.complete / this.pageSize), this.pageSize);
  };

  /** Asks again for a row that changed. All others stay as they are, and where they are. */
  renewRow = (id: RowId): void => {
    const index = this.positionOf(id);
    if (index < 0) return;
    const key = String(id);
    const request = Symbol();
    this.changed.set(key, request);
    // What is on its way may have been read before the change.
    if (this.reloading) return this.refresh(this.refreshing);

    // Records that were added meanwhile may have moved the row to the next page.
    const size = (Math.floor(index / this.pageSize) + 2) * this.pageSize;
    const isNewest = () => this.changed.get(key) === request;
    const take: Done<Row> = (...answer) => {
      if (isNewest()) this.takeRow(key, ...answer);
    };
    const fail = () => {
      if (isNewest()) this.changed.set(key, undefined);
    };
    this.onFetch?.(this.firstPage, take, fail, size);
  };

  /** Whether a row has changed and not come anew yet. Whoever asks needs it, so another try is made where one failed. */
  isDue = (row: Row): boolean => {
    const id = this.idOf(row) ?? '';
    const isDue = this.changed.has(id);
    if (isDue && !this.changed.get(id)) this.renewRow(id);
    return isDue || this.isHeldBack(row);
  };

  /** Tries again to bring what could not be had while there was no connection. */
  catchUp = (): void => {
    if (this.status === 'loadErr' && !this.reloading) this.refresh(false);
    else [...this.changed.keys()].forEach(this.renewRow);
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
    this.arrangement++;
  };

  deleteItem = (index: number): void => {
    if (!this.rows[index]) return;
    this.setDataList(this.rows.filter((_, position) => position !== index));
    this.total = Math.max(0, this.total - 1);
    // The server's rows have moved up.
    this.complete = Math.max(0, this.complete - 1);
    // What is on its way may have been read before or after that.
    if (this.reloading) this.refresh(this.refreshing);
    else if (this.loadingMore) {
      this.loadingMore = false;
      this.loadMore();
    } else if (!this.rows.length) this.loadNext();
  };

  /** Its present state is there, but not on screen yet. */
  private isHeldBack(row: Row): boolean {
    const present = this.held && this.rows[this.positionOf(this.idOf(row))];
    return !!present && !isEqual(present, row);
  }

  /** As a text: an id may come as a number here and as a text there. */
  private idOf(row: Row): string | undefined {
    return (row as Record<string, RowId | undefined>)[this.idKey]?.toString();
  }

  private positionOf(id: RowId | undefined): number {
    return id === undefined ? -1 : this.rows.findIndex(row => this.idOf(row) === String(id));
  }

  private fetch(page: number, size: number): void {
    const request = ++this.request;
    /** Only the newest request is listened to, whether it succeeds or fails. */
    const newest =
      <Args extends unknown[]>(answer: (...args: Args) => void) =>
      (...args: Args) => {
        if (request === this.request) answer(...args);
      };
    this.onFetch?.(
      page,
      newest((...answer: Parameters<Done<Row>>) => this.take(page, size, ...answer)),
      newest(this.fail),
      size,
    );
  }

  private take(page: number, size: number, ...[records, totalPages = 1, total]: Parameters<Done<Row>>): void {
    const rows = records ?? [];
    const hasMore = Number(totalPages) > page;
    // Rows were promised that did not come.
    if (hasMore && !rows.length) return this.fail({ message: '加载失败' });

    // A server may have pages of its own size. What follows is then asked for page by page.
    const isAsAsked = !hasMore || rows.length === size;
    if (this.loadingMore) this.append(rows, page);
    else this.replace(rows, isAsAsked ? size : this.pageSize);
    if (!rows.length && Number(totalPages) === 0) this.rows = [];
    // A server may leave the number out. With the last page it is known all the same.
    if (total != null || !hasMore) this.total = Number(total ?? this.rows.length);
    this.status = hasMore ? 'wating' : 'loadEnd';
    this.settle();
  }

  private replace(rows: Row[], complete: number): void {
    // The number of a former query's rows says nothing about these.
    if (this.isOutdated) this.total = 0;
    this.setDataList(rows);
    this.complete = complete;
    this.isOutdated = false;
    this.isUnsure = false;
    this.changed.clear();
  }

  private append(rows: Row[], page: number): void {
    // Records that came or went since the last page have moved the others along.
    this.rows = [...this.rows, ...rows.filter(row => this.positionOf(this.idOf(row)) < 0)];
    this.complete = (page - this.firstPage + 1) * this.pageSize;
    this.isUnsure ||= this.changed.size > 0;
  }

  private takeRow(id: string, ...[records, totalPages = 1]: Parameters<Done<Row>>): void {
    this.changed.delete(id);
    const index = this.positionOf(id);
    const rows = records ?? [];
    const fresh = rows.find(row => this.idOf(row) === id);
    if (fresh) this.rows = this.rows.map((row, position) => (position === index ? fresh : row));
    // An answer that ends before the row's place says nothing about it.
    else if (rows.length > index || Number(totalPages) <= this.firstPage) {
      if (this.isUnsure) this.lookThrough();
      this.deleteItem(index);
    }
    this.isUnsure &&= this.changed.size > 0;
  }

  /** Rows may be missing between two pages: all pages come once more, as the user goes on, and bring them. */
  private lookThrough(): void {
    this.complete = 0;
    if (this.status === 'loadEnd') this.status = 'wating';
  }

  private fail = (...[error]: Parameters<Fail>): void => {
    const text = error?.message === '不允许访问' ? '暂无权限访问本页面' : error?.message || '网络异常';
    const { reloading } = this;
    this.settle();
    if (reloading && !this.isOutdated && this.rows.length > 0) return $toast(text, { ifSilent: true });
    if (reloading) {
      this.setDataList([]);
      this.total = 0;
    }
    this.error = text;
    this.status = 'loadErr';
  };

  private settle(): void {
    this.reloading = false;
    this.refreshing = false;
    this.loadingMore = false;
  }
}
