import { signedIn } from '@gateway/signedIn';
import { http } from '@/api/fetchFactory';
import { clueOpportunity } from './clueOpportunity';
import { loadOpportunity } from './loadOpportunity';
import type { OpportunityValues } from './OpportunityValues';

test('without the list of costs a stored opportunity has its own, and a new one is not begun', async () => {
  const gateway = await signedIn();
  gateway.loseResponse('business.getCostList');
  const { costs } = (await loadOpportunity({ id: '340001' })) as OpportunityValues;
  expect(costs).toEqual(gateway.model.opportunities.get('340001').costs.map(expect.objectContaining));

  gateway.loseResponse('business.getCostList');
  await expect(loadOpportunity({})).rejects.toThrow();
});

test('a clue brings its machines, to be completed; what the caller knows of the customer holds', async () => {
  const gateway = await signedIn();
  const [clue] = gateway.model.clues.all;
  const values = (await loadOpportunity({
    clueId: clue!.id,
    defaultInfoData: { customerName: '宏远', customerNature: 'PERSONAL' },
  })) as OpportunityValues;
  expect(values).toMatchObject({
    record: { clueId: clue!.id },
    customer: { value: clue!.customerId, label: '宏远' },
    customerNature: 'ENTERPRISE',
    subject: { label: '栎帆机械租赁（上海）有限公司' },
    singerName: '王建国',
    devices: [
      { num: clue!.devices[0]!.amount, leasingModel: 'DRY_LEASE', valuationWay: 'MONTH', taxRate: 1 },
    ],
  });
  // Machines that are paid by the month stay for 20 days at least.
  expect(values.devices?.[0]?.leasingDays).toBe(20);
  expect(values.devices?.[0]?.entryDate).toBeUndefined();
});

test('a clue may name machines that are in no category; theirs is still to be chosen', () => {
  const demand = { deviceCategoryName: '吊车', deviceAmount: 2 };
  const { devices } = clueOpportunity('330001', { deviceCategory: [demand] });
  expect(devices).toEqual([expect.objectContaining({ deviceName: '吊车', num: 2, deviceCategory: null })]);
});

test('an enterprise takes over what was agreed and nothing of the person, also where it is unknown', async () => {
  const { model } = await signedIn();
  // A person who has signed a contract.
  const { subjectId } = model.opportunities.change('340001', { customerId: '800009' });
  const load = () => loadOpportunity({ id: '340001', takenOverBy: '800001' }) as Promise<OpportunityValues>;
  const company = { customer: { value: '800001' }, singerName: '王建国', customerContacts: '王建国' };
  expect(await load()).toMatchObject({ subject: { value: subjectId }, ...company });

  http.interceptors.response.use(reply => {
    if (reply.config.url!.endsWith('/customer/get')) Object.assign(reply.data as object, { data: null });
    return reply;
  });
  const { customer, singer, record } = await load();
  http.interceptors.response.clear();
  expect([customer, singer]).toEqual([undefined, '-']);
  expect(record).toHaveProperty('subjectId', subjectId);
  for (const own of ['customerId', 'customerContacts', 'contractId']) expect(record).not.toHaveProperty(own);
});
