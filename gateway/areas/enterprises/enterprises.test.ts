import { api } from '@/api/api';
import { signedIn } from '../../signedIn';

it('adds a company from the registry only once, and updates it when the registry changes', async () => {
  const gateway = await signedIn();
  const search = async () => (await api.enterprise.pageByName({ name: '泰和' })).records;
  const { records } = await api.enterprise.pageFromThirdparty({ name: '泰和' });
  const { id: companyId, name = '', creditNo, operName } = records[0] ?? {};
  const form = { name, unifiedSocialCreditCode: creditNo, legalPerson: operName };

  expect(await search()).toEqual([]);
  await api.enterprise.checkExists({ name });
  await api.enterprise.threeCheck(form);
  await expect(api.enterprise.threeCheck({ ...form, legalPerson: '别人' })).rejects.toThrow('校验未通过');
  const id = await api.enterprise.add(form);
  expect(await search()).toMatchObject([{ id, ...form }]);
  await expect(api.enterprise.checkExists({ name })).rejects.toThrow('该企业已存在');
  await expect(api.enterprise.add(form)).rejects.toThrow('该企业已存在');

  expect(await api.enterprise.checkUpdate({ id })).toBe(false);
  gateway.actOutside('企业变更法人', companyId);
  expect(await api.enterprise.checkUpdate({ id })).toBe(true);
  expect(await search()).toMatchObject([{ legalPerson: '欧阳新' }]);
});
