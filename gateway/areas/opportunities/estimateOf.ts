import type { DeviceDemand } from '@/modules/business/pages/opportunities/device/DeviceDemand';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { sum } from '../bills/money';
import type { Opportunity } from './Opportunity';
import { opportunityRecord, subletRecord } from './opportunityRecord';
import { chargedBy, tentativeRents } from './rents';

const priced = (line: DeviceDemand) => {
  const price = chargedBy(line);
  return {
    deviceCategoryName: line.deviceCategoryName,
    num: line.num,
    taxRate: line.taxRate,
    unitPrice: price && line[price.plain],
    taxUnitPrice: price && line[price.taxed],
  };
};

/** The estimated profit: the customer's rents minus those of the merchants. */
export function estimateOf(call: Call, opportunity: Opportunity) {
  const { id, devices, costs, updateTime: createTime } = opportunity;
  const { customerName, salesBdName } = opportunityRecord(call, opportunity);
  const parts = where(call.model.subletOrders.all, { opportunityId: id }).map(part =>
    subletRecord(call, part),
  );
  const income = tentativeRents(devices, costs);
  const expense = sum(...parts.map(part => tentativeRents(part.devices)));
  const profit = sum(income, -expense);
  const rate = income && Math.round((profit / income) * 10000) / 100;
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
