import type { Connection } from '@gateway/connectGateway';
import { signedIn } from '@gateway/signedIn';
import { DICT_TYPE, dictStore, filterStore } from '@/stores';

let gateway: Connection;

beforeEach(async () => {
  gateway = await signedIn();
});

it('loads each list from the endpoint that has it', async () => {
  // Customers are records, not a dictionary.
  const codes = Object.values(DICT_TYPE).filter(code => code !== 'ENTERPRISE');
  const lists = await Promise.all(codes.map(code => dictStore.getData(code)));
  expect(codes.filter((_, index) => !lists[index]?.length)).toEqual([]);
});

it('can exclude a user from the users of a role', async () => {
  const ids = async (extra?: object) =>
    (await dictStore.getData<{ id: string }>('SALES_BD', extra)).map(({ id }) => id);
  expect(await ids()).toContain('1001');
  expect(await ids({ excludeUserId: '1001' })).not.toContain('1001');
});

it('gives a form the lists that could be loaded, and empty ones for the others', async () => {
  gateway.loseResponse('common.getThirdPartyDictList');
  const callback = jest.fn();
  await dictStore.getCombinationList(['customerLevel', 'visit_mode', 'salesPrimaryRegion'], callback);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(callback).toHaveBeenCalledWith({
    customerLevel: expect.arrayContaining([{ code: 'A', name: 'A级' }]) as unknown,
    visit_mode: [],
    salesPrimaryRegion: expect.arrayContaining([expect.objectContaining({ name: '华东大区' })]) as unknown,
  });
});

it('loads the regions of both sides, and calls back once', async () => {
  const data = await new Promise(resolve => filterStore.getFilterData(['SALES', 'MERCHANTS'], resolve));
  expect(data).toMatchObject({ SALES: [{ name: '华东大区' }, {}], MERCHANTS: [{ name: '华东招商区' }, {}] });
});

it('offers the delivery BDs after "unassigned", and keeps them when a reload fails', async () => {
  await filterStore.getBdList();
  const options = filterStore.bdList;
  expect(options[0]).toEqual({ label: '未分配', value: 0 });
  expect(options).toContainEqual({ label: '沈建国', value: '1003' });

  gateway.loseResponse('enter.bdList');
  await expect(filterStore.getBdList()).rejects.toThrow('网络连接错误！');
  expect(filterStore.bdList).toBe(options);
});
