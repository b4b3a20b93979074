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

/** The filters in the drawer, in addition to category and place. */
export interface DeviceFilter {
  /** By the id of the category's parameter. */
  ranges: Record<string, Range>;
  leaseMode?: string;
  timeType?: string;
  /** Empty until the user has entered a price or reset the filters. */
  price: Partial<Range>;
}

export const NO_FILTER: DeviceFilter = { ranges: {}, timeType: 'MONTH', price: {} };

/** The part of the list's current query that the drawer needs. */
export interface ChosenDevices {
  category?: string[];
  params?: object[];
  leaseMode?: string;
  moneyStart?: string;
  moneyEnd?: string;
}

/** Whether the drawer's filters narrow down the list. */
export const hasActiveFilters = ({ params, leaseMode, moneyStart, moneyEnd }: ChosenDevices): boolean =>
  !!(params?.length || leaseMode || moneyStart || moneyEnd);

/** The query fields for the drawer's filters. */
export const filterQuery = ({ ranges, leaseMode, timeType, price }: DeviceFilter) => ({
  params: Object.entries(ranges)
    .filter(([, range]) => isRange(range))
    .map(([id, { start, end }]) => ({ id, startVal: start, endVal: end })),
  leaseMode,
  timeType,
  // A price range means nothing without its unit.
  moneyStart: timeType ? price.start : '',
  moneyEnd: timeType ? price.end : '',
  // The server requires the field, although this list has no filter for brands.
  brandId: '',
});
