import type { DeviceModel } from './DeviceModel';
import type { ModelValues } from './modelFields';
import { filledPrices, sentPrices } from './priceFields';

/** A saved model as the form takes it over. */
export const filledModel = ({ categorys, deviceCategory, prices, ...device }: DeviceModel) => ({
  ...device,
  ...filledPrices(prices),
  categorys: { label: deviceCategory, value: categorys },
});

/** What is sent to save a model. */
export function modelRequest({ dryMonth, dryDay, wetMonth, wetMoment, ...device }: ModelValues) {
  return {
    ...device,
    categoryId: device.categorys?.at(-1),
    prices: sentPrices({ dryMonth, dryDay, wetMonth, wetMoment }, device.leaseMode),
  };
}
