import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { range } from 'es-toolkit';
import { RefreshControl, type RefreshControlProps } from 'react-native';
import { SELECT_TYPE } from '@/modules/component/selectList/SELECT_TYPE';
import { openScreen, advanceTime } from '@tests/openScreen';

const letters = () => screen.getAllByRole('button', { name: /^跳到/ });

const search = async (text: string) => {
  fireEvent.changeText(screen.getByPlaceholderText('搜索客户名称'), text);
  await advanceTime(500);
};

test('a search only leaves the letters that have results, and clearing it brings back all of them', async () => {
  await openScreen('SelectListPage', { type: SELECT_TYPE.customer });
  expect(letters()).toHaveLength(27);
  await search('上海宏远');
  expect(letters()).toHaveLength(1);
  expect(letters()[0]).toBeEnabled();
  await search('没有的');
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
  await search('');
  expect(letters()).toHaveLength(27);
});

test('after a pull-to-refresh on the second page, the list continues with the third', async () => {
  const rows = range(70).map(id => ({ id, name: `客户${id}` }));
  const API = ({ page, size }: { page: number; size: number }) =>
    Promise.resolve({
      records: rows.slice((page - 1) * size, page * size),
      totalPages: Math.ceil(rows.length / size),
      totalElements: rows.length,
    });
  await openScreen('SelectListPage', { type: { API, paging: true } });
  const list = () => screen.UNSAFE_getByType(FlashList).props as FlashListProps<object>;
  const reachEnd = () => {
    act(() => {
      list().onEndReached?.();
      list().onScroll?.({} as never);
    });
    return advanceTime();
  };
  await reachEnd();
  act(() => (screen.UNSAFE_getByType(RefreshControl).props as RefreshControlProps).onRefresh?.());
  await advanceTime();
  await reachEnd();
  expect(list().data).toEqual(rows.slice(0, 60));
});
