import { pick } from 'es-toolkit';
import type { DeviceModel, DeviceModelForm } from './DeviceModel';
import { categoryPath, type ModelValues } from './modelFields';
import { priceValues, pricesRequest } from './priceFields';

/** The form's values for a stored model. */
export const modelValues = ({ categorys, deviceCategory, ...device }: Omit<DeviceModel, 'id'>) => ({
  ...device,
  ...priceValues(device.prices),
  needMaster: !!device.needMaster,
  categorys: { label: deviceCategory, value: categorys },
});

/** The fields that are sent unchanged. */
const UNCHANGED = [
  'params',
  'counts',
  'leaseMode',
  'provideFreight',
  'freightPrice',
  'reductionMsg',
] as const;

/** Builds the request that saves a model, except for its merchant. */
export function modelRequest(values: ModelValues): Partial<DeviceModelForm> {
  const categorys = categoryPath(values.categorys);
  return {
    ...pick(values, UNCHANGED),
    categorys,
    categoryId: categorys?.at(-1),
    quoteText: values.quoteText ?? '',
    reductions: values.reductions ?? [],
    prices: pricesRequest(values),
  };
}
