import { api } from '@/api/api';
import { isPromptResult } from '@/api/fetchFactory';
import type { ContractRequest } from '@/modules/contract/pages/form/ContractFormSide';
import { signedIn } from '../../signedIn';

const BOTH_SIDES = '13800000007';

const waiting = async () => (await api.contractApprove.enterprisePage({ size: 100 })).records;

/** Whether the review of a person's contract is still pending. */
const isWaiting = async (review: { id: string }) =>
  (await api.contractApprove.personPage({ size: 100 })).records.some(({ id }) => id === review.id);

/** Creates a contract with a merchant, and returns its id. */
const write = async (parties: ContractRequest) => (await api.contract.tenantContractAdd(parties)) as string;

it('a contract goes from its creation through two reviews to its signature', async () => {
  const { model } = await signedIn(BOTH_SIDES);
  const merchant = model.merchants.all[0]!;
  merchant.profile.authType = 'AUTHORIZATION_LETTER';
  const before = await waiting();

  // The merchant already has a contract, but with another one of our companies.
  await api.contract.createTenantContractValid({ tenantId: merchant.id });
  const parties = { partyAId: merchant.id, partyBId: '9002' };
  const id = await write(parties);
  const status = () => model.tenantContracts.get(id).status;
  await expect(api.contract.tenantContractAdd(parties)).rejects.toThrow('已有框架合同');
  expect(status()).toBe('WAIT_APPROVE');
  const [first] = await waiting();
  expect(first?.auditTypeDesc).toBe('创建审核');

  await api.contractApprove.enterpriseReject({ id: first?.id, rejectReason: '公章不清晰' });
  expect(model.tenantContracts.get(id)).toMatchObject({ status: 'APPROVE_FAIL', failureCause: '公章不清晰' });
  expect(await waiting()).toEqual(before);
  await expect(api.contractApprove.enterpriseApprove({ id: first?.id })).rejects.toThrow('已审核');

  await api.contract.tenantContractUpdate({ id, ...parties });
  await api.contractApprove.enterpriseApprove({ id: (await waiting())[0]?.id });
  expect(status()).toBe('WAIT_SIGN');

  const contracts = [{ fileName: '签字页.png', url: 'https://a.b/1.png' }];
  await api.contract.tenantContractSign({ id, contracts, signDate: '2024-05-01' });
  expect(status()).toBe('WAIT_APPROVE');
  await api.contractApprove.enterpriseApprove({ id: (await waiting())[0]?.id });
  expect(model.tenantContracts.get(id)).toMatchObject({ status: 'HAVE_SIGN', signDate: '2024-05-01' });
  await expect(api.contract.delTenant({ id })).rejects.toThrow('合同已签约');
});

it('a cancelled contract leaves all lists and reviews, and its orders move to the next contract', async () => {
  const { model } = await signedIn(BOTH_SIDES);
  const review = model.contractReviews.all.find(({ side }) => side === 'TENANT')!;
  const { contractId: id } = review;
  expect(await isWaiting(review)).toBe(true);
  await api.contract.delTenant({ id });
  expect(model.tenantContracts.all.some(contract => contract.id === id)).toBe(false);
  expect(await isWaiting(review)).toBe(false);
  const { status, merchantId, subjectId } = model.tenantContracts.get(id);
  expect(status).toBe('CANCELLED');

  const orders = model.tenantOrders.all.filter(({ contractId }) => contractId === id);
  const next = await write({ partyAId: merchantId, partyBId: subjectId });
  expect(orders.map(({ contractId }) => contractId)).toEqual(orders.map(() => next));
  expect(orders).not.toEqual([]);
});

it('an enterprise whose registry entry has changed has to be corrected before it signs', async () => {
  const { model, actOutside } = await signedIn(BOTH_SIDES);
  const merchant = model.merchants.all[0]!;
  const { unifiedSocialCreditCode } = model.enterprises.get(merchant.enterpriseId);
  const company = model.companies.all.find(({ creditNo }) => creditNo === unifiedSocialCreditCode);
  actOutside('企业变更法人', company?.id);
  const add = () => api.contract.tenantContractAdd({ partyAId: merchant.id, partyBId: '9002' });
  expect(isPromptResult(await add())).toBe(true);
  await api.enterprise.checkUpdate({ id: merchant.enterpriseId });
  expect(isPromptResult(await add())).toBe(false);
});

it('an enterprise that isn’t in the registry can sign once its details are complete', async () => {
  const { model } = await signedIn(BOTH_SIDES);
  const merchant = model.merchants.all[0]!;
  const { id } = model.enterprises.add({
    ...model.enterprises.get(merchant.enterpriseId),
    name: '上海新开机械租赁有限公司',
    unifiedSocialCreditCode: '',
  });
  merchant.enterpriseId = id;
  const add = () => api.contract.tenantContractAdd({ partyAId: merchant.id, partyBId: '9002' });
  expect(isPromptResult(await add())).toBe(true);
  model.enterprises.change(id, { unifiedSocialCreditCode: '91310115MA1K3XQ71E' });
  expect(isPromptResult(await add())).toBe(false);
});

it('signing a contract online verifies the customer, who can then sign orders online, too', async () => {
  const { model, actOutside } = await signedIn();
  const customerId = '800027';
  const papers = async () =>
    (await api.approve.list({ type: 'PERSONAL_INFO', status: 'WAIT_APPROVE' })).totalElements;
  const before = await papers();
  const { id } = model.customerContracts.all.find(own => own.customerId === customerId)!;
  expect(await api.customer.checkCustomerAuth({ customerId })).toBe(false);
  actOutside('客户线上签署合同', id);
  expect(await api.customer.checkCustomerAuth({ customerId })).toBe(true);
  expect(await papers()).toBe(before - 1);
});

it('a contract that was signed along with an order can’t be reviewed any more', async () => {
  const { model, actOutside } = await signedIn(BOTH_SIDES);
  const review = model.contractReviews.all.find(({ side }) => side === 'TENANT')!;
  const { id, contractId } = review;
  const order = model.tenantOrders.all.find(
    own => own.contractId === contractId && own.status === 'WAIT_SIGN',
  )!;
  order.signMethod = 'ONLINE_SIGN';
  actOutside('线上签署订单', order.id);
  expect(await isWaiting(review)).toBe(false);
  const reject = api.contractApprove.personReject({ id, rejectReason: '公章不清晰' });
  await expect(reject).rejects.toThrow('已审核');
  expect(model.tenantContracts.get(contractId).status).toBe('HAVE_SIGN');
});

it('a customer gets a contract only if all the details that it needs are known', async () => {
  const { model } = await signedIn();
  const { id: partyBId } = model.customers.all.find(
    ({ profile }) => profile.nature === 'PERSONAL' && !profile.idCardFront?.length,
  )!;
  const add = api.contract.createCustomerContract({ partyAId: '9001', partyBId });
  await expect(add).rejects.toThrow('请完善客户信息');
});
