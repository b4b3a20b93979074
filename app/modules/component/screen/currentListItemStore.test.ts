import { PagedRows } from '@/VyComponent/base/list/PagedRows';
import { currentListItemStore as store } from './currentListItemStore';

interface Device {
  id: number;
  name: string;
  state?: string;
}

function openList(...ids: number[]) {
  const rows = new PagedRows<Device>();
  rows.setData(ids.map(id => ({ id, name: `设备${id}` })));
  const refresh = jest.fn();
  const list: { current: (typeof rows & { refresh: () => void }) | null } = {
    current: Object.assign(rows, { refresh }),
  };
  store.setFlatListRef(list);
  return { rows, refresh, list };
}

test('a detail screen keeps its row up to date, wherever the row has moved', () => {
  const { rows } = openList(1, 2, 3);
  store.setCurrentItemIndex(1);
  rows.setData([{ id: 9, name: '新设备' }, ...rows.getData()]);
  store.updateCurrentItem({ state: '已退场' });
  expect(rows.getData()[2]).toEqual({ id: 2, name: '设备2', state: '已退场' });

  store.deleteCurrentItem();
  store.deleteCurrentItem();
  expect(rows.getData().map(row => row.id)).toEqual([9, 1, 3]);
});

test('records opened from elsewhere touch no row', () => {
  const { rows } = openList(1, 2, 3);
  store.setCurrentItemIndex(0);
  store.deleteCurrentItem(2);
  store.updateCurrentItem({ id: 2, name: '别的设备' });
  expect(rows.getData().map(row => row.name)).toEqual(['设备1', '设备2', '设备3']);

  const next = openList(4, 5);
  store.deleteCurrentItem();
  expect(next.rows.getData()).toHaveLength(2);
});

test('a closed list is left alone', () => {
  const { list, refresh } = openList(1);
  store.setCurrentItemIndex(0);
  store.refresh();
  list.current = null;
  store.refresh();
  store.deleteCurrentItem();
  expect(refresh).toHaveBeenCalledTimes(1);
});
