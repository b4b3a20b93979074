import type { Connection } from '@gateway/connectGateway';
import { where } from '@gateway/lists';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import type { Screens } from '@/services/screens';

type Model = Connection['model'];

/** Adds the customer's first 现场授权人 to the order. */
async function nameAuthorizer() {
  await press('添加现场授权人');
  fireEvent.press(screen.getAllByRole('checkbox')[0]!);
  await press('确认以上选择的授权人');
}

/** A signed framework contract of a customer with that nature. */
const contractOf = ({ customerContracts, customers }: Model, nature: string) =>
  where(customerContracts.all, { status: 'HAVE_SIGN' }).find(
    ({ customerId }) => customers.get(customerId).profile.nature === nature,
  )!;

/** An approved opportunity, whose customer has signed a framework contract. */
function approved(model: Model, nature: string, cooperationMode: 'SUBLET_MODE' | 'INTERMEDIATE_MODE') {
  const { customerId, subjectId, id: contractId } = contractOf(model, nature);
  const state = { statusCode: 'APPROVED', businessType: 'ORDINARY', cooperationMode } as const;
  const [opportunity] = where(model.opportunities.all, state);
  return { contractId, ...model.opportunities.change(opportunity!.id, { customerId, subjectId }) };
}

async function open(params: Partial<Screens['BusinessDetail']>) {
  act(() => $navigate('BusinessDetail', params as Screens['BusinessDetail']));
  await advanceTime(500);
}

test.each([
  ['a company', '线上签约', 'ENTERPRISE', 'ONLINE_SIGN', '待签约(线上)'],
  ['a person', '线下签约', 'PERSONAL', 'OFFLINE_SIGN', '待签约(线下)'],
])(
  'for %s, an approved opportunity becomes an order, and its %s starts',
  async (_who, way, nature, signMethod, state) => {
    const { model } = await openScreen('BusinessList');
    const { id, contractId, customerId } = approved(model, nature, 'SUBLET_MODE');
    await open({ id });
    const sent = recordRequests();
    await press('更多操作', '创建订单', way);
    await nameAuthorizer();
    await press('创建订单');
    expect(openScreenNames()).toEqual(['Start', 'BusinessList', 'BusinessDetail', 'OrderDetails']);
    expect(screen.getByText(state)).toBeOnTheScreen();
    const [person] = where(model.authorizers.all, { customerId });
    expect(sent.add).toEqual({
      businessId: id,
      contractId,
      signMethod,
      partyAContacts: '陈志远',
      partyAPhone: '13800000001',
      authorizers: [expect.objectContaining({ id: person!.id })],
    });
  },
);

test('in intermediary mode, an order has to be confirmed first, and is also created for the merchant', async () => {
  const { model } = await openScreen('BusinessList');
  const { id: opportunityId } = approved(model, 'ENTERPRISE', 'INTERMEDIATE_MODE');
  await open({ id: opportunityId });
  await press('更多操作', '创建订单', '线上签约');
  await nameAuthorizer();
  await press('创建订单');
  expect(screen.getByText(/^居间模式的客户订单，创建完成，即自动推送给客户、商户。/)).toBeOnTheScreen();
  expect(where(model.customerOrders.all, { opportunityId })).toEqual([]);
  await press('确定');
  expect(openScreenNames()?.at(-1)).toBe('OrderDetails');
  expect(where(model.customerOrders.all, { opportunityId })).toHaveLength(1);
  expect(where(model.tenantOrders.all, { opportunityId })[0]).toMatchObject({ status: 'WAIT_SIGN' });
});

test('an order needs the customer’s complete data; if it can’t be signed online yet, the app says why', async () => {
  const { model } = await openScreen('BusinessList');
  const { id, customerId } = approved(model, 'PERSONAL', 'SUBLET_MODE');
  const signer = model.signers.get(model.customers.get(customerId).signerId);
  const { idCardNumber } = signer;
  Object.assign(signer, { idCardNumber: '', realNameAuth: 'UN_VERIFIED' });
  await open({ id });
  await press('更多操作', '创建订单', '线上签约');
  await nameAuthorizer();
  await press('创建订单');
  expect(screen.getByText('客户信息不完整，请先完善客户信息，再创建订单')).toBeOnTheScreen();
  await press('取消');

  signer.idCardNumber = idCardNumber;
  await press('创建订单');
  expect(screen.getByText('客户未认证，请选择线下签约')).toBeOnTheScreen();
  await press('确认', '查看订单，发起签约');
  expect(openScreenNames()).toEqual(['Start', 'BusinessList', 'BusinessDetail', 'OrderDetails']);
  expect(screen.getByText('待发起签约')).toBeOnTheScreen();
});

