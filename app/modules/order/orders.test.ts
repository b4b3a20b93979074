import { signedIn } from '@gateway/signedIn';
import { api } from '@/api/api';
import { validateFormFields } from '@/form/validateFormFields';
import type { OrderDetail } from './OrderDetail';
import { isContractOpen, loadDraft, loadLeagueDraft, type OrderDraft } from './editor/OrderDraft';
import { orderFields } from './editor/orderFields';
import { withoutFreight } from './editor/orderRequest';
import { orderValues } from './editor/orderValues';
import type { OrderKind } from './orderSides';
import { CONTRACT_TYPES, paperFields } from './signing/paperFields';
import { orderDocuments } from './details/documents';
import { orderBanner, progressTip } from './details/orderBanner';

const pair = { cooperationMode: 'INTERMEDIATE_MODE' };

test.each<[string, OrderKind, Partial<OrderDetail>, unknown]>([
  [
    'intermediary mode, before the lessor has signed',
    'customer',
    { ...pair, signProgress: 'UNSIGN' },
    '待出租方签约完成',
  ],
  ['intermediary mode, after the lessor has signed', 'customer', { ...pair, signProgress: 'SIGNING' }, 1],
  ['intermediary mode, signed by both', 'customer', { ...pair, signProgress: 'SIGNED' }, undefined],
  [
    'intermediary mode, cancelled',
    'customer',
    { ...pair, signProgress: 'UNSIGN', status: 'CANCEL' },
    undefined,
  ],
  ['an unsigned order', 'customer', { status: 'WAIT_SIGN' }, 2],
  ['a signed order', 'tenant', { status: 'COMPLETED_SIGN' }, undefined],
  ['a joint venture’s order that isn’t completed yet', 'league', { status: 'WAIT_START_SIGN' }, undefined],
])('the documents of an order depend on its state: %s', (_which, kind, order, documents) => {
  const value = orderDocuments({ id: '1', ...order }, kind)[0]?.value;
  expect(Array.isArray(value) ? value.length : value).toBe(documents);
});

test.each([
  ['customer', 'CUSTOMER_ORDER', 'lessor'],
  ['tenant', 'TENANT_ORDER', 'lessee'],
] as const)(
  'the %s’s document of a joint venture is the %s, sealed by the %s',
  (party, pdfTemplate, subjectId) => {
    const order = { id: '1', status: 'WAIT_SIGN', basic: { partyAId: 'lessor', partyBId: 'lessee' } };
    const [documents] = orderDocuments(order, 'league', party);
    expect(documents?.value).toContainEqual(
      expect.objectContaining({ pdfTemplate, subjectId, electronicSeal: true, isLeague: true }),
    );
  },
);

const together = { status: 'WAIT_SIGN', contractStatus: 'WAIT_SIGN' };

test.each<[Partial<OrderDetail>, boolean | undefined, string | undefined]>([
  [together, true, '商户已认证，可在线签署合同和订单。'],
  [together, false, '商户未认证，请下载打印合同及订单，一同签署。'],
  [together, undefined, undefined],
  [{ ...together, contractStatus: 'HAVE_SIGN' }, true, undefined],
  [{ status: 'CANCEL', cancelReason: '工程延期' }, true, '工程延期'],
  [
    { status: 'WAIT_SIGN', contractStatus: 'CANCELLED' },
    true,
    '商户与【-】的框架合同已取消，请重新创建并审核',
  ],
])('the banner of a merchant’s order %j with authentication %s is: %s', (order, isAuthenticated, text) => {
  expect(orderBanner('tenant', { id: '1', ...order }, isAuthenticated)).toBe(text);
});

test('the tip about who signs next isn’t shown for a cancelled order', () => {
  const order = { id: '1', ...pair, signProgress: 'UNSIGN' };
  expect(progressTip({ ...order, status: 'WAIT_START_SIGN' })).toContain('需出租方先完成签约');
  expect(progressTip({ ...order, status: 'CANCEL' })).toBeUndefined();
});

test('an enterprise that takes over a person’s order gets its contacts, but not the person’s name', () => {
  const draft: OrderDraft = {
    side: 'customer',
    terms: {},
    contract: { contractId: 'c', status: 'HAVE_SIGN', partyBName: '宏远' },
    saved: { partyBName: '周宏伟', partyAContacts: '孙俊峰', authorizers: [{ id: 'a' }] },
  };
  const taken = { partyAContacts: '孙俊峰', authorizers: [{ id: 'a' }] };
  expect(orderValues(draft, { transferEnterpriseOrderData: { need: true } })).toMatchObject({
    ...taken,
    partyBName: '宏远',
  });
  expect(orderValues(draft, { id: '1' })).toMatchObject({ ...taken, partyBName: '周宏伟' });
});

