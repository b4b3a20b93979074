import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '@tests/renderWithProviders';
import { FilterBar } from './FilterBar';
import type { FilterConfigs } from './FilterConfig';

const regions = [{ id: 'r1', name: '华南大区', userList: [{ userId: 'u1', id: 'r1', realName: '王强' }] }];

let reports: [string, unknown][];

function open(configs: FilterConfigs) {
  reports = [];
  renderWithProviders(<FilterBar configs={configs} onChange={(...report) => reports.push(report)} />);
  // The panel opens below the bar, so it needs to know the bar's layout.
  const layout = { x: 0, y: 0, width: 375, height: 44 };
  fireEvent(screen.getByPlaceholderText('搜索'), 'layout', { nativeEvent: { layout } });
}

const button = (name: string) => screen.getByRole('button', { name });
const choose = (name: string) => fireEvent.press(screen.getByRole('menuitem', { name }));

test('a choice is reported and shown on the button, until "全部" resets it', () => {
  open({ status: { name: '状态', options: [{ label: '在租中', value: 'RENTING' }] } });
  fireEvent.press(button('状态'));
  choose('在租中');
  expect(screen.queryByRole('menuitem')).toBeNull();
  fireEvent.press(button('在租中'));
  choose('全部');
  expect(button('状态')).toBeTruthy();
  expect(reports).toEqual([
    ['status', { label: '在租中', value: 'RENTING' }],
    ['status', []],
  ]);
});

test('an initial choice is shown on the button, and "全部" resets it', () => {
  const pending = { label: '待处理', value: 'PENDING' };
  open({ status: { name: '状态', options: [pending, { label: '战败', value: 'DEFEAT' }], start: pending } });
  fireEvent.press(button('待处理'));
  expect(screen.getByRole('menuitem', { name: '待处理', selected: true })).toBeOnTheScreen();
  choose('全部');
  expect(reports).toEqual([['status', []]]);
  expect(button('状态')).toBeTruthy();
});

test('options that failed to load can be retried, and loaded ones are not fetched again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error()).mockResolvedValue(regions);
  const bd = { name: '大区销售', itemKey: 'name', childrenKey: 'userList', itemChildrenKey: 'realName' };
  const configs: FilterConfigs = { bd: { ...bd, filterType: 'multiple', load } };
  open(configs);
  fireEvent.press(button('大区销售'));
  fireEvent.press(await screen.findByText('加载失败，点击重试'));
  fireEvent.press(await screen.findByRole('menuitem', { name: '华南大区' }));
  choose('王强');
  expect(reports).toEqual([['bd', regions[0]?.userList[0]]]);
  expect(button('王强')).toBeTruthy();

  screen.rerender(<FilterBar configs={{ ...configs }} onChange={() => undefined} />);
  fireEvent.press(button('王强'));
  choose('王强');
  expect(load).toHaveBeenCalledTimes(2);
});

test('a filter without options still offers "全部"', async () => {
  open({ region: { name: '大区', load: () => Promise.resolve(undefined) } });
  fireEvent.press(button('大区'));
  fireEvent.press(await screen.findByRole('menuitem', { name: '全部' }));
  expect(reports).toEqual([['region', []]]);
});

test('reports a search after a pause in typing, or at once for the search key, the icon and an emptied box', () => {
  jest.useFakeTimers();
  open({});
  const box = screen.getByPlaceholderText('搜索');
  fireEvent.changeText(box, '宏');
  fireEvent.changeText(box, '宏远');
  act(() => jest.advanceTimersByTime(999));
  expect(reports).toEqual([]);
  act(() => jest.advanceTimersByTime(1));
  expect(reports).toEqual([['keyword', '宏远']]);

  fireEvent.press(screen.getByLabelText('清空'));
  fireEvent.changeText(box, '嘉业');
  fireEvent(box, 'submitEditing');
  fireEvent.changeText(box, '锦程');
  fireEvent.press(button('搜索'));
  expect(reports.slice(1)).toEqual([
    ['keyword', ''],
    ['keyword', '嘉业'],
    ['keyword', '锦程'],
  ]);
});
