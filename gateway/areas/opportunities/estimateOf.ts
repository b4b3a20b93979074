import { sumBy } from 'es-toolkit';
import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import { pricesOf } from '@/modules/business/pages/opportunities/device/prices';
import { tentativeTotal } from '@/modules/business/pages/opportunities/editor/tentativeTotal';
import { priceTwoFloat } from '@/modules/component/values/priceTwoFloat';
import type { Call } from '../../Area';
import { where } from '../../lists';
import type { Opportunity } from './Opportunity';
import { opportunityRecord, subletRecord } from './opportunityRecord';

const priced = (line: DeviceDemand) => {
  const [price] = pricesOf(line);
  return {
    deviceCategoryName: line.deviceCategoryName,
    num: line.num,
    taxRate: line.taxRate,
    unitPrice: price && line[price.plain],
    taxUnitPrice: price && line[price.taxed],
  };
};

/** What the customer's rents leave after those of the merchants. */
export function estimateOf(call: Call, opportunity: Opportunity) {
  const { id, devices, costs, updateTime: createTime } = opportunity;
  const { customerName, salesBdName } = opportunityRecord(call, opportunity);
  const parts = where(call.model.subletOrders.all, { opportunityId: id }).map(part =>
    subletRecord(call, part),
  );
  const income = tentativeTotal(devices, costs);
  const expense = sumBy(parts, part => tentativeTotal(part.devices, []));
  const profit = priceTwoFloat(income - expense);
  const rate = income && priceTwoFloat((profit / income) * 100);
  return {
    createTime,
    customerName,
    salesBdName,
    merchantsBdNames: parts.map(({ merchantsBdName }) => merchantsBdName),
    leasingDays: Math.max(...devices.map(({ leasingDays }) => Number(leasingDays) || 0)),
    customerDevices: devices.map(priced),
    tenantDevices: parts.flatMap(({ tenantName, devices: supplied }) =>
      supplied.map(line => ({ ...priced(line), tenantName })),
    ),
    clientRentalIncome: income,
    tenantRentalExpend: expense,
    grossProfit: profit,
    grossProfitRate: rate,
    profit,
  };
}
