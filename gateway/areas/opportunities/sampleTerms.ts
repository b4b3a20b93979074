import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import type { ValuationTerms } from '@/modules/component/valuation/ValuationTerms';
import { date } from '../../model/clock';
import { personName } from '../../model/names';
import { subjects } from '../contracts/subjects';
import { deviceBrands } from '../referenceData/deviceBrands';
import { deviceCategoryOf, heightWorkIds, parametersOf } from '../referenceData/deviceCategories';
import type { OpportunityTerms } from './Opportunity';
import { taxedPrices } from './rents';

function device(categoryId: string, sizes: string[], terms: DeviceDemand): DeviceDemand {
  const { name } = deviceCategoryOf(categoryId);
  const deviceParameters = parametersOf(categoryId)
    .filter(({ keyParam }) => keyParam)
    .map(({ deviceParamId, name: deviceParamName, deviceParamUnit: unitName }, index) => ({
      deviceParamId,
      deviceParamName,
      deviceParamValue: sizes[index],
      unitId: deviceParamId,
      unitName,
    }));
  const line: DeviceDemand = {
    deviceCategoryId: categoryId,
    deviceCategoryName: name,
    deviceName: [...deviceParameters.map(({ unitName }, index) => `${sizes[index]}${unitName}`), name].join(
      ' ',
    ),
    deviceParameters,
    quoteTax: 'TAX_INCLUSIVE',
    minimumTime: 1,
    initPrice: 0,
    ...terms,
  };
  return taxedPrices(line);
}

const staff = {
  machineTeamUnitDeviceNum: 1,
  machineTeamUnitOperatorNum: 1,
  wetLeaseNightConstructionStartTime: '22:00',
  wetLeaseNightConstructionEndTime: '06:00',
  wetLeaseNightConstructionCost: 50,
};

const machines = [
  device('3012', ['21', '0.9'], {
    ...staff,
    brandId: deviceBrands[0]!.id,
    brandName: deviceBrands[0]!.name,
    num: 1,
    leasingModel: 'WET_LEASE',
    valuationWay: 'MONTH',
    taxRate: 9,
    monthPriceShow: 32000,
    machineTeamPriceShow: 1500,
    leasingDays: 60,
    minimumPrice: 1066.67,
    wetLeaseDayWorkTime: 8,
    wetLeaseMonthWorkTime: 240,
    wetLeaseOvertimeFee: 150,
  }),
  device(heightWorkIds[1]!, ['12'], {
    num: 4,
    leasingModel: 'DRY_LEASE',
    valuationWay: 'MONTH',
    taxRate: 13,
    monthPriceShow: 2400,
    dayPriceShow: 120,
    leasingDays: 90,
    minimumPrice: 80,
    dryLeaseMonthWorkTime: 720,
    dryLeaseOvertimeFee: 10,
    threeOrTwoPreferentialPolicy: true,
  }),
  device('3021', ['25'], {
    ...staff,
    num: 1,
    leasingModel: 'WET_LEASE',
    valuationWay: 'MACHINE_TEAM',
    taxRate: 9,
    machineTeamPriceShow: 2200,
    leasingDays: 6,
    minimumPrice: 2200,
  }),
];

const cost = (costId: string, costName: string, undertakeObject: string, money: number) => ({
  costId,
  costName,
  undertakeObject,
  money,
  priceStatus: money < 0 ? 'UNNEEDED' : 'NEED',
});

const food = { machineTeamFoodBedType: 'CONTAIN_ALL' };

/** How each of the machines is charged. */
const valuations: ValuationTerms[] = [
  {
    ...food,
    wetEntryRuleTimeBefore: '10:00',
    wetEntryRuleTimeAfter: '15:00',
    wetExitRuleTimeBefore: '10:00',
    wetExitRuleTimeAfter: '15:00',
  },
  {
    dryEntryRuleTimeBefore: '10:00',
    dryEntryRuleTimeAfter: '15:00',
    dryExitRuleTimeBefore: '10:00',
    dryExitRuleTimeAfter: '15:00',
  },
  { ...food, machineTeamTime: 8, timeoutInsufficient: 4, otherValuationRemark: '雨天停工不计台班' },
];

/** One item for even numbers, two for odd ones. */
const oneOrTwo = <Of>(each: Of[], number: number): Of[] =>
  [number, ...(number % 2 ? [number + 1] : [])].map(place => each[place % each.length]!);

/** The terms of the sample opportunity with that number. */
export const sampleTerms = (number: number): Omit<OpportunityTerms, 'customerId' | 'projectId'> => ({
  subjectId: subjects[0]!.id,
  customerContacts: personName(200 + number),
  customerContactsPhone: String(13917000000 + number * 40013),
  constructionContentTypes: [['EARTHWORK', 'PILE_FOUNDATION'], ['INSTALL'], ['STEEL_STRUCTURE']][number % 3]!,
  deliveryMethod: number % 4 ? 'LESSOR' : 'LESSEE',
  devices: oneOrTwo(machines, number).map(line => ({ ...line, entryDate: date(7 + number) })),
  costs: [
    cost('3', '进场运费', 'PARTY_B', 800),
    cost('5', '退场运费', 'PARTY_B', 800),
    cost('6', '燃油费', 'PARTY_B', -1),
  ],
  settlementInvoiceTerms: {
    invoiceType: 'SPECIAL_INVOICE',
    invoiceNode: 'FIRST_PAY_LAST_INVOICE',
    specialAgreementContent: number % 3 === 1 ? '设备进场前提供操作手册' : undefined,
    ...(number % 2
      ? { settlementPaymentType: 'FULL_PREPAY' }
      : {
          settlementPaymentType: 'REPAY_ON_TIME',
          prePayment: 5000,
          reconciliationDay: 10,
          signSealAfterDay: 15,
          signSealAfterDayWithinPay: 100,
          deviceExitAfterDay: 30,
        }),
  },
  valuation: Object.assign({}, ...oneOrTwo(valuations, number)) as ValuationTerms,
});
