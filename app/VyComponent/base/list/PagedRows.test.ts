import { type Done, type Fail, PagedRows } from './PagedRows';

interface Row {
  id: number;
  status?: string;
}

const rows = (from: number, count: number): Row[] =>
  Array.from({ length: count }, (_, i) => ({ id: from + i }));

/** A list whose requests wait until the test answers them. */
function openList() {
  const requests: { page: number; size: number; done: Done<Row>; fail: Fail }[] = [];
  const list = new PagedRows<Row>((page, done, fail, size) => requests.push({ page, done, fail, size }));
  const answer = (...args: Parameters<Done<Row>>) => requests.at(-1)?.done(...args);
  const ids = () => list.rows.map(row => row.id);
  return { list, requests, answer, ids };
}

/** The same with a number of pages loaded of a hundred rows. */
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

let told: string[];
beforeEach(() => {
  told = [];
  globalThis.$toast = text => void told.push(String(text));
});

test('pages to the end and asks no further', () => {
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

test('where the server leaves the number of rows out, it is known with the last page', () => {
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
  // Another search.
  list.reload();
  answer(rows(0, 10), 2);
  expect(list.total).toBe(0);
  list.reload();
  answer(null, 0);
  expect(list.total).toBe(0);
});

test.each([
  ['a first page', 1, [[], 1, 0] as const, 'loadEnd', 0],
  ['a first page that promises more', 1, [[], 3, 25] as const, 'loadErr', 0],
  ['a later page', 2, [[], 2] as const, 'loadEnd', 10],
  ['a later page of none', 2, [null, 0] as const, 'loadEnd', 0],
])('empty answer to %s', (_, page, reply, status, left) => {
  const { list, answer } = openList();
  list.reload();
  answer(rows(0, 10), 2, 12);
  if (page === 1) list.reload();
  else list.loadNext();
  answer(reply[0] && [...reply[0]], reply[1], reply[2]);
  expect(list.rows).toHaveLength(left);
  expect(list).toMatchObject({ status, refreshing: false });
});

test('only the newest request is listened to, in success and failure', () => {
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
])('failure %j', (error, text) => {
  const { list, requests } = openList();
  list.reload();
  requests[0]?.fail(error);
  expect(list).toMatchObject({ status: 'loadErr', error: text, refreshing: false });
  list.loadNext();
  expect(requests).toHaveLength(1);
});

test('a page that failed is asked for again, not skipped', () => {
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

test('when a load fails, rows of a former query go; rows of the same one stay, and can be paged on', () => {
  const { list, requests } = openPages(2);
  list.refresh();
  expect(requests[0]).toMatchObject({ page: 1, size: 20 });
  requests[0]?.fail({ message: '超时' });
  expect(told).toEqual(['超时']);
  list.loadNext();
  expect(requests[1]?.page).toBe(3);

  list.reload();
  expect(list.rows).toHaveLength(20);
  requests[2]?.fail({ message: '超时' });
  expect(list).toMatchObject({ rows: [], total: 0, status: 'loadErr', error: '超时' });
});

test('a list that was read to its end is asked for again as a whole, however often', () => {
  const { list, requests, answer } = openPages(2);
  list.loadNext();
  answer(rows(20, 5), 3, 25);
  for (let time = 0; time < 2; time++) {
    list.refresh();
    expect(requests.at(-1)).toMatchObject({ page: 1, size: 30 });
    answer(rows(0, 25), 1, 25);
  }
  expect(list.rows).toHaveLength(25);

  // A server that sends no more than ten at once, and one that always sends twenty.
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

test('records that come or go between two pages are neither repeated nor lost', () => {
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

test('rows that leave a list take no others with them, whenever its pages were read', () => {
  const { list, requests, ids } = openList();
  let store = rows(0, 60);
  const leave = (from: number, count: number) => {
    const gone = rows(from, count).map(row => row.id);
    store = store.filter(row => !gone.includes(row.id));
    return gone;
  };
  /** What the server finds for the newest request now; the answer comes when it is called. */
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

  // More than a page of them, while nothing is on its way.
  leave(2, 13).forEach(list.removeRow);
  next();
  expect(ids()).toEqual([0, 1, ...rows(15, 18).map(row => row.id)]);

  // The next page was read before.
  list.loadNext();
  const early = read();
  leave(15, 1).forEach(list.removeRow);
  early();
  expect(list.loadingMore).toBe(true);
  read()();

  // It came before the list knew that a changed row had left.
  const [changed = 0] = leave(16, 1);
  list.renewRow(changed);
  const renewed = read();
  next();
  renewed();
  while (list.status === 'wating') next();
  expect(ids().sort((one, other) => one - other)).toEqual(store.map(row => row.id));

  // All of it was asked for again, and read before.
  list.refresh();
  const former = read();
  leave(40, 1).forEach(list.removeRow);
  former();
  read()();
  expect(ids()).toEqual(store.map(row => row.id));
  expect(list).toMatchObject({ total: store.length, status: 'loadEnd' });
});

test('a row that changed is replaced where it stands, also while the next page loads', () => {
  const { list, requests, ids } = openPages(2);
  list.loadNext();
  list.renewRow('12');
  expect(requests[1]).toMatchObject({ page: 1, size: 30 });
  // It heads the server's list now.
  requests[1]?.done([{ id: 12, status: 'PASSED' }, ...rows(0, 12), ...rows(13, 17)], 4, 100);
  requests[0]?.done(rows(20, 10), 10, 100);
  expect(ids()).toEqual(rows(0, 30).map(row => row.id));
  expect(list.rows[12]).toEqual({ id: 12, status: 'PASSED' });

  list.renewRow(12);
  requests[2]?.done([...rows(0, 12), ...rows(13, 18)], 4, 99);
  expect(ids()).not.toContain(12);
  list.renewRow(999);
  expect(requests).toHaveLength(3);
});

test('of two changes to a row the later one shows; one that could not be had is asked for again', () => {
  const { list, requests } = openPages(1);
  list.renewRow(1);
  list.renewRow(1);
  requests[1]?.done([{ id: 1, status: 'SECOND' }], 1);
  requests[0]?.done([{ id: 1, status: 'FIRST' }], 1);
  expect(list.rows[1]?.status).toBe('SECOND');

  list.renewRow(2);
  requests[2]?.fail();
  list.catchUp();
  requests[3]?.done([{ id: 2, status: 'THIRD' }], 1);
  expect(list.rows[2]?.status).toBe('THIRD');
  list.catchUp();
  expect(requests).toHaveLength(4);
});

test('a list that could not be loaded is asked for again when its screen comes back', () => {
  const { list, requests } = openPages(1);
  list.reload();
  requests[0]?.fail();
  expect(list.rows).toEqual([]);
  list.catchUp();
  requests[1]?.done([{ id: 1, status: 'PASSED' }], 1);
  expect(list.rows).toEqual([{ id: 1, status: 'PASSED' }]);
});

test('a reload that was under way when a row changed starts again', () => {
  const { list, requests } = openPages(1);
  list.refresh();
  list.renewRow(1);
  requests[0]?.done(rows(0, 10), 10);
  expect(list.reloading).toBe(true);
  requests[1]?.done([{ id: 1, status: 'PASSED' }], 1);
  expect(list.rows).toEqual([{ id: 1, status: 'PASSED' }]);
});

test('while a finger lies on the list no other record comes there, and one that changed is not acted on', () => {
  const { list, answer } = openList();
  list.reload();
  answer([{ id: 1, status: 'PASSED' }, { id: 2 }], 1, 2);
  const pressed = list.shown;
  list.hold();
  list.refresh();
  answer([{ id: 3 }, { id: 1, status: 'CANCELLED' }, { id: 2 }], 1, 3);
  expect(list.shown).toBe(pressed);
  expect(pressed.map(list.isDue)).toEqual([true, false]);
  list.letGo();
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
