import { createGateway, type GatewayReply } from '../createGateway';
import { findUser } from '../areas/people/users';

const gateway = createGateway();

/** Sends a page's request as the user with that mobile number, and returns the response. */
const ask = async (path: string, body: object, mobile = '13800000002') => {
  const { access_token } = gateway.model.logins.open(findUser({ mobile }));
  const headers = { host: 'localhost', authorization: `Bearer ${access_token}` };
  const [pathname = '', query] = path.split('?');
  const reply: GatewayReply = await gateway.handle({
    method: 'POST',
    path: `/native${pathname}`,
    query: Object.fromEntries(new URLSearchParams(query)),
    headers,
    body: { params: {}, ...body },
  });
  return reply.body as { data?: unknown; desc?: string };
};

test('a warehouse can be added to a merchant, but only with the permission', async () => {
  const form = { name: '<b>北仓</b>', phone: '13812345678' };
  const add = '/store/add?merchantId=200002';
  expect((await ask(add, { form }, '13800000001')).desc).toContain('没有该操作的权限');
  expect((await ask(add, { form: { ...form, phone: '1' } })).desc).toBe('联系人电话不是有效的手机号');
  expect((await ask(add, { form })).data).toEqual([['goBack']]);

  const { id } = gateway.model.warehouses.all[0]!;
  expect((await ask(`/store/detail/${id}`, {})).data).toContain('&lt;b&gt;北仓&lt;/b&gt;');
  expect((await ask('/store/detail/1', {})).desc).toBe('记录不存在或已被删除');
});

test('machines can be added to a merchant with a warehouse, and increase the merchant’s stock', async () => {
  const add = (merchantId: string, count: string) =>
    ask(`/device/category-select?merchantId=${merchantId}`, { form: { categoryId: '3011', count } });
  const free = () => gateway.model.deviceModels.get('530001').counts[0]!.deviceCount;
  const before = free();
  expect((await add('200001', '2')).data).toEqual([['goBack']]);
  expect(free()).toBe(before + 2);
  expect((await add('200001', '-1')).desc).toContain('正整数');
  expect((await add('200004', '1')).desc).toContain('请先添加仓库');
});

test('the title bar deletes a merchant’s machines, unless some of them are rented out', async () => {
  const [item] = gateway.model.deviceItems.all;
  const remove = () =>
    ask(`/device/detail?deviceBaseId=${item!.deviceId}`, { messageType: 'deleteDeviceInventory' });
  item!.state = 'RENT';
  expect((await remove()).desc).toBe('有设备正在出租，不能删除');
  item!.state = 'NO_RENT';
  expect((await remove()).data).toEqual([['goBack']]);
  expect(gateway.model.deviceModels.all.some(({ id }) => id === item!.deviceId)).toBe(false);
});

test('a page ignores messages without a handler, even those named like a built-in property', async () => {
  expect((await ask('/device/detail', { messageType: 'constructor' })).data).toEqual([]);
});

test('the payment page lists what customers have paid for an order', async () => {
  const code = { recordId: '350001', payAmount: 1200.5, payEndTime: '', isPaid: true };
  gateway.model.paymentCodes.add(code);
  gateway.model.paymentCodes.add({ ...code, payAmount: 300, isPaid: false });
  const { data } = await ask('/order/payment-info/customer/350001', {}, '13800000001');
  expect(data).toContain('1200.5元');
  expect(data).not.toContain('300元');
});

test('a page shows nothing without a login', async () => {
  const request = { method: 'POST', path: '/native/store/detail/210001', query: {}, headers: {}, body: {} };
  expect((await gateway.handle(request)).body).toMatchObject({ success: false });
});
