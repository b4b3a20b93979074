import { signedIn } from '../../signedIn';
import { api } from '@/api/api';
import { leagueContractFor } from './LeagueContract';
import type { CustomerOrder } from './Order';

const contact = { partyAContacts: '孙俊峰', partyAPhone: '13917310310' };

/** Has an enterprise take over a person's order, and returns the id of the new order, which isn't signed yet. */
async function takeOver({ id, opportunityId, authorizers }: CustomerOrder): Promise<string> {
  const added = await api.order.addPersonalToEnterprise({
    sourceCustomerOrderId: id,
    customerId: '800001',
    contractId: '400001',
    businessId: opportunityId,
    signMethod: 'ONLINE_SIGN',
    authorizers,
    ...contact,
  });
  return added?.orderId ?? '';
}

test('an enterprise that takes over a person’s order gets its machines and suspensions once it has signed', async () => {
  const { model, actOutside } = await signedIn();
  const orders = model.customerOrders.all;
  const natureOf = (id: string) => model.customers.get(id).profile.nature;
  const old = orders.find(
    ({ status, customerId }) => status === 'COMPLETED_SIGN' && natureOf(customerId) === 'PERSONAL',
  )!;
  const details = (id: string) => api.order.customerOrderDetails({ id });
  const { rentingNum } = await details(old.id);
  expect(rentingNum).toBeGreaterThan(0);
  const [suspension] = model.customerSuspensions.all;
  suspension!.orderId = old.id;

  const orderId = await takeOver(old);
  expect((await details(old.id)).rentingNum).toBe(rentingNum);
  actOutside('线上签署订单', orderId);
  expect((await details(orderId)).rentingNum).toBe(rentingNum);
  expect(suspension).toMatchObject({ orderId });
  expect(await details(old.id)).toMatchObject({
    status: 'COMPLETED_SIGN',
    rentingNum: 0,
    transferEnterpriseOrderStatus: 'TRANSFERED',
    relationCustomerOrderId: orderId,
  });
});

test('an unsigned order is cancelled when the enterprise that takes it over signs, and its payments move along', async () => {
  const { model, actOutside } = await signedIn();
  const old = model.customerOrders.get('350012');
  await api.order.customerOrderSetQCode({ customerOrderId: old.id, amount: 100 });
  actOutside('客户扫码付款', model.paymentCodes.all[0]!.id);
  const orderId = await takeOver(old);
  expect(old.status).toBe('WAIT_SIGN');
  actOutside('线上签署订单', orderId);
  expect(old).toMatchObject({ status: 'CANCEL', cancelReason: '已转企业订单' });
  expect(model.paymentCodes.all).toMatchObject([{ recordId: orderId, isPaid: true }]);
});

