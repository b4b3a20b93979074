import { tentativeTotal } from './tentativeTotal';
import type { OpportunityValues } from './OpportunityValues';

/** Recalculates the total after a change of devices or costs. */
export const updateTotal = (_changed: unknown, { devices = [], costs = [] }: OpportunityValues) => ({
  totalTentativeOrderPay: tentativeTotal(devices, costs),
});
