import { UNDERTAKE_OBJECT } from '@/config/enums/leaseEnums';
import { priceTwoFloat } from '@/kit/values/priceTwoFloat';
import type { DeviceDemand } from '../device/DeviceDemand';
import { PRICES, pricesOf } from '../device/prices';
import type { CostRow } from './CostRow';

function quantityOf({ leasingDays, workload }: DeviceDemand, price: unknown): number {
  if (price === PRICES.work) return Number(workload);
  return price === PRICES.month ? Number(leasingDays) / 30 : Number(leasingDays);
}

/** The expected rent with tax; 0 while a value is missing. */
function rentOf(line: DeviceDemand): number {
  const [price] = pricesOf(line);
  return price ? Number(line.num) * quantityOf(line, price) * Number(line[price.taxed]) || 0 : 0;
}

const costOf = ({ undertakeObject, money }: CostRow): number =>
  undertakeObject === UNDERTAKE_OBJECT.PARTY_B ? Math.max(0, Number(money) || 0) : 0;

/** The expected total that the customer will pay: the rents, and the costs that the customer bears. */
export const tentativeTotal = (devices: readonly DeviceDemand[], costs: readonly CostRow[]): number =>
  priceTwoFloat([...devices.map(rentOf), ...costs.map(costOf)].reduce((sum, amount) => sum + amount, 0));
