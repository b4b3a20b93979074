import { mapValues } from 'es-toolkit';
import { optionOf } from '@/config/enums/enumTable';
import { INCLUDED_TAX, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { FormValues } from '@/form/fields';
import type { DeviceDemand, DemandValues } from './DeviceDemand';
import { categoryIdOf } from './freightPreference';
import { PRICES, pricePairs } from './prices';

/** What a new device begins with. Its leasing model is for the user to say. */
export const NEW_DEVICE: DemandValues = {
  deviceParameters: [],
  num: 1,
  valuationWay: 'MONTH',
  quoteTax: INCLUDED_TAX.YES.value,
  leasingDays: 20,
  workload: 1,
  minimumWorkload: 0,
  minimumTime: 0,
  initPrice: 0,
  dryLeaseMonthWorkTime: 240,
  wetLeaseDayWorkTime: 8,
  wetLeaseMonthWorkTime: 240,
  machineTeamUnitDeviceNum: 1,
  machineTeamUnitOperatorNum: 1,
  wetLeaseNightConstructionTime: { startTime: '22:00', endTime: '06:00' },
};

/** The prices of a stored device as they were typed, with tax or without. */
export function typedPrices(line: DeviceDemand): Record<string, number | undefined> {
  const isTaxed = line.quoteTax === INCLUDED_TAX.YES.value;
  return Object.fromEntries(
    Object.values(PRICES).map(({ typed, plain, taxed }) => [typed, line[isTaxed ? taxed : plain]]),
  );
}

/** What the editor takes over of a device that is there already. */
export function deviceFormValues(line: DeviceDemand): FormValues {
  const { taxRate = 0, valuationWay } = line;
  const deviceParameters = line.deviceParameters ?? [];
  return {
    ...line,
    // Without any the form asks which ones there are.
    deviceParameters: deviceParameters.length ? deviceParameters : undefined,
    ...Object.fromEntries(
      deviceParameters.map(({ deviceParamId, deviceParamValue }) => [deviceParamId, deviceParamValue]),
    ),
    // These may no longer be on offer.
    valuationWay: optionOf(VALUATION_WAY, valuationWay) ?? valuationWay,
    taxRate: taxRate === null ? null : { label: `${taxRate}%`, value: taxRate },
    // 0 stands for a price that wasn't agreed.
    ...mapValues(typedPrices(line), price => price || undefined),
    wetLeaseNightConstructionTime: {
      startTime: line.wetLeaseNightConstructionStartTime || '22:00',
      endTime: line.wetLeaseNightConstructionEndTime || '06:00',
    },
  };
}

/** The device that the editor's values make. */
export function deviceFromForm(values: DemandValues): DeviceDemand {
  const { deviceCategory, brand, wetLeaseNightConstructionTime: night } = values;
  return {
    ...values,
    threeOrTwoPreferentialPolicy: !!values.threeOrTwoPreferentialPolicy,
    deviceCategoryId: categoryIdOf(values),
    deviceCategoryName: deviceCategory?.label,
    brandId: brand?.value as string | undefined,
    brandName: brand?.label,
    deviceParameters: (values.deviceParameters ?? []).map(parameter => ({
      ...parameter,
      deviceParamValue: values[parameter.deviceParamId],
    })),
    wetLeaseNightConstructionStartTime: night?.startTime,
    wetLeaseNightConstructionEndTime: night?.endTime,
    ...pricePairs(values),
    minimumTimeUnit: 'DAY',
    leasingDaysUnit: 'DAY',
  };
}
