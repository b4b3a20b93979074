import { mapValues } from 'es-toolkit';
import { optionOf } from '@/config/enums/enumTable';
import { INCLUDED_TAX, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { FormValues } from '@/form/fields';
import type { DeviceDemand, DemandValues } from './DeviceDemand';
import { categoryIdOf } from './freightPreference';
import { PRICES, pricePairs } from './prices';

/** The starting values of a new device. It has no leasing model, as the user has to choose one. */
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

/** The prices of a stored device as the user typed them, with tax or without. */
export function typedPrices(line: DeviceDemand): Record<string, number | undefined> {
  const isTaxed = line.quoteTax === INCLUDED_TAX.YES.value;
  return Object.fromEntries(
    Object.values(PRICES).map(({ typed, plain, taxed }) => [typed, line[isTaxed ? taxed : plain]]),
  );
}

/** Fills the device form with a device that the opportunity already has. */
export function deviceFormValues(line: DeviceDemand): FormValues {
  const { taxRate = 0, valuationWay } = line;
  const deviceParameters = line.deviceParameters ?? [];
  return {
    ...line,
    // undefined means that the parameters of the category still have to be loaded.
    deviceParameters: deviceParameters.length ? deviceParameters : undefined,
    ...Object.fromEntries(
      deviceParameters.map(({ deviceParamId, deviceParamValue }) => [deviceParamId, deviceParamValue]),
    ),
    // The pickers may no longer offer these, so their labels are given as well.
    valuationWay: optionOf(VALUATION_WAY, valuationWay) ?? valuationWay,
    taxRate: taxRate === null ? null : { label: `${taxRate}%`, value: taxRate },
    // 0 stands for a price that wasn't agreed. The server may send it as "0.00".
    ...mapValues(typedPrices(line), price => (Number(price) ? price : undefined)),
    wetLeaseNightConstructionTime: {
      startTime: line.wetLeaseNightConstructionStartTime || '22:00',
      endTime: line.wetLeaseNightConstructionEndTime || '06:00',
    },
  };
}

/** Turns the values of the device form into a device. */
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
