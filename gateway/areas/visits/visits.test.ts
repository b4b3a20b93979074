import { api } from '@/api/api';
import type { VisitForm } from '@/modules/component/visit/visits';
import { addresses } from '../../model/addresses';
import { date, time } from '../../model/clock';
import { samplePicture } from '../files/samplePicture';
import { signedIn } from '../../signedIn';

const form = (fields: Partial<VisitForm> = {}): VisitForm => ({
  customerId: '800001',
  visitObjectives: ['FIRST'],
  visitMode: 'VISIT',
  visitTime: time(),
  summary: '已约看场地',
  addressModel: addresses[0],
  pictures: samplePicture('现场'),
  ...fields,
});

const total = async (load: typeof api.visit.visitCustomer, query: object) =>
  (await load({ page: 1, size: 10, ...query })).totalElements;

it('lists a new visit first, with its target and its purposes', async () => {
  await signedIn();
  const today = async () => {
    const home = await api.user.getHomeInfo();
    return home?.salesBdStatistics?.todayCustomerVisit ?? 0;
  };
  const before = await today();
  const visit = form({
    visitObjectives: ['SIGN', 'OTHER'],
    visitObjectiveMsg: '送合同',
    projectId: '300002',
  });
  const id = await api.visit.visitCustomerAdd(visit);
  expect(await today()).toBe(before + 1);
  expect(await api.visit.visitCustomer({ visitObjective: 'OTHER', search: '陈志远' })).toMatchObject({
    records: [{ id, customerName: expect.any(String) as string, visitModeLabel: '上门拜访' }],
  });
  expect(await api.visit.visitCustomerDetails({ id })).toMatchObject({
    customerId: '800001',
    projectAddressModel: { address: '文三路478号' },
    objectModels: [{ visitObjectiveDesc: '洽谈签约' }, { visitObjectiveDesc: '其他' }],
  });
});

it('stores the purposes of visits to merchants on two levels', async () => {
  await signedIn('13800000002');
  const visit = form({ tenantId: '200001', visitPurposeId: '1,3', visitSubPurposeId: '12,31' });
  const id = await api.visit.visitTenantAdd(visit);
  expect(await api.visit.visitTenantDetails({ id })).toMatchObject({
    visitPurposeId: '1,3',
    visitPurposeDesc: '洽谈签约，对账结算',
  });
  const found = (query: object) => total(api.visit.visitTenant, { tenantId: '200001', ...query });
  expect(await found({ visitPurposeId: '3', visitSubPurposeId: '31' })).toBe(1);
  expect(await found({ visitPurposeId: '3', visitSubPurposeId: '32' })).toBe(0);
  expect(await found({ visitPurposeId: '3' })).toBe(1);
  await expect(api.visit.visitTenantAdd({ ...visit, visitPurposeId: '1,2,3' })).rejects.toThrow(
    '拜访目的有误',
  );
});

it.each<[string, Partial<VisitForm>, string]>([
  ['without a customer', { customerId: undefined }, '拜访客户不能为空'],
  ['without a location', { addressModel: {} }, '所在位置不能为空'],
  ['in person without a picture', { pictures: [] }, '现场照片不能为空'],
  ['for another purpose without an explanation', { visitObjectives: ['OTHER'] }, '拜访目的说明不能为空'],
  ['that is in the future', { visitTime: time(1) }, '拜访时间不能晚于今天'],
  ['with a next visit that is not in the future', { nextVisitTime: date() }, '下次拜访日期必须晚于今天'],
])('refuses a visit %s', async (_what, fields, desc) => {
  await signedIn();
  await expect(api.visit.visitCustomerAdd(form(fields))).rejects.toThrow(desc);
});

it('lets only its author edit a visit, and clears the fields that they have emptied', async () => {
  const { model } = await signedIn();
  const id = await api.visit.visitCustomerAdd(form({ visitor: '林德胜' }));
  await api.visit.visitCustomerEdit({ ...form({ summary: '改约周五' }), id });
  expect(model.visits.get(id)).toMatchObject({ summary: '改约周五', visitor: undefined });
  model.visits.change(id, { creatorId: '1005' });
  await expect(api.visit.visitCustomerEdit({ ...form(), id })).rejects.toThrow('只能修改自己的拜访记录');
});
