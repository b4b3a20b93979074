import { type Done, type Fail, PagedRows } from './PagedRows';

interface Row {
  id: number;
  status?: string;
}

const rows = (from: number, count: number): Row[] =>
  Array.from({ length: count }, (_, i) => ({ id: from + i }));

/** Opens a list whose requests stay pending until the test answers them. */
function openList() {
  const requests: { page: number; size: number; done: Done<Row>; fail: Fail }[] = [];
  const list = new PagedRows<Row>((page, done, fail, size) => requests.push({ page, done, fail, size }));
  const answer = (...args: Parameters<Done<Row>>) => requests.at(-1)?.done(...args);
  const ids = () => list.rows.map(row => row.id);
  return { list, requests, answer, ids };
}

/** Opens a list of a hundred rows, with some of its pages loaded. */
function openPages(pages: number) {
  const opened = openList();
  opened.list.reload();
  opened.answer(rows(0, 10), 10, 100);
  for (let page = 1; page < pages; page++) {
    opened.list.loadNext();
    opened.answer(rows(page * 10, 10), 10, 100);
  }
  opened.requests.length = 0;
  return opened;
}

let toasts: string[];
beforeEach(() => {
  toasts = [];
  globalThis.$toast = text => void toasts.push(String(text));
});

test('loads page by page, and stops after the last one', () => {
  const { list, requests, answer, ids } = openList();
  list.reload(false);
  expect(list).toMatchObject({ status: 'firstLoad', refreshing: false });
  answer(rows(0, 10), 3, 25);
  expect(list).toMatchObject({ status: 'wating', total: 25 });
  list.loadNext();
  list.loadNext();
  expect(list.loadingMore).toBe(true);
  answer(rows(10, 10), 3, 25);
  list.loadNext();
  answer(rows(20, 5), '3', 25);
  list.loadNext();

  expect(requests.map(request => request.page)).toEqual([1, 2, 3]);
  expect(list).toMatchObject({ status: 'loadEnd', loadingMore: false });
  expect(ids()).toEqual(rows(0, 25).map(row => row.id));
});

test('without a total from the server, the total is known once the last page is loaded', () => {
  const { list, answer } = openList();
  list.reload();
  answer(rows(0, 10), 2);
  expect(list.total).toBe(0);
  list.loadNext();
  answer(rows(10, 5), 2, null);
  expect(list.total).toBe(15);
  list.refresh();
  answer(rows(0, 10), 2);
  expect(list.total).toBe(15);
  // A reload may be for another search, so it forgets the total.
  list.reload();
  answer(rows(0, 10), 2);
  expect(list.total).toBe(0);
  list.reload();
  answer(null, 0);
  expect(list.total).toBe(0);
});

test.each([
  ['a first page', 1, [[], 1, 0] as const, 'loadEnd', 0],
  ['a first page that reports more pages', 1, [[], 3, 25] as const, 'loadErr', 0],
  ['a later page', 2, [[], 2] as const, 'loadEnd', 10],
  ['a later page, when there are no pages any more', 2, [null, 0] as const, 'loadEnd', 0],
])('handles an empty response for %s', (_, page, reply, status, left) => {
  const { list, answer } = openList();
  list.reload();
  answer(rows(0, 10), 2, 12);
  if (page === 1) list.reload();
  else list.loadNext();
  answer(reply[0] && [...reply[0]], reply[1], reply[2]);
  expect(list.rows).toHaveLength(left);
  expect(list).toMatchObject({ status, refreshing: false });
});

test('responses and failures of all but the newest request are ignored', () => {
  const { list, requests } = openPages(1);
  list.loadNext();
  list.reload();
  expect(list).toMatchObject({ refreshing: true, loadingMore: false });
  requests[0]?.done(rows(10, 10), 3);
  requests[0]?.fail({ message: '超时' });
  expect(list).toMatchObject({ refreshing: true, status: 'wating' });
  expect(list.rows).toHaveLength(10);

  list.loadNext();
  expect(requests).toHaveLength(2);
  requests[1]?.done(rows(50, 10), 3);
  expect(list.rows[0]?.id).toBe(50);
});

test.each([
  [{ message: '不允许访问' }, '暂无权限访问本页面'],
  [{ message: '服务器繁忙' }, '服务器繁忙'],
  [undefined, '网络异常'],
])('shows the right message for the error %j', (error, text) => {
  const { list, requests } = openList();
  list.reload();
  requests[0]?.fail(error);
  expect(list).toMatchObject({ status: 'loadErr', error: text, refreshing: false });
  list.loadNext();
  expect(requests).toHaveLength(1);
});

