import { sortBy } from 'es-toolkit';
import type { RecordSection } from '@/kit/screen/RecordSections';
import type { LeasePrice } from './DeviceModel';

/** The merchant's prices: per month, and per day without a team (干租) or per shift with one (湿租). */
export const leasePrices = (prices: readonly LeasePrice[]): RecordSection[] =>
  sortBy(prices, ['leaseMode']).map(({ leaseMode, monthCost, dayCost, momentCost }) => {
    const isDry = leaseMode === 'DRY_LEASE';
    return {
      title: '租赁报价',
      desc: isDry ? '干租' : '湿租',
      labelWidth: '200px',
      rows: [
        { name: '商户供货价-包月(元/月)：', value: monthCost },
        isDry
          ? { name: '商户供货价-按日(元/日)：', value: dayCost }
          : { name: '商户供货价-按台班(元/台班)：', value: momentCost },
      ],
    };
  });
