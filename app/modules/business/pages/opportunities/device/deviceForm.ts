import { mapValues } from 'es-toolkit';
import { LEASING_MODEL } from '@/config/enums/leaseEnums';
import type { FieldConfig, Fields } from '@/form/fieldTypes';
import {
  checkValuationWayExt,
  durationUnit,
  getDeviceValuationRule,
  workloadUnit,
} from '@/modules/component/valuation/valuationRules';
import type { DemandValues, DeviceDemand, DeviceParameter } from './DeviceDemand';
import { billingFields, categoryFields, leasingFields } from './deviceFields';
import { deviceNameOf, deviceRules, modelsOf, type RatesOf } from './deviceRules';
import { mayWaiveFreight } from './freightPreference';
import { parametersOfCategory } from './parametersOfCategory';
import { PreferenceChoice } from './PreferenceChoice';
import { pricesOf, shortStayOf } from './prices';
import { TaxNote } from './TaxNote';

const shownIf = (isShown: boolean) => ({ hidden: !isShown });

/** What the terms of the moment make of the fields: how the device is leased, and how it is paid. */
function termsOf(line: DemandValues): Partial<Record<string, object>> {
  const { valuationWay: way = '', leasingModel } = line;
  const isWet = leasingModel === 'WET_LEASE';
  const isDryMonth = shownIf(way === 'MONTH' && leasingModel === 'DRY_LEASE');
  const isWetMonth = shownIf(way === 'MONTH' && isWet);
  const hasNightWork = isWet && ['MONTH', 'MACHINE_TEAM'].includes(way);
  const hasStaff = shownIf(hasNightWork || checkValuationWayExt(way));

  const days = durationUnit(line);
  const byTime = { ...shownIf(days !== undefined), unit: days };
  const work = workloadUnit(line);
  const byWork = { ...shownIf(work !== undefined), unit: work || '-' };
  const workUnit = getDeviceValuationRule(way)?.unit;

  const shownPrices = Object.fromEntries(pricesOf(line).map(({ typed }) => [typed, shownIf(true)]));
  const shortStay = shortStayOf(line);
  return {
    model: shownIf(!!line.brand),
    leasingModel: { options: modelsOf(way).map(model => LEASING_MODEL[model]) },
    ...shownPrices,
    ...(shortStay && {
      [shortStay.typed]: {
        ...shownIf(true),
        footer: `按月${isWet ? '湿租' : '干租'}时，需同时约定实际租赁不满30日的${isWet ? '台班价' : '日租价'}。`,
      },
    }),
    priceShow: { ...shownIf('priceShow' in shownPrices), unit: workUnit ? `元/${workUnit}` : '元' },
    unit: shownIf(way === 'OTHER'),
    leasingDays: byTime,
    minimumTime: byTime,
    workload: byWork,
    minimumWorkload: byWork,
    dryLeaseMonthWorkTime: isDryMonth,
    dryLeaseOvertimeFee: isDryMonth,
    wetLeaseDayWorkTime: isWetMonth,
    wetLeaseMonthWorkTime: isWetMonth,
    wetLeaseOvertimeFee: isWetMonth,
    machineTeamUnitDeviceNum: hasStaff,
    machineTeamUnitOperatorNum: hasStaff,
    wetLeaseNightConstructionTime: shownIf(hasNightWork),
    wetLeaseNightConstructionCost: shownIf(hasNightWork),
  };
}

const parameterField = ({ deviceParamId, deviceParamName, unitName }: DeviceParameter): Fields => ({
  [deviceParamId]: {
    title: deviceParamName || '-',
    unit: unitName || '-',
    required: true,
    rules: [{ type: 'number', min: 0, precision: 3 }],
    placeholder: '请输入（创建必需）',
    sets: (_value, line) => ({ deviceName: deviceNameOf(line) }),
  },
});

/** All that is asked of a device as it is leased, each field as it has to be when the dispatcher gets it. */
export function neededOf(line: DeviceDemand): Fields {
  const terms = termsOf(line as DemandValues);
  const fields = mapValues({ ...categoryFields, ...leasingFields, ...billingFields }, (field, key) => ({
    ...field,
    ...terms[key],
  }));
  return Object.assign(fields, ...(line.deviceParameters ?? []).map(parameterField)) as Fields;
}

/** Marked as needed, for they are when the opportunity goes to the dispatcher; until then they may stay open. */
const later = ({ requiredContent = '*' }: FieldConfig) => ({ required: false, requiredContent });
const FOR_LATER = ['workload', 'minimumTime', 'minimumWorkload', 'minimumPrice', 'initPrice'];

/** The fields of a device as it stands. */
export function deviceForm(
  line: DemandValues,
  ratesOf: RatesOf,
  loadTaxRates?: () => Promise<void>,
): Fields[] {
  const { leasingModel, deviceParameters } = line;
  const terms = termsOf(line);
  const rules = deviceRules(ratesOf);
  const asItStands = (fields: Fields): Fields =>
    mapValues(fields, (field, key) => {
      const sets = (rules as Partial<Record<string, FieldConfig['sets']>>)[key];
      const isForLater = FOR_LATER.includes(key) || key in billingFields;
      return { ...field, ...terms[key], ...(sets && { sets }), ...(isForLater && later(field)) };
    });

  const { deviceCategory, ...device } = categoryFields;
  const taxRate: FieldConfig = {
    ...leasingFields.taxRate,
    load: async () => {
      await loadTaxRates?.();
      if (!leasingModel) throw new Error('请先选择租赁模式');
      return ratesOf(leasingModel) ?? [];
    },
    query: { leasingModel },
    footer: TaxNote,
  };
  return [
    asItStands({
      deviceCategory: {
        ...deviceCategory,
        looksUp: parametersOfCategory,
        // Nobody may have been able to say which sizes it needs.
        repeats: !deviceParameters?.length,
      },
    }),
    ...(deviceParameters ?? []).map(parameterField),
    asItStands(device),
    asItStands({ ...leasingFields, taxRate }),
    asItStands(billingFields),
    {
      threeOrTwoPreferentialPolicy: {
        valueType: 'own',
        content: PreferenceChoice,
        ...shownIf(mayWaiveFreight(line)),
      },
    },
  ];
}
