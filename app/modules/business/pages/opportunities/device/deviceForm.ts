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
import { deviceNameOf, deviceRules, leasingModelsOf, type RatesOf } from './deviceRules';
import { mayWaiveFreight } from './freightPreference';
import { parametersOfCategory } from './parametersOfCategory';
import { PreferenceChoice } from './PreferenceChoice';
import { pricesOf, shortLeasePriceOf } from './prices';
import { TaxNote } from './TaxNote';

const shownIf = (isShown: boolean) => ({ hidden: !isShown });

/** Changes to the fields that depend on how the device is leased and charged: which are shown, and with which unit. */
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
  const shortStay = shortLeasePriceOf(line);
  return {
    model: shownIf(!!line.brand),
    leasingModel: { options: leasingModelsOf(way).map(model => LEASING_MODEL[model]) },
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

/** All fields that a device needs, with the checks that it has to pass before it goes to the dispatcher. */
export function requiredDeviceFields(line: DeviceDemand): Fields {
  const terms = termsOf(line as DemandValues);
  const fields = mapValues({ ...categoryFields, ...leasingFields, ...billingFields }, (field, key) => ({
    ...field,
    ...terms[key],
  }));
  return Object.assign(fields, ...(line.deviceParameters ?? []).map(parameterField)) as Fields;
}

/** Makes a field optional but leaves its mark: it is only required once the opportunity goes to the dispatcher. */
const requiredLater = ({ requiredContent = '*' }: FieldConfig) => ({ required: false, requiredContent });
const REQUIRED_LATER = ['workload', 'minimumTime', 'minimumWorkload', 'minimumPrice', 'initPrice'];

/** The fields of the device form, which depend on the values entered so far. */
export function deviceForm(
  line: DemandValues,
  ratesOf: RatesOf,
  loadTaxRates?: () => Promise<void>,
): Fields[] {
  const { leasingModel, deviceParameters } = line;
  const terms = termsOf(line);
  const rules = deviceRules(ratesOf);
  const withCurrentTerms = (fields: Fields): Fields =>
    mapValues(fields, (field, key) => {
      const sets = (rules as Partial<Record<string, FieldConfig['sets']>>)[key];
      const isRequiredLater = REQUIRED_LATER.includes(key) || key in billingFields;
      return { ...field, ...terms[key], ...(sets && { sets }), ...(isRequiredLater && requiredLater(field)) };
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
    withCurrentTerms({
      deviceCategory: {
        ...deviceCategory,
        looksUp: parametersOfCategory,
        // If the parameters failed to load, choosing the same category again reloads them.
        repeats: !deviceParameters?.length,
      },
    }),
    ...(deviceParameters ?? []).map(parameterField),
    withCurrentTerms(device),
    withCurrentTerms({ ...leasingFields, taxRate }),
    withCurrentTerms(billingFields),
    {
      threeOrTwoPreferentialPolicy: {
        valueType: 'custom',
        content: PreferenceChoice,
        ...shownIf(mayWaiveFreight(line)),
      },
    },
  ];
}