test('editing the order of a personal customer doesn’t ask for a legal representative', async () => {
  const { model } = await signedIn();
  const { id, customerId } = model.customerOrders.all.find(
    order => model.customers.get(order.customerId).profile.nature === 'PERSONAL',
  )!;
  const params = { id, customerId, businessDetail: await api.order.customerOrderDetails({ id }) };
  const fields = orderFields(await loadDraft('customer', params), params);
  expect(fields.partyBUnifiedSocialCreditCode?.title).toBe('身份证');
  expect(fields).not.toHaveProperty('partyBLegalPerson');
});

test('in intermediary mode, an order that an enterprise takes over has its name, and not the person’s contract', async () => {
  const { model } = await signedIn();
  const { id, opportunityId, customerId } = model.customerOrders.all.find(
    order => model.opportunities.get(order.opportunityId).cooperationMode === 'INTERMEDIATE_MODE',
  )!;
  const enterprise = model.customers.all.find(
    ({ profile, id: other }) => profile.nature === 'ENTERPRISE' && other !== customerId,
  )!;
  const { contract } = await loadDraft('customer', {
    id,
    businessId: opportunityId,
    contractId: 'of the person',
    transferEnterpriseOrderData: { need: true, customerId: enterprise.id },
  });
  expect(contract).toMatchObject({
    partyBName: model.enterprises.get(enterprise.enterpriseId).name,
    partyBNature: 'ENTERPRISE',
    contractId: undefined,
  });
});

test('in intermediary mode, editing an order that an enterprise has taken over shows its credit code', () => {
  const draft: OrderDraft = {
    side: 'customer',
    terms: pair,
    contract: { partyBNature: 'PERSONAL' },
    saved: { partyBNature: 'ENTERPRISE' },
  };
  expect(orderFields(draft, { id: '1' }).partyBUnifiedSocialCreditCode?.title).toBe('统一信用代码');
});

test.each([
  [undefined, '统一信用代码'],
  ['ENTERPRISE', '统一信用代码'],
  ['PERSONAL', '身份证'],
  ['', '身份证'],
])('a customer with the nature %j is identified by %s', (partyBNature, title) => {
  const fields = orderFields({ side: 'league', terms: { basic: { partyBNature } } }, {});
  expect(fields.partyBUnifiedSocialCreditCode?.title).toBe(title);
});

test('an order without a customer or merchant starts empty, and loads no contracts', async () => {
  await signedIn();
  const values = orderValues(await loadDraft('customer', {}), {});
  expect(Object.values(values).filter(Boolean)).toEqual([]);
});

test('a merchant pays no freight if the lessee collects the machines; the stored costs don’t change', () => {
  const costs = [
    { costId: '3', undertakeObjectCode: 'PARTY_B', money: 800 },
    { costId: '7', undertakeObjectCode: 'PARTY_B', money: 50 },
  ];
  expect(withoutFreight(costs, 'LESSEE').map(({ money }) => money)).toEqual([0, 50]);
  expect(withoutFreight(costs, 'LESSOR')).toEqual(costs);
  expect(costs[0]!.money).toBe(800);
});

test('the order of a joint venture uses its own contract if that is available, otherwise the first one', async () => {
  const { model } = await signedIn();
  const [order] = model.leagueOrders.all;
  const { id, customerId, contractId: own } = order!;
  const chosen = async () => (await loadLeagueDraft({ id, customerId }, false)).contract?.contractId;
  const other = model.leagueContracts.add({ customerId, merchantId: '200001', status: 'WAIT_SIGN' }).id;
  expect(await chosen()).toBe(own);

  // A completed order keeps its own contract, even if that is no longer available.
  model.leagueContracts.change(own, { customerId: 'another', status: 'HAVE_SIGN' });
  expect(await chosen()).toBe(other);
  const changed = await loadLeagueDraft({ id, customerId }, true);
  expect([changed.contract?.contractId, isContractOpen(changed.contract)]).toEqual([own, false]);

  order!.contractId = undefined;
  expect(await chosen()).toBe(other);

  // The customer may have no contract yet.
  model.leagueContracts.all = [];
  const { saved, contract } = await loadLeagueDraft({ id, customerId }, false);
  expect([saved?.partyBId, contract]).toEqual([customerId, undefined]);
  await expect(loadLeagueDraft({ customerId }, false)).rejects.toThrow('该客户还没有框架合同');
});

test('if the new contract type allows fewer files, the surplus has to be deleted first', async () => {
  const { standard, thirdParty } = CONTRACT_TYPES;
  const fieldsOf = paperFields({
    types: [standard, thirdParty],
    withContract: false,
    word: '客户',
    contractName: '合同',
  });
  const check = (orderContractsType: string, count: number) => {
    const orderAttachmentList = Array.from({ length: count }, (_, fileId) => ({ fileId: String(fileId) }));
    const values = { orderContractsType, orderAttachmentList, signDate: '2026-05-01' };
    return validateFormFields([], fieldsOf(values), values);
  };
  await check(thirdParty.value, 4);
  await expect(check(standard.value, 4)).rejects.toThrow('订单文件最多2个，请删除多余的文件');
  await check(standard.value, 2);
});
