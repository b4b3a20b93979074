import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { dictStore, filterStore } from '@/stores';

let gateway: Connection;

beforeEach(async () => {
  gateway = await signedIn();
});

it('finds each kind of list at the server that keeps it', async () => {
  const named = async (...args: Parameters<typeof dictStore.getData>) =>
    (await dictStore.getData<{ name?: string; realName?: string }>(...args)).map(
      item => item.name ?? item.realName,
    );

  expect(await named('CUSTOMER_LEVEL')).toContain('A级');
  expect(await named('VISIT_MODE')).toContain('上门拜访');
  expect(await named('SALES')).toEqual(['华东大区', '华南大区']);
  expect(await named('SALES_BD')).toContain('陈志远');
  expect(await named('SALES_BD', { excludeUserId: '1001' })).not.toContain('陈志远');
});

it('opens a form with the lists that could be had', async () => {
  gateway.lose('common.getThirdPartyDictList');
  const callback = jest.fn();
  await dictStore.getCombinationList(['customerLevel', 'visit_mode', 'salesPrimaryRegion'], callback);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(callback).toHaveBeenCalledWith({
    customerLevel: expect.arrayContaining([{ code: 'A', name: 'A级' }]) as unknown,
    visit_mode: [],
    salesPrimaryRegion: expect.arrayContaining([expect.objectContaining({ name: '华东大区' })]) as unknown,
  });
});

it('loads the regions of both sides and reports once', async () => {
  const data = await new Promise(resolve => filterStore.getFilterData(['SALES', 'MERCHANTS'], resolve));
  expect(data).toMatchObject({ SALES: [{ name: '华东大区' }, {}], MERCHANTS: [{ name: '华东招商区' }, {}] });
});

it('offers the delivery BDs after "unassigned", and keeps them when a reload fails', async () => {
  await filterStore.getBdList();
  const options = filterStore.bdList;
  expect(options[0]).toEqual({ label: '未分配', value: 0 });
  expect(options).toContainEqual({ label: '王建国', value: '1003' });

  gateway.lose('enter.bdList');
  await expect(filterStore.getBdList()).rejects.toThrow('网络连接错误！');
  expect(filterStore.bdList).toBe(options);
});
