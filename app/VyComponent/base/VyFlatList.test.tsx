import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import type { Done, Fail } from './list/PagedRows';
import { VyFlatList, type VyFlatListHandle } from './VyFlatList';

interface Clue {
  id: number;
  name: string;
}

const clues = (...names: string[]): Clue[] => names.map((name, id) => ({ id, name }));

function drawList() {
  const requests: { page: number; done: Done<Clue>; fail: Fail }[] = [];
  const list = createRef<VyFlatListHandle<Clue>>();
  renderWithProviders(
    <VyFlatList<Clue>
      fRef={list}
      onFetch={(page, done, fail) => requests.push({ page, done, fail })}
      totalTitle="条线索信息"
      renderItem={({ item, index }) => <Text>{`${index} ${item.name}`}</Text>}
    />,
  );
  act(() => jest.advanceTimersByTime(100));
  const answer = (...reply: Parameters<Done<Clue>>) => act(() => requests.at(-1)?.done(...reply));
  return { requests, list, answer };
}

beforeEach(() => jest.useFakeTimers());

test('shows the rows, their total and the end of the list, and updates them when single rows change', () => {
  const { list, answer } = drawList();
  expect(screen.queryByText('暂无数据')).toBeNull();
  answer(clues('张工', '李工', '王工'), 1, 3);
  expect(screen.getByText('共3条线索信息')).toBeVisible();
  expect(screen.getByText('加载完成')).toBeVisible();

  act(() => list.current?.deleteItem(0));
  act(() => list.current?.setItem(1, { name: '赵工' }));
  expect(screen.getByText('0 李工')).toBeVisible();
  expect(screen.getByText('1 赵工')).toBeVisible();
  expect(screen.getByText('共2条线索信息')).toBeVisible();
});

test('a list keeps its rows while a finger is on it, and for a moment afterwards', () => {
  const { list, answer } = drawList();
  answer(clues('张工', '李工'), 1, 2);
  const touch = (event: string) => fireEvent(screen.getByText('0 张工'), event);
  touch('touchStart');
  act(() => list.current?.setData(clues('王工', '赵工')));
  act(() => jest.advanceTimersByTime(1000));
  touch('touchEnd');
  expect(screen.getByText('0 张工')).toBeVisible();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText('0 王工')).toBeVisible();
});

test('a failed load can be retried, and an empty list says that it is empty', () => {
  const { requests, answer } = drawList();
  act(() => requests[0]?.fail({ message: '不允许访问' }));
  expect(screen.getByText('暂无权限访问本页面')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: '刷新' }));
  answer([], 0, 0);
  expect(requests).toHaveLength(2);
  expect(screen.getByText('暂无数据')).toBeVisible();
  expect(screen.queryByText('加载完成')).toBeNull();
});

test('the error message disappears while the list reloads', () => {
  const { requests, list, answer } = drawList();
  act(() => requests[0]?.fail());
  act(() => list.current?.refresh());
  expect(screen.queryByText('网络异常')).toBeNull();
  act(() => requests[1]?.fail());
  expect(screen.getByText('网络异常')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: '刷新' }));
  expect(screen.getByText('网络异常')).not.toBeVisible();

  // The same applies to the message at the end of the list, when the next page fails to load.
  answer(clues('张工'), 2, 2);
  act(() => requests[3]?.fail());
  expect(screen.getByText('网络异常')).toBeVisible();
  fireEvent.press(screen.getByRole('button', { name: '重试' }));
  expect(screen.getByText('网络异常')).not.toBeVisible();
});

test('users can see that a retry was made, even if it fails at once', async () => {
  const { requests } = drawList();
  const fail = (index: number) => act(() => requests[index]?.fail());
  const advance = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  fail(0);
  fireEvent.press(screen.getByRole('button', { name: '刷新' }));
  fail(1);
  await advance(300);
  expect(screen.getByRole('button', { busy: true })).toBeVisible();
  await advance(300);
  expect(screen.getByRole('button', { name: '刷新', busy: false })).toBeVisible();
});
