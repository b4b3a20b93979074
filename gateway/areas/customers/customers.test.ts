import { api } from '@/api/api';
import type { CustomerForm } from '@/modules/merchantInformation/pages/customers/Customer';
import { userStore } from '@/stores/userStore';
import type { Connection } from '../../connectGateway';
import { addresses } from '../../model/addresses';
import { findUser } from '../people/users';
import { signedIn } from '../../signedIn';

const [CHEN, LIU, SUN, DELIVERY_BD] = ['1001', '1005', '1006', '1003'] as const;

let gateway: Connection;

beforeEach(async () => {
  gateway = await signedIn();
});

const signIn = (userId: string) => userStore.userLogin(gateway.model.logins.open(findUser({ id: userId })));

const details = (id: string) => api.customer.detailsNew({ id });

async function list(filters = {}) {
  const { records, totalElements } = await api.customer.listNew({ page: 1, size: 10, ...filters });
  return { first: records[0], records, total: totalElements };
}

const newCustomer = (fields: Partial<CustomerForm> = {}): CustomerForm => ({
  nature: 'PERSONAL',
  contractSignerName: '欧阳青',
  contractSignerPhone: '13700000001',
  salesBdId: CHEN,
  customerSourceId: '1',
  customerSourceSubId: '11',
  addr: addresses[0]!,
  ...fields,
});

/** Adds a customer who works for a new enterprise. */
async function addEmployee() {
  const company = {
    name: '上海欧阳建设有限公司',
    unifiedSocialCreditCode: '91310104MA1ZZZZZ0K',
    legalPerson: '欧阳新',
  };
  const enterpriseId = await api.enterprise.add(company);
  const form = newCustomer({ nature: 'ENTERPRISE', enterpriseId });
  return { id: await api.customer.addCustomerNew(form), form, company };
}

it('lists a new customer first, and saves edits', async () => {
  const { total } = await list();
  const { id, form, company } = await addEmployee();

  const after = await list();
  expect(after.total).toBe(total + 1);
  expect(after.first).toMatchObject({
    id,
    enterpriseName: company.name,
    salesBdName: '陈志远',
    cooperationStatus: 'INTENTION_CUSTOMER',
    canCreateContract: false,
  });
  expect((await list({ unionSearch: '欧阳青', cityCode: '310100', regionId: '11' })).records).toHaveLength(1);
  expect((await list({ unionSearch: '欧阳青', cityCode: '330100' })).records).toHaveLength(0);

  await api.customer.updateCustomerNew({
    id,
    ...form,
    customerLevel: 'A',
    contractSignerIdNumber: '31010419800101123X',
    invoiceBankCityName: '上海市',
    invoiceBankAccount: '6222021001110000',
    invoiceBankName: '中国工商银行上海市徐汇支行',
    invoiceBankNum: '102310104018',
  });
  expect(await details(id)).toMatchObject({
    customerLevelDesc: 'A级',
    infoPerfectStatus: 'PERFECTED',
    canCreateContract: true,
  });
});

it.each<[string, Partial<CustomerForm>, string]>([
  ['without a signer', { contractSignerName: '' }, '客户签署人不能为空'],
  ['who works for an unnamed enterprise', { nature: 'ENTERPRISE' }, '所属企业不能为空'],
  ['with an invalid phone number', { contractSignerPhone: '12700000001' }, '联系电话不是有效的手机号'],
  [
    'with an impossible date of birth',
    { contractSignerIdNumber: '310104198002301230' },
    '请输入正确的身份证号码',
  ],
  [
    'with a picture that was never uploaded',
    { idCardFront: [{ fileId: 'f1', url: 'https://x/1.jpg' }] },
    '文件不存在，请重新上传',
  ],
  ['whose BD is not a sales BD', { salesBdId: '1003' }, '请选择销售BD'],
  [
    'who exists already',
    {
      nature: 'ENTERPRISE',
      enterpriseId: '500001',
      contractSignerId: '700001',
      contractSignerName: '王建国',
    },
    '该客户已存在，客户BD为陈志远',
  ],
])('refuses a customer %s', async (_what, fields, desc) => {
  await expect(api.customer.addCustomerNew(newCustomer(fields))).rejects.toThrow(desc);
});

it('refuses to change the signer and the enterprise once the enterprise is verified', async () => {
  const { id, form } = await addEmployee();
  const edit = (fields: Partial<CustomerForm>) => api.customer.updateCustomerNew({ id, ...form, ...fields });

  await edit({ contractSignerPhone: '13700000002' });
  gateway.actOutside('企业通过实名认证', (await details(id)).enterpriseId);
  await expect(edit({ contractSignerPhone: '13700000003' })).rejects.toThrow('客户已认证或已签合同');
  await expect(edit({ contractSignerPhone: '13700000002', salesBdId: LIU })).rejects.toThrow('转派');
  await edit({ contractSignerPhone: '13700000002', customerLevel: 'B' });
  expect(await details(id)).toMatchObject({ contractSignerPhone: '13700000002', customerLevelDesc: 'B级' });
});