test('a merchant’s part of an opportunity gets its own order, and the merchant is notified to sign it', async () => {
  const { model } = await openScreen('BusinessList', undefined, '13800000002');
  const { id: opportunityId } = approved(model, 'ENTERPRISE', 'SUBLET_MODE');
  const [contract] = where(model.tenantContracts.all, { status: 'HAVE_SIGN' });
  const part = model.subletOrders.all.find(sublet => sublet.opportunityId === opportunityId)!;
  part.merchantId = contract!.merchantId;
  await open({ id: part.id, type: 'sublet' });
  const sent = recordRequests();
  await press('更多操作', '创建订单');
  fill('填写承租方联系人', '林小芳');
  fireEvent.changeText(screen.getAllByPlaceholderText('填写联系人电话')[1]!, '13900001111');
  await press('创建订单');
  expect(openScreenNames()).toEqual(['Start', 'BusinessList', 'BusinessDetail', 'OrderDetails']);
  expect(sent['add-order']).toEqual({
    businessSubId: part.id,
    basic: {
      contractId: contract!.id,
      contractCode: `SHHT${contract!.id}`,
      partyAContacts: expect.any(String) as string,
      partyAPhone: expect.any(String) as string,
      partyBContacts: '林小芳',
      partyBPhone: '13900001111',
      partyBContactName: expect.any(String) as string,
      partyBContactPhone: expect.any(String) as string,
    },
  });

  await press('更多操作', '发起签约', '线上签约', '通知商户签约');
  expect(screen.getByText('订单已推送到商户APP，并已短信通知商户签约~！')).toBeOnTheScreen();
  expect(screen.getByText('待签约(线上)')).toBeOnTheScreen();
});

test('an enterprise with a signed contract can take over a person’s order with its contacts, and order again', async () => {
  const { model } = await openScreen('Order');
  const order = model.customerOrders.all.find(
    ({ status, customerId }) =>
      status === 'COMPLETED_SIGN' && model.customers.get(customerId).profile.nature === 'PERSONAL',
  )!;
  const contract = contractOf(model, 'ENTERPRISE');
  const { customerId } = contract;
  act(() => $navigate('OrderDetails', { id: order.id, orderType: 'customer' }));
  await advanceTime(500);
  const choose = () => press('更多操作', '转企业订单', `客户编码：KH${customerId}`);
  contract.status = 'WAIT_SIGN';
  await choose();
  expect(screen.getByText(/^客户要求与【.+】合作，请先为客户创建对应主体的合同/)).toBeOnTheScreen();
  await press('取消');

  contract.status = 'HAVE_SIGN';
  await choose();
  const sent = recordRequests();
  await press('线下签约', '创建订单');
  expect(sent['add-personal-to-enterprise']).toEqual({
    sourceCustomerOrderId: order.id,
    businessId: order.opportunityId,
    customerId,
    contractId: contract.id,
    signMethod: 'OFFLINE_SIGN',
    partyAContacts: order.contacts.partyAContacts,
    partyAPhone: order.contacts.partyAPhone,
    authorizers: order.authorizers,
  });
  // 再来一单 creates an opportunity for the enterprise, with the same one of our companies.
  model.customerContracts.add({ ...contract, subjectId: '9002' });
  const { devices } = model.opportunities.change(order.opportunityId, { needTransferEnterpriseOrder: true });
  await press('更多操作', '再来一单', '创建');
  const [next] = model.opportunities.all;
  expect(next).toMatchObject({ customerId, subjectId: contract.subjectId, devices });
  expect(next?.needTransferEnterpriseOrder).toBeFalsy();
  act(() => $goBack());
  await advanceTime(1000);
  // The enterprise's order links to the person's order.
  await press(`DD${order.id}`);
  expect(openScreenNames()).toEqual(['Start', 'Order', 'OrderDetails', 'OrderDetails', 'OrderDetails']);
  expect(screen.getByText('转企业订单中')).toBeOnTheScreen();
});
