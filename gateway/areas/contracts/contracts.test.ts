import { api } from '@/api/api';
import { isPromptResult } from '@/api/fetchFactory';
import type { WrittenContract } from '@/modules/contract/pages/form/ContractFormSide';
import { signedIn } from '../../signedIn';

const BOTH_SIDES = '13800000007';

const waiting = async () => (await api.contractApprove.enterprisePage({ size: 100 })).records;

/** The new contract's id. */
const write = async (parties: WrittenContract) => (await api.contract.tenantContractAdd(parties)) as string;

it('leads a contract from its writing over two reviews to its signature', async () => {
  const { model } = await signedIn(BOTH_SIDES);
  const merchant = model.merchants.all[0]!;
  merchant.profile.authType = 'AUTHORIZATION_LETTER';
  const before = await waiting();

  // There is one already, with another of the operator's companies.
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

it('a cancelled contract leaves the lists and waits for no review, and its orders go on under the next one', async () => {
  const { model } = await signedIn(BOTH_SIDES);
  const review = model.contractReviews.all.find(({ side }) => side === 'TENANT')!;
  const { contractId: id } = review;
  await api.contract.delTenant({ id });
  expect(model.tenantContracts.all.some(contract => contract.id === id)).toBe(false);
  expect(model.contractReviews.all).not.toContain(review);
  const { status, merchantId, subjectId } = model.tenantContracts.get(id);
  expect(status).toBe('CANCELLED');

  const orders = model.tenantOrders.all.filter(({ contractId }) => contractId === id);
  const next = await write({ partyAId: merchantId, partyBId: subjectId });
  expect(orders.map(({ contractId }) => contractId)).toEqual(orders.map(() => next));
  expect(orders).not.toEqual([]);
});

it('an enterprise whose register entry has changed has to be corrected first', async () => {
  const { model, act } = await signedIn(BOTH_SIDES);
  const merchant = model.merchants.all[0]!;
  const { unifiedSocialCreditCode } = model.enterprises.get(merchant.enterpriseId);
  const company = model.companies.all.find(({ creditNo }) => creditNo === unifiedSocialCreditCode);
  act('企业变更法人', company?.id);
  const add = () => api.contract.tenantContractAdd({ partyAId: merchant.id, partyBId: '9002' });
  expect(isPromptResult(await add())).toBe(true);
  await api.enterprise.checkUpdate({ id: merchant.enterpriseId });
  expect(isPromptResult(await add())).toBe(false);
});

it('an enterprise that the registry has never heard of signs once its particulars are complete', async () => {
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