it('hands customers over within the region and beyond, and lets colleagues assist', async () => {
  const id = await api.customer.addCustomerNew(newCustomer());
  const handTo = (salesBdId: string) => api.customer.transfer({ ids: [id], salesBdId, transferData: true });
  const assist = (...bdIds: string[]) =>
    api.customer.addCooperate({ customerId: id, bdIds, bdType: 2, type: 1 });

  await handTo(LIU);
  expect((await list()).first).toMatchObject({ id, salesBdName: '刘海波', isOperateTransfer: true });

  await expect(assist(LIU)).rejects.toThrow('客户BD不能同时是协同BD');
  await expect(assist(CHEN, SUN, '1007', '1011', '1012', '1013')).rejects.toThrow('最多可设置5名协同BD');
  await assist(CHEN, SUN);
  expect((await details(id)).cooperateBds?.map(({ realName }) => realName)).toEqual(['陈志远', '孙丽娜']);

  await handTo(SUN);
  expect((await list()).first).toMatchObject({ id, regionName: '广州区', isOperateTransfer: false });
  await expect(handTo(CHEN)).rejects.toThrow('只能操作本大区的客户');
});

it('shows customers of another region only to BDs who assist there, and to nobody without the permission', async () => {
  const { id, form } = await addEmployee();
  const open = () => Promise.all([details(id), api.business.list({ customerId: id })]);

  await signIn(SUN);
  await expect(open()).rejects.toThrow('只能查看本大区的客户');
  await expect(api.business.list({ customerId: id })).rejects.toThrow('只能查看本大区的客户');
  await expect(api.customer.updateCustomerNew({ id, ...form })).rejects.toThrow('只能查看本大区的客户');
  gateway.model.customers.change(id, { cooperateBdIds: [SUN] });
  await open();

  await signIn('1004');
  await expect(details(id)).rejects.toThrow('您没有该操作的权限');
  await expect(api.signer.page({ name: '王' })).rejects.toThrow('您没有该操作的权限');
});

it('leaves out clues of channel partners from the clues of a customer', async () => {
  const { model } = gateway;
  const brought = model.clues.all.find(({ channelUserId }) => channelUserId)!;
  const shown = await api.clue.listById({ id: brought.customerId });
  expect(shown.map(({ id }) => id)).not.toContain(brought.id);
});

it('lets a BD see the customer of an opportunity that was assigned to them from another region', async () => {
  const id = '340001';
  await api.business.deliver({ ids: [id], salesBdId: SUN });
  await signIn(SUN);
  const { customerId = '' } = await api.business.detail({ id });
  await details(customerId);

  await signIn(DELIVERY_BD);
  await api.business.deliver({ ids: [id], salesBdId: CHEN });
  await signIn(SUN);
  await expect(details(customerId)).rejects.toThrow('只能查看本大区的客户');
});

describe('the records of a customer', () => {
  /** The lists in the tabs of a customer's page. */
  const tabs = {
    projects: (customerId: string) => api.customer.customerProjectRelList({ customerId }),
    visits: (customerId: string) => api.visit.visitCustomer({ customerId }),
    opportunities: (customerId: string) => api.business.list({ customerId }),
    orders: (customerId: string) => api.order.customerOrderPage({ customerId }),
    contracts: (customerId: string) => api.contract.customerContractPageByCustomerIdNew({ customerId }),
  };

  it.each(Object.entries(tabs))('%s include none of other customers', async (_name, load) => {
    const old = (await list()).first?.id ?? '';
    expect(await load(old)).not.toMatchObject({ totalElements: 0 });
    const { id } = await addEmployee();
    expect(await load(id)).toMatchObject({ records: [], totalPages: 0, totalElements: 0 });
  });

  it('are reassigned together with the customer if the user asks for it', async () => {
    const id = (await list()).first?.id ?? '';
    const bds = async () => {
      const { records } = await api.order.customerOrderPage({
        customerId: id,
      });
      const clues = await api.clue.listById({ id });
      return [...new Set([...records, ...clues].map(({ salesBdName }) => salesBdName))];
    };
    await api.customer.transfer({ ids: [id], salesBdId: LIU, transferData: false });
    expect(await bds()).toEqual(['陈志远']);
    await api.customer.transfer({ ids: [id], salesBdId: LIU, transferData: true });
    expect(await bds()).toEqual(['刘海波']);
  });
});
