import { api } from '@/api/api';
import type { Connection } from '../../connectGateway';
import { where } from '../../lists';
import { signedIn } from '../../signedIn';
import type { OpportunityTerms } from './Opportunity';

let gateway: Connection;

beforeEach(async () => {
  gateway = await signedIn();
});

/** The first opportunity with all its fields. The form sends them all when an opportunity is copied. */
const copied = () => gateway.model.opportunities.get('340001');
const add = (fields: Partial<OpportunityTerms> = {}) => api.business.add({ ...copied(), ...fields });
const details = (id: string) => api.business.detail({ id });
const statusOf = async (id: string) => (await details(id)).status;

test('an opportunity goes from its creation to an order that waits to be completed', async () => {
  const id = await add();
  expect(await details(id)).toMatchObject({ status: 'FOLLOWING_UP', showCooperationMode: false });
  await expect(api.business.initiateApproval({ id })).rejects.toThrow('商机状态已变化');

  await api.business.commitEdit({ ...copied(), id });
  expect(await statusOf(id)).toBe('WAIT_SCHEDULE');
  gateway.actOutside('调度完成，联营', id);
  expect(await details(id)).toMatchObject({ status: 'ESTIMATE_WAIT_APPROVAL', profitEstimate: { id } });

  await api.business.initiateApproval({ id });
  gateway.actOutside('商机审批通过', id);
  const { status, customerOrderId } = await details(id);
  expect(status).toBe('APPROVED');
  expect(gateway.model.leagueOrders.get(customerOrderId)).toMatchObject({ status: 'WAIT_START_SIGN' });
});

test('as many machines of each kind can enter as were ordered, all from the joint venture’s store', async () => {
  const [device] = copied().devices;
  const devices = [3, 2, 1].map(num => ({ ...device, deviceName: `${num}台`, num }));
  const id = await add({ devices });
  await api.business.commitEdit({ ...copied(), devices, id });
  gateway.actOutside('调度完成，联营', id);
  await api.business.initiateApproval({ id });
  gateway.actOutside('商机审批通过', id);
  const parts = where(gateway.model.subletOrders.all, { opportunityId: id });
  expect(new Set(parts.map(({ merchantId }) => merchantId)).size).toBe(1);
  const { customerOrderId = '' } = await details(id);
  const { devices: lines } = await api.enter.leaguePreEnterApply({ customerOrderId });
  expect(lines.map(({ deviceName, num }) => [deviceName, num])).toEqual([
    ['3台', 3],
    ['2台', 2],
    ['1台', 1],
  ]);
});

test('a rejected opportunity shows the reason', async () => {
  const { id } = gateway.model.opportunities.all.find(({ statusCode }) => statusCode === 'WAIT_APPROVAL')!;
  gateway.actOutside('商机审批不通过', id);
  expect(await api.business.approvalResult({ id })).toMatchObject({
    approvalStatus: 'APPROVAL_FAILED',
    approvalOpinion: '毛利率低于标准，请重新报价',
  });
});

test('a merchant’s part of an opportunity has only their devices, for less than the customer pays', async () => {
  gateway = await signedIn('13800000002');
  const { records } = await api.business.subletList({
    status: 'APPROVED',
  });
  const part = await api.business.subletDetail({ id: records[0]!.id });
  expect(part).toMatchObject({ status: 'APPROVED', tenantName: records[0]!.tenantName });
  const whole = gateway.model.opportunities.get(part.businessId);
  expect(part.devices).toHaveLength(1);
  expect(part.devices![0]!.taxMonthPrice).toBeLessThanOrEqual(Number(whole.devices[0]!.taxMonthPrice) * 0.86);
});

test('a merchant’s part with added machines links to the part that they are added to', async () => {
  gateway = await signedIn('13800000002');
  const added = gateway.model.opportunities.all.filter(({ businessType }) => businessType === 'ADD_MACHINE');
  const [sublet] = gateway.model.subletOrders.all.filter(({ opportunityId }) =>
    added.some(({ id }) => id === opportunityId),
  );
  const partOf = (id?: string) => api.business.subletDetail({ id });
  const { relationBusinessId, relationBusinessCode } = await partOf(sublet!.id);
  expect((await partOf(relationBusinessId)).subBusinessInfoCode).toBe(relationBusinessCode);
});

