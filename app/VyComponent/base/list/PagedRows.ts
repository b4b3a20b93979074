import { makeAutoObservable, observableRef } from 'mobx';

type LoadStatus = 'firstLoad' | 'wating' | 'loadEnd' | 'loadErr';

/** Reports one page: its rows, the number of pages, and how many rows there are on all of them. */
export type Done<Row> = (
  records?: Row[] | null,
  totalPages?: number | string,
  total?: number | string | null,
) => void;
export type Fail = (error?: { message?: string }) => void;
export type OnFetch<Row> = (page: number, done: Done<Row>, fail: Fail) => unknown;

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

  private page = 0;
  private request = 0;
  /** False while the screen is out of focus. It reloads when it comes back, so answers until then are dropped. */
  private active = true;

  constructor(
    public onFetch?: OnFetch<Row>,
    public firstPage = 1,
  ) {
    makeAutoObservable<this, 'page' | 'request' | 'active'>(this, {
      rows: observableRef,
      onFetch: false,
      firstPage: false,
      page: false,
      request: false,
      active: false,
    });
  }

  reload = (showSpinner = true): void => {
    if (!this.onFetch) return;
    this.settle();
    this.reloading = true;
    this.refreshing = showSpinner;
    this.fetch(this.firstPage);
  };

  loadNext = (): void => {
    // A page that overtook a reload would be appended to rows that are about to go.
    if (this.reloading || this.loadingMore || this.status !== 'wating') return;
    this.loadingMore = true;
    this.fetch(this.page + 1);
  };

  focus = (): void => {
    this.active = true;
    this.reload();
  };

  blur = (): void => {
    this.active = false;
    this.settle();
  };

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
  };

  private fetch(page: number): void {
    this.page = page;
    const request = ++this.request;
    /** Only the newest request is listened to, whether it succeeds or fails. */
    const newest =
      <Args extends unknown[]>(answer: (...args: Args) => void) =>
      (...args: Args) => {
        if (this.active && request === this.request) answer(...args);
      };
    this.onFetch?.(page, newest(this.take), newest(this.fail));
  }

  private take = (...[records, totalPages = 1, total]: Parameters<Done<Row>>): void => {
    this.settle();
    if (total != null) this.total = Number(total);
    const first = this.page === this.firstPage;
    if (records?.length) this.rows = first ? records : [...this.rows, ...records];
    else if (first || Number(totalPages) === 0) this.rows = [];
    this.status = Number(totalPages) < this.page + 1 ? 'loadEnd' : 'wating';
  };

  private fail = (...[error]: Parameters<Fail>): void => {
    this.settle();
    this.error = error?.message === '不允许访问' ? '暂无权限访问本页面' : error?.message || '网络异常';
    this.status = 'loadErr';
  };

  private settle(): void {
    this.reloading = false;
    this.refreshing = false;
    this.loadingMore = false;
  }
}
