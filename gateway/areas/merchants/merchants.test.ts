import { api } from '@/api/api';
import type { MerchantForm } from '@/modules/merchantInformation/pages/merchants/Merchant';
import type { Connection } from '../../connectGateway';
import { addresses } from '../../model/addresses';
import { signedIn } from '../../signedIn';

const [LIN, WU, CHEN] = ['1002', '1008', '1001'] as const;

let gateway: Connection;

beforeEach(async () => {
  gateway = await signedIn('13800000002');
});

const list = (filters = {}) => api.merchant.list({ page: 1, size: 10, ...filters });
const details = (id: string) => api.merchant.details({ id });

const form = (fields: Partial<MerchantForm> = {}): MerchantForm => ({
  property: 'PERSONAL',
  contractSignerName: '欧阳青',
  contractSignerPhone: '13700000001',
  merchantsBdId: LIN,
  tenantSource: 'VISIT',
  addr: addresses[0]!,
  ...fields,
});

it('lists a new merchant first, saves edits, and hands merchants over within a region', async () => {
  const { totalElements: total } = await list();
  const newToday = async () => (await api.user.getHomeInfo())?.merchantsBdStatistics?.todayNewTenants;
  const before = Number(await newToday());
  const { id = '' } = (await api.merchant.add(form())) ?? {};
  expect(await newToday()).toBe(before + 1);
  await api.merchant.edit({ ...form({ tenantLevel: 'LARGE' }), id });
  const { records, totalElements } = await list();
  expect(totalElements).toBe(total + 1);
  expect(records[0]).toMatchObject({ id, name: '欧阳青', tenantLevelDesc: '区域内头部商户' });
  expect(records[0]).toMatchObject({ tenantStatus: 'NOT_COOPERATION_TENANT', canCreateContract: false });

  await api.merchant.transfer({ tenantIds: [id], merchantsBdId: WU });
  expect((await list({ regionId: '22', unionSearch: '欧阳' })).records).toHaveLength(1);
  expect((await list({ regionId: '21', unionSearch: '欧阳' })).records).toHaveLength(0);
  await expect(api.merchant.transfer({ tenantIds: [id], merchantsBdId: CHEN })).rejects.toThrow(
    '请选择招商BD',
  );
});

it('makes out invoices to the current name of the enterprise', async () => {
  const { merchants, enterprises } = gateway.model;
  const { id, enterpriseId } = merchants.all[0]!;
  enterprises.change(enterpriseId, { name: '德海起重', unifiedSocialCreditCode: '91310104MA1100003K' });
  expect((await details(id)).tenantInvoiceInfoVO).toMatchObject({
    invoiceSubject: '德海起重',
    txIdNum: '91310104MA1100003K',
  });
});

it('refuses merchants with missing or wrong details', async () => {
  const enterprise = { property: 'ENTERPRISE', enterpriseId: gateway.model.enterprises.all[0]!.id } as const;
  const cases: [Partial<MerchantForm>, string][] = [
    [{ tenantSource: undefined }, '商户来源不能为空'],
    [enterprise, '认证方式不能为空'],
    [{ ...enterprise, authType: 'AUTHORIZATION_LETTER' }, '企业授权书不能为空'],
    [{ contractSignerPhone: '123' }, '联系电话不是有效的手机号'],
  ];
  for (const [fields, desc] of cases) await expect(api.merchant.add(form(fields))).rejects.toThrow(desc);
});

it('refuses to change the signer and the account of merchants who are verified or about to sign', async () => {
  const { tenantContracts, merchants, enterprises } = gateway.model;
  const [verified, open] = ['200001', '200002'];
  enterprises.change(merchants.get(open).enterpriseId, { realNameAuth: 'UN_VERIFIED' });
  const edit = async (id: string, fields: Partial<MerchantForm>) =>
    api.merchant.edit({ ...(await details(id)), ...fields } as MerchantForm & { id: string });

  await edit(open, { toPublicBankAccount: '62220000' });
  tenantContracts.all.find(({ merchantId }) => merchantId === open)!.status = 'WAIT_SIGN';
  for (const id of [verified, open]) {
    await expect(edit(id, { contractSignerName: '欧阳青' })).rejects.toThrow('不能修改');
    await expect(edit(id, { toPublicBankAccount: '1' })).rejects.toThrow('不能修改');
    await edit(id, { deviceInventory: 3 });
  }
});
