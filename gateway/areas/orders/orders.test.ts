import { signedIn } from '../../signedIn';
import { api } from '@/api/api';

const contact = { partyAContacts: '孙俊峰', partyAPhone: '13917310310' };

test('an enterprise that takes over a person’s order has its machines once it has signed', async () => {
  const { model, act } = await signedIn();
  const orders = model.customerOrders.all;
  const natureOf = (id: string) => model.customers.get(id).profile.nature;
  const old = orders.find(
    ({ status, customerId }) => status === 'COMPLETED_SIGN' && natureOf(customerId) === 'PERSONAL',
  )!;
  const details = (id: string) => api.order.customerOrderDetails({ id });
  const { rentingNum } = await details(old.id);
  expect(rentingNum).toBeGreaterThan(0);

  const form = {
    sourceCustomerOrderId: old.id,
    customerId: '800001',
    contractId: '400001',
    businessId: old.opportunityId,
    signMethod: 'ONLINE_SIGN' as const,
    authorizers: old.authorizers,
    ...contact,
  };
  const { orderId = '' } = await api.order.addPersonalToEnterprise(form);
  expect((await details(old.id)).rentingNum).toBe(rentingNum);
  act('线上签署订单', orderId);
  expect((await details(orderId)).rentingNum).toBe(rentingNum);
  expect(await details(old.id)).toMatchObject({
    rentingNum: 0,
    transferEnterpriseOrderStatus: 'TRANSFERED',
    relationCustomerOrderId: orderId,
  });
});

test('the merchant of an intermediary lets to the enterprise that took over the order', async () => {
  const { model } = await signedIn();
  const { id, opportunityId, authorizers } = model.customerOrders.get('350019');
  const merchants = model.tenantOrders.all.find(order => order.opportunityId === opportunityId)!;
  const lessee = async () => (await api.order.tenantOrderDetails({ id: merchants.id })).basic?.partyBNature;
  expect(await lessee()).toBe('PERSONAL');
  const form = { sourceCustomerOrderId: id, customerId: '800001', businessId: opportunityId, authorizers };
  await api.order.addPersonalToEnterprise({
    ...form,
    ...contact,
    partyBContacts: '王建国',
    partyBPhone: '13916000000',
  });
  expect(await lessee()).toBe('ENTERPRISE');
});

test('a merchant whose machines are fetched gets no freight', async () => {
  const { model } = await signedIn();
  const freight = async (deliveryMethod: string) => {
    const order = model.tenantOrders.all.find(
      ({ opportunityId }) => model.opportunities.get(opportunityId).deliveryMethod === deliveryMethod,
    )!;
    const { costs } = await api.order.tenantOrderDetails({ id: order.id });
    return costs?.filter(({ costName }) => costName?.endsWith('运费')).map(({ money }) => money);
  };
  expect(await freight('LESSOR')).toEqual([800, 800]);
  expect(await freight('LESSEE')).toEqual([0, 0]);
});

test('an order that was handed over names whoever looks after it now', async () => {
  const { model } = await signedIn();
  const { id } = model.customerOrders.all[0]!;
  await api.order.deliver({ ids: [id], salesBdId: '1012' });
  expect(await api.order.customerOrderDetails({ id })).toMatchObject({ salesBdName: '高洁' });
});

test('a joint venture whose lease is over is listed with the ended ones, and keeps what was signed', async () => {
  const { model, act } = await signedIn();
  const { id } = model.leagueOrders.all.find(({ status }) => status === 'COMPLETED_SIGN')!;
  act('联营租赁结束', id);
  const { records } = await api.leagueOrder.leagueOrderPage({ status: 'END' });
  expect(records).toMatchObject([{ id, haveSign: true, rentingNum: 0, statusLabel: '已结束' }]);
});
