import { type Done, type Fail, PagedRows } from './PagedRows';

interface Row {
  id: number;
  status?: string;
}

const rows = (from: number, count: number): Row[] =>
  Array.from({ length: count }, (_, i) => ({ id: from + i }));

/** A list whose requests wait until the test answers them. */
function openList() {
  const requests: { page: number; done: Done<Row>; fail: Fail }[] = [];
  const list = new PagedRows<Row>((page, done, fail) => requests.push({ page, done, fail }));
  const answer = (...args: Parameters<Done<Row>>) => requests.at(-1)?.done(...args);
  return { list, requests, answer };
}

test('pages to the end and asks no further', () => {
  const { list, requests, answer } = openList();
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
  expect(list.rows.map(row => row.id)).toEqual(rows(0, 25).map(row => row.id));
});

test.each([
  ['a first page', 1, [[], 1, 0] as const, 0],
  ['a later page', 2, [[], 2] as const, 10],
  ['a later page of none', 2, [null, 0] as const, 0],
])('empty answer to %s', (_, page, reply, left) => {
  const { list, answer } = openList();
  list.reload();
  answer(rows(0, 10), 2, 12);
  if (page === 1) list.reload();
  else list.loadNext();
  answer(reply[0] && [...reply[0]], reply[1], reply[2]);
  expect(list.rows).toHaveLength(left);
  expect(list).toMatchObject({ status: 'loadEnd', refreshing: false });
});

test('only the newest request is listened to, in success and failure', () => {
  const { list, requests } = openList();
  list.reload();
  requests[0]?.done(rows(0, 10), 3);
  list.loadNext();
  list.reload();
  expect(list).toMatchObject({ refreshing: true, loadingMore: false });
  requests[1]?.done(rows(10, 10), 3);
  requests[1]?.fail({ message: '超时' });
  expect(list).toMatchObject({ refreshing: true, status: 'wating' });
  expect(list.rows).toHaveLength(10);

  list.loadNext();
  expect(requests).toHaveLength(3);
  requests[2]?.done(rows(50, 10), 3);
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

test('answers that arrive while the screen is covered are dropped', () => {
  const { list, requests, answer } = openList();
  list.focus();
  list.blur();
  answer(rows(0, 10), 1, 10);
  expect(list).toMatchObject({ status: 'firstLoad', refreshing: false });
  list.focus();
  answer(rows(0, 10), 1, 10);
  expect(requests.map(request => request.page)).toEqual([1, 1]);
  expect(list.rows).toHaveLength(10);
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
