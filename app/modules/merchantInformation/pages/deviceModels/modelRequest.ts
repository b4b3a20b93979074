import { pick } from 'es-toolkit';
import type { DeviceModel, DeviceModelForm } from './DeviceModel';
import type { ModelValues } from './modelFields';
import { filledPrices, sentPrices } from './priceFields';

/** A saved model as the form takes it over. */
export const filledModel = ({ categorys, deviceCategory, ...device }: Omit<DeviceModel, 'id'>) => ({
  ...device,
  ...filledPrices(device.prices),
  needMaster: !!device.needMaster,
  categorys: { label: deviceCategory, value: categorys },
});

/** What the form sends as it holds it. */
const AS_HELD = [
  'categorys',
  'params',
  'counts',
  'leaseMode',
  'quoteText',
  'provideFreight',
  'freightPrice',
  'reductionMsg',
  'reductions',
] as const;

/** What is sent to save a model, besides whose it is. */
export const modelRequest = (values: ModelValues): Partial<DeviceModelForm> => ({
  ...pick(values, AS_HELD),
  categoryId: values.categorys?.at(-1),
  prices: sentPrices(values),
});
