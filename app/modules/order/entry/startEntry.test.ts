import type { Model } from '@gateway/model/createModel';
import { screen } from '@testing-library/react-native';
import { openScreen, openScreenNames, advanceTime } from '@tests/openScreen';
import { fill, press } from '@tests/press';
import { recordRequests } from '@tests/recordRequests';
import { startEntry } from './startEntry';
import { startLeagueEntry } from './startLeagueEntry';

const isPersons =
  ({ customers }: Model) =>
  ({ customerId }: { customerId: string }) =>
    customers.get(customerId).profile.nature === 'PERSONAL';

const signedByPerson = (model: Model) =>
  model.customerOrders.all.filter(({ status }) => status === 'COMPLETED_SIGN').find(isPersons(model))!;

const ahead = (prePayment: number) => ({
  settlementInvoiceTerms: { settlementPaymentType: 'REPAY_ON_TIME', prePayment },
});

/** Requests the approval, starting from the dialog that says why machines can't enter yet. */
async function askForApproval(enterprise: string) {
  await press('发起审批');
  fill('请输入需转企业名称', enterprise);
  await advanceTime(1000);
  await press(enterprise, '请选择企业预估签回时间', '确定', '发起审批');
}

test('machines of a personal customer can enter once the amount due has been paid by code', async () => {
  const { model, actOutside: outside } = await openScreen('Order');
  const { id, opportunityId } = signedByPerson(model);
  model.opportunities.change(opportunityId, { ...ahead(99999), needTransferEnterpriseOrder: false });
  const begin = async () => {
    void startEntry({ id });
    await advanceTime(1000);
  };
  await begin();
  expect(screen.getByText('个人客户还需预付99999元，才可发起进场。')).toBeOnTheScreen();
  await press('创建收款码', '生成二维码');
  const [code] = model.paymentCodes.all;
  expect(code).toMatchObject({ recordId: id, payAmount: 99999 });
  outside('客户扫码付款', code!.id);
  await begin();
  expect(openScreenNames()?.at(-1)).toBe('NewApply');
});

test.each([
  ['customerOrders', startEntry, ['创建收款码', '生成二维码']],
  ['leagueOrders', startLeagueEntry, ['创建收款码']],
] as const)(
  'a payment that comes while the user reads what is missing isn’t asked for again: %s',
  async (orders, start, steps) => {
    const { model } = await openScreen('Order');
    const { id, opportunityId } = model[orders].all.find(isPersons(model))!;
    model[orders].change(id, { status: 'COMPLETED_SIGN' });
    model.opportunities.change(opportunityId, { ...ahead(5000), needTransferEnterpriseOrder: false });
    void start({ id });
    await advanceTime(1000);
    model.paymentCodes.add({ recordId: id, payAmount: 1000, payEndTime: '', isPaid: true });
    await press(...steps);
    expect(model.paymentCodes.all[0]).toMatchObject({ recordId: id, payAmount: 4000 });
  },
);

test('an entry for an enterprise’s unsigned order is refused before the form opens', async () => {
  const { model } = await openScreen('Order');
  const { id } = model.customerOrders.all.find(
    ({ status, customerId }) =>
      status === 'WAIT_SIGN' && model.customers.get(customerId).profile.nature === 'ENTERPRISE',
  )!;
  void startEntry({ id });
  await advanceTime(1000);
  expect(screen.getByText('订单尚未签约，不能发起进场')).toBeOnTheScreen();
  expect(openScreenNames()).toEqual(['Start', 'Order']);
});

test('if an enterprise is to take over a person’s order, machines can enter once that is approved', async () => {
  const { model } = await openScreen('Order');
  const { id, opportunityId } = signedByPerson(model);
  model.opportunities.change(opportunityId, { needTransferEnterpriseOrder: true });
  const begin = async () => {
    void startEntry({ id });
    await advanceTime(1000);
  };
  await begin();
  const sent = recordRequests();
  const [enterprise] = model.enterprises.all;
  await askForApproval(enterprise!.name);
  expect(sent['enter-approve']).toEqual({
    customerOrderId: id,
    enterpriseId: enterprise!.id,
    enterpriseName: enterprise!.name,
    estimateSignBackDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) as string,
  });
  await begin();
  expect(screen.getByText('审批过程中，不能发起新的进场。')).toBeOnTheScreen();
  await press('确认');
  model.customerOrders.get(id).entryApproval!.status = 'PASSED';
  await begin();
  expect(openScreenNames()).toEqual(['Start', 'Order', 'NewApply']);
});

test('an enterprise that is new to joint ventures is stored for the approval, and only once despite lost responses', async () => {
  const { model, loseResponse } = await openScreen('Order');
  const { id, opportunityId } = model.leagueOrders.all.find(isPersons(model))!;
  model.leagueOrders.change(id, { status: 'COMPLETED_SIGN' });
  model.opportunities.change(opportunityId, ahead(999));
  const entered = ({ creditNo }: Model['companies']['all'][number]) =>
    model.enterprises.all.filter(({ unifiedSocialCreditCode }) => unifiedSocialCreditCode === creditNo);
  const company = model.companies.all.find(one => !entered(one).length)!;
  void startLeagueEntry({ id });
  await advanceTime(1000);
  loseResponse('enter.leagueEnterpriseAdd');
  await askForApproval(company.name);
  loseResponse('enter.leagueOrderEnterApprove');
  await press('发起审批');
  await press('发起审批');
  expect(openScreenNames()).toEqual(['Start', 'Order']);
  expect(entered(company)).toEqual([expect.objectContaining({ name: company.name })]);
  expect(model.leagueOrders.get(id).entryApproval).toEqual({
    status: 'WAIT',
    enterpriseId: entered(company)[0]!.id,
  });
});