test.each<[string, Partial<OpportunityTerms>, string]>([
  ['without devices', { devices: [] }, '设备不能为空'],
  ['with an incomplete device', { devices: [{ deviceCategoryId: '3011' }] }, '预计进场时间不能为空'],
  ['with an invalid phone number', { customerContactsPhone: '123' }, '联系人电话不是有效的手机号'],
  ['for a customer of another region', { customerId: '800003' }, '只能查看本大区的客户'],
])('refuses an opportunity %s', async (_what, fields, desc) => {
  await expect(add(fields)).rejects.toThrow(desc);
});

test('a clue can become an opportunity only once and while it’s valid, but the opportunity can be copied', async () => {
  const [clue] = gateway.model.clues.all;
  const convert = () => api.business.add({ ...copied(), clueId: clue!.id });
  const { clueStatus } = clue!;
  clue!.clueStatus = 'INVALID';
  await expect(convert()).rejects.toThrow('该线索已设为无效线索');
  clue!.clueStatus = clueStatus;
  const id = await convert();
  expect(clue!.clueStatus).toBe('CONVERTED');
  await expect(convert()).rejects.toThrow('该线索已转化为商机');
  expect(await api.business.add(await details(id))).not.toBe(id);
});

test('an opportunity and its clue are won when the order is signed, and lost when it is cancelled', async () => {
  const { model } = gateway;
  const [clue, other] = model.clues.all;
  const [order, signed] = where(model.customerOrders.all, { status: 'WAIT_SIGN', signMethod: 'ONLINE_SIGN' });
  clue!.opportunityId = order!.opportunityId;
  other!.opportunityId = signed!.opportunityId;
  gateway.actOutside('线上签署订单', signed!.id);
  expect(other!.clueStatus).toBe('COMPLETION');
  await api.order.customerOrderCancel({ id: order!.id, defeatId: '1', defeatSubId: '201' });
  expect(await details(order!.opportunityId)).toMatchObject({
    status: 'DEFEAT',
    unionDefeatCause: '工程延期',
  });
  expect(clue!.clueStatus).toBe('DEFEAT');
});

test('a merchant can get a new order after the first one was cancelled', async () => {
  gateway = await signedIn('13800000002');
  const order = gateway.model.tenantOrders.all.find(({ status }) => status === 'WAIT_SIGN')!;
  const { subletId: id, contractId = '', contacts } = order;
  order.status = 'CANCEL';
  expect((await api.business.subletDetail({ id })).status).toBe('APPROVED');
  await api.order.tenantOrderAdd({ businessSubId: id, basic: { ...contacts, contractId } });
  expect((await api.business.subletDetail({ id })).status).toBe('WAIT_SIGN_CONTRACT');
});

test('machines that are added to an order can enter once they are approved', async () => {
  const { id } = gateway.model.opportunities.all.find(
    ({ businessType, statusCode }) => businessType === 'ADD_MACHINE' && statusCode === 'WAIT_APPROVAL',
  )!;
  const { customerOrderId = '', devices = [] } = await details(id);
  const lines = async () => (await api.enter.preEnterApply({ customerOrderId })).devices.length;
  const before = await lines();
  gateway.actOutside('商机审批通过', id);
  expect(await lines()).toBe(before + devices.length);
});

test('machines that are added come from the same merchant, and in the same cooperation mode', async () => {
  const { model, actOutside } = gateway;
  const { id } = model.opportunities.all.find(
    ({ businessType, statusCode }) => businessType === 'ADD_MACHINE' && statusCode === 'WAIT_SCHEDULE',
  )!;
  expect(() => actOutside('调度完成，联营', id)).toThrow('请重新选择');
  model.merchants.add({ ...model.merchants.all[0]! });
  actOutside('调度完成，转租', id);
  const part = model.subletOrders.all.find(({ opportunityId }) => opportunityId === id)!;
  const { customerOrderId } = await api.business.subletDetail({ id: part.id });
  expect(model.tenantOrders.get(customerOrderId).merchantId).toBe(part.merchantId);
});