test('a page that failed to load is requested again, not skipped', () => {
  const { list, requests, answer, ids } = openPages(2);
  list.loadNext();
  requests[0]?.fail();
  expect(list).toMatchObject({ status: 'loadErr', loadingMore: false });
  expect(list.rows).toHaveLength(20);
  list.loadMore();
  answer(rows(20, 10), 10, 100);
  expect(requests.map(request => request.page)).toEqual([3, 3]);
  expect(ids()).toEqual(rows(0, 30).map(row => row.id));
});

test('if a refresh fails, the rows stay and the next page can be loaded; if a reload fails, they are removed', () => {
  const { list, requests } = openPages(2);
  list.refresh();
  expect(requests[0]).toMatchObject({ page: 1, size: 20 });
  requests[0]?.fail({ message: '超时' });
  expect(toasts).toEqual(['超时']);
  list.loadNext();
  expect(requests[1]?.page).toBe(3);

  list.reload();
  expect(list.rows).toHaveLength(20);
  requests[2]?.fail({ message: '超时' });
  expect(list).toMatchObject({ rows: [], total: 0, status: 'loadErr', error: '超时' });
});

test('refreshing a list that was loaded to its end requests all of it, every time', () => {
  const { list, requests, answer } = openPages(2);
  list.loadNext();
  answer(rows(20, 5), 3, 25);
  for (let time = 0; time < 2; time++) {
    list.refresh();
    expect(requests.at(-1)).toMatchObject({ page: 1, size: 30 });
    answer(rows(0, 25), 1, 25);
  }
  expect(list.rows).toHaveLength(25);

  // One server never sends more than ten rows, and another one always sends twenty.
  for (const length of [10, 20]) {
    list.reload();
    answer(rows(0, length), 3, 50);
    list.loadNext();
    expect(requests.at(-1)).toMatchObject({ page: 2, size: 10 });
    answer(rows(length, length), 3, 50);
    list.refresh();
    answer(rows(0, length), 3, 50);
    list.loadNext();
    expect(requests.at(-1)).toMatchObject({ page: 2, size: 10 });
  }
});

test('rows are neither repeated nor lost when records are added or removed between two pages', () => {
  const { list, requests, answer, ids } = openPages(1);
  list.loadNext();
  answer(rows(9, 10), 10, 101);
  expect(ids()).toEqual(rows(0, 19).map(row => row.id));

  list.removeRow(3);
  expect(list.total).toBe(100);
  list.loadNext();
  expect(requests[1]?.page).toBe(2);
  answer(rows(10, 10), 10, 100);
  expect(ids()).toEqual([0, 1, 2, ...rows(4, 16).map(row => row.id)]);
});

test('removing rows never loses others, no matter when the server read the pages', () => {
  const { list, requests, ids } = openList();
  let store = rows(0, 60);
  const leave = (from: number, count: number) => {
    const gone = rows(from, count).map(row => row.id);
    store = store.filter(row => !gone.includes(row.id));
    return gone;
  };
  /** Reads the rows for the newest request as the server has them now. The returned function delivers the response. */
  const read = () => {
    const { page, size, done } = requests.at(-1)!;
    const [found, total] = [store.slice((page - 1) * size, page * size), store.length];
    return () => done(found, Math.ceil(total / size), total);
  };
  const next = () => {
    list.loadNext();
    read()();
  };
  list.reload();
  read()();
  next();
  next();

  // More than a page of rows is removed while no request is pending.
  leave(2, 13).forEach(list.removeRow);
  next();
  expect(ids()).toEqual([0, 1, ...rows(15, 18).map(row => row.id)]);

  // The server reads the next page before a row is removed.
  list.loadNext();
  const early = read();
  leave(15, 1).forEach(list.removeRow);
  early();
  expect(list.loadingMore).toBe(true);
  read()();

  // The next page arrives before the list knows that a changed row is gone.
  const [changed = 0] = leave(16, 1);
  list.refetchRow(changed);
  const renewed = read();
  next();
  renewed();
  while (list.status === 'wating') next();
  expect(ids().sort((one, other) => one - other)).toEqual(store.map(row => row.id));

  // The server reads the whole list before a row is removed.
  list.refresh();
  const former = read();
  leave(40, 1).forEach(list.removeRow);
  former();
  read()();
  expect(ids()).toEqual(store.map(row => row.id));
  expect(list).toMatchObject({ total: store.length, status: 'loadEnd' });
});

