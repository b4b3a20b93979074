import type { Stock } from '@/modules/component/device/Stock';
import type { Divisions } from '@/services/places/divisions';

/** A kind of machine that a merchant lets, in the list of all merchants. */
export interface DeviceModelRow {
  id: string;
  deviceCategory?: string;
  params?: string[];
  totalCount?: number;
  cityArea?: string;
  tenantId?: string;
  tenantName?: string;
  merchantsBdName?: string;
  updateTime?: string;
}

export interface DeviceModelParam {
  paramId: string;
  paramName?: string;
  paramVal?: number | string;
  unit?: string;
  unitId?: string;
}

/** How many machines of the model a warehouse has, and how many of them are free. */
export interface StockCount extends Divisions, Stock {
  storageId: string;
  storageName?: string;
}

export interface LeasePrice {
  leaseMode: string;
  monthCost?: number | string | null;
  dayCost?: number | string | null;
  /** For a machine with its team. */
  momentCost?: number | string | null;
}

/** The longer the lease, the less of the freight the customer pays. */
export interface FreightTier {
  dayNum?: number | string;
  /** Percent. */
  reduction?: number | string;
}

/** Everything the server knows of one model. */
export interface DeviceModel extends Omit<DeviceModelRow, 'params'> {
  params?: DeviceModelParam[];
  /** From the top of the tree down to the model's category. */
  categorys?: string[];
  /** Its machines can come with an operator. */
  needMaster?: boolean;
  leaseMode?: string;
  leaseModeDesc?: string;
  quoteText?: string;
  provideFreight?: boolean;
  freightPrice?: number | string | null;
  reductionMsg?: string;
  reductions?: FreightTier[];
  counts?: StockCount[];
  prices?: LeasePrice[];
}
