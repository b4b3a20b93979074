import { omit } from 'es-toolkit';
import type { DeviceModel } from './DeviceModel';
import { filledPrices, isLet, type ModelValues } from './modelFields';

/** A saved model as the form takes it over. */
export const filledModel = ({ categorys, deviceCategory, prices, ...device }: DeviceModel) => ({
  ...device,
  ...filledPrices(prices),
  categorys: { label: deviceCategory, value: categorys },
});

const PRICES = ['dryMonth', 'dryDay', 'wetMonth', 'wetMoment'] as const;

/** What is sent to save a model. */
export const modelRequest = (values: ModelValues) => {
  const { leaseMode, categorys, dryMonth, dryDay, wetMonth, wetMoment } = values;
  const dry = { leaseMode: 'DRY_LEASE', monthCost: dryMonth, dayCost: dryDay };
  const wet = { leaseMode: 'WET_LEASE', monthCost: wetMonth, momentCost: wetMoment };
  return {
    ...omit(values, PRICES),
    categoryId: categorys?.at(-1),
    prices: [dry, wet].filter(price => isLet(leaseMode, price.leaseMode)),
  };
};
