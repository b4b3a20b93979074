import { pick } from 'es-toolkit';
import type { DeviceModel, DeviceModelForm } from './DeviceModel';
import { categoryPath, type ModelValues } from './modelFields';
import { priceValues, pricesRequest } from './priceFields';

/** A saved model as the form takes it over. */
export const modelValues = ({ categorys, deviceCategory, ...device }: Omit<DeviceModel, 'id'>) => ({
  ...device,
  ...priceValues(device.prices),
  needMaster: !!device.needMaster,
  categorys: { label: deviceCategory, value: categorys },
});

/** What the form sends as it holds it. */
const UNCHANGED = [
  'params',
  'counts',
  'leaseMode',
  'provideFreight',
  'freightPrice',
  'reductionMsg',
] as const;

/** What is sent to save a model, besides whose it is. */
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