test('a changed row is replaced in place, even while the next page loads', () => {
  const { list, requests, ids } = openPages(2);
  list.loadNext();
  list.refetchRow('12');
  expect(requests[1]).toMatchObject({ page: 1, size: 30 });
  // The server now sorts this row to the top.
  requests[1]?.done([{ id: 12, status: 'PASSED' }, ...rows(0, 12), ...rows(13, 17)], 4, 100);
  requests[0]?.done(rows(20, 10), 10, 100);
  expect(ids()).toEqual(rows(0, 30).map(row => row.id));
  expect(list.rows[12]).toEqual({ id: 12, status: 'PASSED' });

  list.refetchRow(12);
  requests[2]?.done([...rows(0, 12), ...rows(13, 18)], 4, 99);
  expect(ids()).not.toContain(12);
  list.refetchRow(999);
  expect(requests).toHaveLength(3);
});

test('the later of two changes to a row wins', () => {
  const { list, requests } = openPages(1);
  list.refetchRow(1);
  list.refetchRow(1);
  requests[1]?.done([{ id: 1, status: 'SECOND' }], 1);
  requests[0]?.done([{ id: 1, status: 'FIRST' }], 1);
  expect(list.rows[1]?.status).toBe('SECOND');
});

test('a changed row that failed to load is requested once more, and again whenever the user comes back', () => {
  const { list, requests } = openPages(1);
  const fail = () => requests.at(-1)?.fail();
  list.refetchRow(2);
  list.retryFailedLoads();
  expect(requests).toHaveLength(1);
  fail();
  expect(requests).toHaveLength(2);
  // The user comes back while the second request is pending.
  list.retryFailedLoads();
  expect(requests).toHaveLength(2);
  fail();
  expect(requests).toHaveLength(3);
  fail();
  expect(requests).toHaveLength(3);
  list.retryFailedLoads();
  expect(requests).toHaveLength(4);
  requests[3]?.done([{ id: 2, status: 'PASSED' }], 1);
  expect(list.rows[2]?.status).toBe('PASSED');
  list.retryFailedLoads();
  expect(requests).toHaveLength(4);
});

test('a list that failed to load is requested again when its screen comes back', () => {
  const { list, requests } = openPages(1);
  list.reload();
  requests[0]?.fail();
  expect(list.rows).toEqual([]);
  list.retryFailedLoads();
  requests[1]?.done([{ id: 1, status: 'PASSED' }], 1);
  expect(list.rows).toEqual([{ id: 1, status: 'PASSED' }]);
});

test('a reload starts again if a row changes while it is pending', () => {
  const { list, requests } = openPages(1);
  list.refresh();
  list.refetchRow(1);
  requests[0]?.done(rows(0, 10), 10);
  expect(list.reloading).toBe(true);
  requests[1]?.done([{ id: 1, status: 'PASSED' }], 1);
  expect(list.rows).toEqual([{ id: 1, status: 'PASSED' }]);
});

test('if a reload fails, a changed row that is on its way is taken, and one that changed later requested again', () => {
  const { list, requests } = openPages(1);
  list.refetchRow(1);
  list.refresh();
  list.refetchRow(2);
  requests[2]?.fail();
  requests[0]?.done([{ id: 1, status: 'PASSED' }], 1);
  expect(list.rows[1]?.status).toBe('PASSED');
  list.retryFailedLoads();
  expect(requests).toHaveLength(4);
  requests[3]?.done([{ id: 2, status: 'PASSED' }], 1);
  expect(list.rows[2]?.status).toBe('PASSED');
});

test('while a finger is on the list, its rows stay, and a changed one counts as stale', () => {
  const { list, answer } = openList();
  list.reload();
  answer([{ id: 1, status: 'PASSED' }, { id: 2 }], 1, 2);
  const pressed = list.shown;
  list.hold();
  list.refresh();
  answer([{ id: 3 }, { id: 1, status: 'CANCELLED' }, { id: 2 }], 1, 3);
  expect(list.shown).toBe(pressed);
  expect(pressed.map(list.isStale)).toEqual([true, false]);
  list.release();
  expect(list.shown.map(row => row.id)).toEqual([3, 1, 2]);
});

test('single rows are patched and removed', () => {
  const { list, answer } = openList();
  list.reload();
  answer(rows(0, 5), 1, 5);
  const before = list.rows;
  list.setItem(0, { status: 'READ' });
  expect(list.rows).toEqual([{ id: 0, status: 'READ' }, ...before.slice(1)]);
  list.deleteItem(2);
  list.deleteItem(9);
  expect(list.rows.map(row => row.id)).toEqual([0, 1, 3, 4]);
  expect(list.total).toBe(4);
});
