import { sortBy } from 'es-toolkit';
import type { RecordSection } from '@/modules/component/screen/RecordSections';
import type { LeasePrice } from './DeviceModel';

/** What the merchant asks for a machine: without people, by the day; with its team, by the shift. */
export const leasePrices = (prices: readonly LeasePrice[] = []): RecordSection[] =>
  sortBy(prices, ['leaseMode']).map(({ leaseMode, monthCost, dayCost, momentCost }) => {
    const isDry = leaseMode === 'DRY_LEASE';
    return {
      title: `租赁报价（${isDry ? '干租' : '湿租'}）`,
      rows: [
        { name: '商户供货价-包月', value: monthCost, unit: '元/月' },
        isDry
          ? { name: '商户供货价-按日', value: dayCost, unit: '元/日' }
          : { name: '商户供货价-按台班', value: momentCost, unit: '元/台班' },
      ],
    };
  });
