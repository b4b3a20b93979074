import { signedIn } from '@gateway/signedIn';
import { http } from '@/api/fetchFactory';
import { clueOpportunity } from './clueOpportunity';
import { loadOpportunity } from './loadOpportunity';
import type { OpportunityValues } from './OpportunityValues';

test('if the cost catalog fails to load, a stored opportunity keeps its costs, and a new one can’t be created', async () => {
  const gateway = await signedIn();
  gateway.loseResponse('business.getCostList');
  const { costs } = (await loadOpportunity({ id: '340001' })) as OpportunityValues;
  expect(costs).toEqual(gateway.model.opportunities.get('340001').costs.map(expect.objectContaining));

  gateway.loseResponse('business.getCostList');
  await expect(loadOpportunity({})).rejects.toThrow();
});

test('an opportunity takes its incomplete devices from the clue, and the customer’s name from the caller', async () => {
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
  // The minimum for a monthly rent is 20 days.
  expect(values.devices?.[0]?.leasingDays).toBe(20);
  expect(values.devices?.[0]?.entryDate).toBeUndefined();
});

test('if a clue’s device has only a name, its category still has to be chosen', () => {
  const demand = { deviceCategoryName: '吊车', deviceAmount: 2 };
  const { devices } = clueOpportunity('330001', { deviceCategory: [demand] });
  expect(devices).toEqual([expect.objectContaining({ deviceName: '吊车', num: 2, deviceCategory: null })]);
});

test('an enterprise takes over the terms but no data of the person, even if its own record is missing', async () => {
  const { model } = await signedIn();
  // 800009 is a personal customer who has signed a contract.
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
