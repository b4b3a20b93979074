import { isRange, type Range } from './range';

export const LEASE_MODES = [
  { label: '干湿租均可', value: 'ALL' },
  { label: '湿租', value: 'WET_LEASE' },
  { label: '干租', value: 'DRY_LEASE' },
];

export const PRICE_TYPES = [
  { label: '包月', value: 'MONTH', unit: '元/月' },
  { label: '按日', value: 'DAY', unit: '元/日' },
  { label: '按小时', value: 'HOUR', unit: '元/小时' },
  { label: '按台班', value: 'MACHINE_TEAM', unit: '元/台班' },
];

/** What the user is looking for, beside category and place. */
export interface DeviceFilter {
  /** By the ids of the category's parameters. */
  ranges: Record<string, Range>;
  leaseMode?: string;
  timeType?: string;
  /** Empty until somebody has used it. */
  price: Partial<Range>;
}

export const NO_FILTER: DeviceFilter = { ranges: {}, timeType: 'MONTH', price: {} };

/** What the list is asked for already, as far as it matters here. */
export interface ChosenDevices {
  category?: string[];
  params?: object[];
  leaseMode?: string;
  moneyStart?: string;
  moneyEnd?: string;
}

/** More than category and place decides which devices are listed. */
export const hasActiveFilters = ({ params, leaseMode, moneyStart, moneyEnd }: ChosenDevices): boolean =>
  !!(params?.length || leaseMode || moneyStart || moneyEnd);

/** What a list of devices is asked for. */
export const filterQuery = ({ ranges, leaseMode, timeType, price }: DeviceFilter) => ({
  params: Object.entries(ranges)
    .filter(([, range]) => isRange(range))
    .map(([id, { start, end }]) => ({ id, startVal: start, endVal: end })),
  leaseMode,
  timeType,
  // A price means nothing without the time that it is for.
  moneyStart: timeType ? price.start : '',
  moneyEnd: timeType ? price.end : '',
  // The server wants it, though the app asks for no brand.
  brandId: '',
});
