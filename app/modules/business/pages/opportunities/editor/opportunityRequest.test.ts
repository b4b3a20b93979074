import { opportunityRequest } from './opportunityRequest';
import type { DeviceLine } from './OpportunityValues';

const ANSWERS = {
  contractSigningPay: 100,
  deviceEnterAfterPay: 900,
  contractSigningBeforePay: 200,
  prePayment: 300,
  signSealAfterDay: 15,
  paymentTermsContent: '另行约定',
  deviceLeaveAfterDay: 7,
};

test.each([
  ['FULL_PREPAY', {}],
  ['TURN_UP_BEFORE_PAY', { contractSigningPay: 100, deviceEnterAfterPay: 900 }],
  ['PAY_IN_END', { contractSigningBeforePay: 200 }],
  ['OTHER_PAY_DESCRIPTION', { paymentTermsContent: '另行约定' }],
  ['PART_PAYMENT', { contractSigningPay: 100, deviceLeaveAfterDay: 7 }],
])('only the payment terms that belong to %s are sent', (settlementPaymentType, terms) => {
  const values = { ...ANSWERS, settlementPaymentType, invoiceType: 'SPECIAL_INVOICE', invoiceNode: 'LATER' };
  expect(opportunityRequest(values).settlementInvoiceTerms).toEqual({
    settlementPaymentType,
    invoiceType: 'SPECIAL_INVOICE',
    invoiceNode: 'LATER',
    ...terms,
  });
});

test('an opportunity from the external CRM keeps its lead, unless the CRM passes another one', () => {
  const lead = { didudaLeadId: '71', neoScene: 'LEAD' };
  const values = { record: { id: '1', ...lead } };
  expect(opportunityRequest(values)).toMatchObject(lead);
  expect(opportunityRequest(values, { objectId: '72', scene: 'ACCOUNT' })).toMatchObject({
    didudaLeadId: '72',
    neoScene: 'ACCOUNT',
  });
});

test('a site in a city without districts doesn’t keep the former district', () => {
  const record = { cityName: '上海市', districtCode: 310104, districtName: '徐汇区' };
  const request = opportunityRequest({ record, division: { cityName: '东莞市' } });
  expect(request).toMatchObject({ cityName: '东莞市', districtCode: null, districtName: null });
});

test('without an invoice, 开票节点 is sent as null', () => {
  const { invoiceNode, settlementInvoiceTerms } = opportunityRequest({
    invoiceType: 'NO_INVOICING',
    invoiceNode: 'LATER',
  });
  expect([invoiceNode, settlementInvoiceTerms?.invoiceNode]).toEqual([null, null]);
});

test('only the valuation terms that the devices need are sent, with the fixed shares of the first and last day', () => {
  const terms = { dryEntryRuleTimeBefore: '09:00', machineTeamTime: 8, machineTeamFoodBedType: 'BED' };
  const valuationOf = (device: Partial<DeviceLine>) =>
    opportunityRequest({ ...terms, devices: [{ key: 1, ...device }] }).valuation;

  const dry = valuationOf({ leasingModel: 'DRY_LEASE', valuationWay: 'DAY' });
  expect(dry).toMatchObject({
    dryEntryRuleTimeBefore: '09:00',
    dryEntryRuleTimeBeforeDays: 1,
    dryEntryRuleMiddleDays: 0.5,
    dryEntryRuleTimeAfterDays: 0,
    dryExitRuleTimeBeforeDays: 0,
    dryExitRuleMiddleDays: 0.5,
    dryExitRuleTimeAfterDays: 1,
  });
  expect(dry).not.toHaveProperty('machineTeamTime');

  const shifts = valuationOf({ leasingModel: 'WET_LEASE', valuationWay: 'MACHINE_TEAM' });
  expect(shifts).toMatchObject({ machineTeamTime: 8, machineTeamFoodBedType: 'BED' });
  expect(shifts).not.toHaveProperty('wetEntryRuleTimeBefore');
  expect(shifts).not.toHaveProperty('dryEntryRuleTimeBefore');
});
