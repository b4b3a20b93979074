import { api } from '@/api/api';
import type { ProjectForm } from '@/modules/merchantInformation/pages/projects/Project';
import { addresses } from '../../model/addresses';
import { signedIn } from '../../signedIn';

const [address] = addresses;

const form = (fields: Partial<ProjectForm> = {}) => ({
  ...address,
  projectName: '欧阳路泵站工程',
  projectAddr: address,
  buildField: 'WATER',
  constructionStage: 'MAIN',
  ...fields,
});

const list = async (filters = {}) => (await api.project.list({ page: 1, size: 100, ...filters })).records;

beforeEach(() => signedIn());

it('lists a new project first, and finds it by its creator, city and name', async () => {
  const id = await api.project.edit(form());
  const [first, ...others] = await list({ onlyMe: true });
  expect(first).toMatchObject({ id, projectAddr: '上海市徐汇区宜山路1618号 3号楼', creator: '陈志远' });
  expect(new Set(others.map(({ creator }) => creator))).toEqual(new Set(['陈志远']));
  expect((await list({ onlyMe: false })).length).toBeGreaterThan(others.length + 1);
  expect(await list({ projectName: '欧阳', cityCode: '310100' })).toHaveLength(1);
  expect(await list({ projectName: '欧阳', cityCode: '330100' })).toHaveLength(0);

  const loaded = await api.project.details({ projectId: id });
  expect(await api.project.edit({ ...loaded, owner: '徐汇水务' })).toBe(id);
  expect(await api.project.details({ projectId: id })).toEqual({ ...loaded, owner: '徐汇水务' });
});

it.each<[string, Partial<ProjectForm>, string]>([
  ['without a location', { projectAddr: { ...address!, lat: 0, lng: NaN } }, '工程位置不能为空'],
  ['in an unknown field of construction', { buildField: '水利' }, '建筑领域不正确'],
  ['that ends before it starts', { buildStart: '2024-05-02', buildEnd: '2024-05-01' }, '起始日期不能晚于'],
])('refuses a project %s', async (_what, fields, desc) => {
  await expect(api.project.edit(form(fields))).rejects.toThrow(desc);
});

it('links a customer to a project only once, and marks the project when one is chosen for that customer', async () => {
  const customerId = '800002';
  const projectInfoId = await api.project.edit(form());
  const link = { customerInfoId: customerId, projectInfoId, customerType: 'OWNER' };
  const isRelated = async () => {
    const { records } = await api.project.pageForVisitSelect({ customerId });
    return records.find(({ id }) => id === projectInfoId)?.existRela;
  };
  const links = async () => (await api.customer.customerProjectRelList({ customerId })).records;

  expect(await isRelated()).toBe(false);
  await api.customer.addCustomerProjectRel(link);
  expect(await isRelated()).toBe(true);
  await expect(api.customer.addCustomerProjectRel(link)).rejects.toThrow('已关联此工程');

  const [{ id } = { id: '' }] = await links();
  await api.customer.updateCustomerProjectRel({ ...link, id, customerType: 'LABOUR' });
  expect(await links()).toMatchObject([{ id, customerTypeDesc: '劳务方' }]);
  await api.customer.deleteCustomerProjectRel({ id });
  expect(await isRelated()).toBe(false);
});