test('customers are reminded to sign only if they can sign online', async () => {
  const { model, actOutside } = await signedIn();
  const order = model.customerOrders.get('350012');
  const remind = () => api.order.smsCustomerOrderSign({ id: order.id });
  expect(order).toMatchObject({ status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN' });
  await remind();
  actOutside('线上签署订单', order.id);
  await expect(remind()).rejects.toThrow('订单状态已变化');
  Object.assign(order, { status: 'WAIT_SIGN', signMethod: 'OFFLINE_SIGN' });
  await expect(remind()).rejects.toThrow('该订单为线下签约');
});

test('in intermediary mode, the merchant’s order names the enterprise that took over the customer’s order', async () => {
  const { model } = await signedIn();
  const { id, opportunityId, authorizers } = model.customerOrders.get('350019');
  const merchants = model.tenantOrders.all.find(order => order.opportunityId === opportunityId)!;
  const lessee = async () => (await api.order.tenantOrderDetails({ id: merchants.id })).basic?.partyBNature;
  expect(await lessee()).toBe('PERSONAL');
  const form = { sourceCustomerOrderId: id, customerId: '800001', businessId: opportunityId, authorizers };
  for (const order of model.tenantOrders.all) order.signDate = '2026-05-01';
  const added = await api.order.addPersonalToEnterprise({
    ...form,
    ...contact,
    partyBContacts: '王建国',
    partyBPhone: '13916000000',
    signMethod: 'OFFLINE_SIGN',
  });
  expect(await lessee()).toBe('ENTERPRISE');
  // The merchants have signed already.
  expect(model.customerOrders.get(added!.orderId)).toMatchObject({
    status: 'WAIT_SIGN',
    signMethod: 'OFFLINE_SIGN',
  });
});

test('a merchant gets no freight if the customer fetches the machines', async () => {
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

test('an order that was reassigned names its new BD, and so does its bill', async () => {
  const { model } = await signedIn();
  const { id: billId, orderId: id } = model.bills.get('610001');
  await api.order.deliver({ ids: [id], salesBdId: '1012' });
  expect(await api.order.customerOrderDetails({ id })).toMatchObject({ salesBdName: '高洁' });
  expect(await api.billing.billingCustomerDetail({ billId })).toMatchObject({ bdUserName: '高洁' });
});

test('the customer of a joint venture can sign an order once it is completed, which also verifies them', async () => {
  const { model, actOutside } = await signedIn();
  const order = model.leagueOrders.all.find(({ status }) => status === 'WAIT_START_SIGN')!;
  const { id, customerId, opportunityId: businessId } = order;
  expect(await api.customer.checkCustomerAuth({ customerId })).toBe(false);
  await api.leagueOrder.updateOrder({ id, businessId, ...contact, authorizers: [{ id: '1' }] });
  expect(await api.business.detail({ id: businessId })).toMatchObject({ status: 'WAIT_SIGN_CONTRACT' });
  actOutside('线上签署订单', id);
  expect(order).toMatchObject({ status: 'COMPLETED_SIGN' });
  expect(await api.customer.checkCustomerAuth({ customerId })).toBe(true);
});

test('a joint venture whose lease has ended is listed as ended, and still counts as signed', async () => {
  const { model, actOutside } = await signedIn();
  const { id } = model.leagueOrders.all.find(({ status }) => status === 'COMPLETED_SIGN')!;
  actOutside('联营租赁结束', id);
  const { records } = await api.leagueOrder.leagueOrderPage({ status: 'END' });
  expect(records).toMatchObject([{ id, haveSign: true, rentingNum: 0, statusLabel: '已结束' }]);
});

test('a contract with a joint venture’s store is signed along with the first order, and used for the next', async () => {
  const { model, actOutside } = await signedIn();
  const order = model.leagueOrders.all.find(({ status }) => status === 'WAIT_SIGN')!;
  const { id, opportunityId, customerId } = order;
  const details = () => api.leagueOrder.leagueOrderDetail({ orderId: id });
  const before = await details();
  expect(before.contractStatus).toBe('WAIT_SIGN');
  // The customer's contract with us is another one.
  expect(model.customerContracts.all.find(own => own.customerId === customerId)?.status).toBe('HAVE_SIGN');

  const contracts = [{ fileName: '合同.png', url: 'https://a.b/1.png' }];
  await api.leagueOrder.customerOfflineSign({
    id,
    orderAttachmentList: [{ fileName: '订单.png', url: 'https://a.b/2.png' }],
    signDate: '2026-05-02',
    contracts,
    contractSignDate: '2026-05-01',
    signContract: true,
  });
  actOutside('订单纸质件审批通过', id);
  expect((await details()).contractStatus).toBe('HAVE_SIGN');
  const files = await api.leagueOrder.getAllSignFiles({ orderId: id });
  expect(files.find(({ type }) => type === 'CONTRACT')).toMatchObject({
    signDate: '2026-05-01',
    files: contracts,
  });
  expect(leagueContractFor(model, model.opportunities.get(opportunityId)).id).toBe(before.contractId);
});

test.each([
  [{ settlementPaymentType: 'FULL_PREPAY' }, 4600],
  [
    { settlementPaymentType: 'TURN_UP_BEFORE_PAY', contractSigningPay: '1200.5', deviceEnterAfterPay: 900 },
    1200.5,
  ],
  [{ settlementPaymentType: 'REPAY_ON_TIME', prePayment: 300 }, 300],
  [{ settlementPaymentType: 'PAY_IN_END', prePayment: 300 }, 0],
])('with the terms %p, %p has to be paid before machines enter', async (settlementInvoiceTerms, due) => {
  const { model } = await signedIn();
  const { id, opportunityId } = model.customerOrders.all[0]!;
  const device = { num: 1, valuationWay: 'MONTH', leasingDays: 60, taxMonthPrice: 1500 };
  const costs = [{ costId: '3', undertakeObject: 'PARTY_B', money: 1600 }];
  model.opportunities.change(opportunityId, { devices: [device], costs, settlementInvoiceTerms });
  expect(await api.enter.orderPrepayValid({ customerOrderId: id })).toEqual(
    due ? { validResult: false, remainPrePayAmount: due } : undefined,
  );
});

test('an opportunity links to its order, or to the signed order that replaced it', async () => {
  const { model } = await signedIn();
  const old = model.customerOrders.all.find(({ status }) => status === 'COMPLETED_SIGN')!;
  const shown = async () => (await api.business.detail({ id: old.opportunityId })).customerOrderId;
  const successor = model.customerOrders.add({
    ...old,
    replacedOrderId: old.id,
    status: 'WAIT_SIGN',
    signDate: '',
  });
  expect(await shown()).toBe(old.id);
  Object.assign(successor, { status: 'COMPLETED_SIGN', signDate: '2026-05-01' });
  expect(await shown()).toBe(successor.id);
  successor.status = 'CANCEL';
  expect(await shown()).toBe(old.id);
  old.status = 'CANCEL';
  expect(await shown()).toBeDefined();
});

test('in intermediary mode, cancelling the customer’s last order cancels the merchants’ unsigned orders', async () => {
  const { model } = await signedIn();
  const pairs = model.customerOrders.all.filter(
    ({ opportunityId }) => model.opportunities.get(opportunityId).cooperationMode === 'INTERMEDIATE_MODE',
  );
  const cancel = (id: string) => api.order.customerOrderCancel({ id, defeatId: '4' });
  const ofPerson = pairs.find(({ status }) => status === 'WAIT_START_SIGN')!;
  const ofEnterprise = model.customerOrders.add({ ...ofPerson, replacedOrderId: ofPerson.id });
  const merchants = () =>
    model.tenantOrders.all.find(({ opportunityId }) => opportunityId === ofPerson.opportunityId)!.status;
  await cancel(ofEnterprise.id);
  expect(merchants()).toBe('WAIT_SIGN');
  await cancel(ofPerson.id);
  expect(merchants()).toBe('CANCEL');

  const signedByMerchant = pairs.find(({ status }) => status === 'WAIT_SIGN')!;
  await expect(cancel(signedByMerchant.id)).rejects.toThrow('出租方已完成签约');
});

test('an order shows what was paid for it, and can’t be paid for once it is cancelled', async () => {
  const { model, actOutside } = await signedIn();
  const { id } = model.customerOrders.all.find(({ status }) => status === 'WAIT_SIGN')!;
  const pay = async () => {
    await api.order.customerOrderSetQCode({ customerOrderId: id, amount: 100 });
    actOutside('客户扫码付款', model.paymentCodes.all[0]!.id);
  };
  const paid = async () => (await api.order.customerOrderDetails({ id })).payInfoVo;
  expect(await paid()).toBeUndefined();
  await pay();
  expect(await paid()).toEqual({ payAmount: 100 });
  model.customerOrders.change(id, { status: 'CANCEL' });
  await expect(pay()).rejects.toThrow('订单已取消，不能支付');
});
