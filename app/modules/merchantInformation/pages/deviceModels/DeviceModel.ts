import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Stock } from '@/modules/component/device/Stock';
import type { Divisions } from '@/services/places/divisions';

declare module '@/api/Calls' {
  interface Calls {
    'devices.list': (query: DeviceQuery) => PagedResult<DeviceModelRow>;
    /** What is asked for by its id comes without it. */
    'devices.details': (query: { deviceId: string }) => Omit<DeviceModel, 'id'>;
    /** Adds a model, or changes the one of that id. Answers with its id. */
    'devices.addDevice': (form: DeviceModelForm) => string;
    'devices.deleteDevice': (query: { deviceId: string }) => boolean;
  }
}

/** What the list of models can be narrowed down by. */
export interface DeviceQuery extends PagedQuery {
  /** Ids from the top of the tree down. */
  category?: string[];
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  params?: { id: string; startVal?: string; endVal?: string }[];
  leaseMode?: string;
  /** What the price is for. */
  timeType?: 'MONTH' | 'DAY' | 'HOUR' | 'MACHINE_TEAM';
  moneyStart?: string;
  moneyEnd?: string;
  brandId?: string;
  /** In the list of one merchant. */
  tenantId?: string;
  categoryId?: string;
}

/** What is sent to save a model. */
export interface DeviceModelForm extends Pick<
  DeviceModel,
  'prices' | 'provideFreight' | 'freightPrice' | 'reductionMsg' | 'quoteText'
> {
  /** Only of a model that is there already. */
  id?: string;
  tenantId: string;
  tenantName?: string;
  categoryId: string;
  /** From the top of the tree down to the category. */
  categorys: string[];
  params: DeviceModelParam[];
  counts: PlacedStock[];
  leaseMode: string;
  reductions: FreightReductionTier[];
}

/** A kind of machine that a merchant lets, in the list of all merchants. */
export interface DeviceModelRow {
  id: string;
  deviceCategory?: string;
  params: string[];
  totalCount?: number;
  /** How many are free. */
  count?: number;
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
export interface WarehouseStockCount extends Stock {
  storageId: string;
  storageName?: string;
}

/** The same with where the warehouse is, as it is saved. */
export interface PlacedStock
  extends WarehouseStockCount, Pick<Divisions, 'provinceName' | 'cityName' | 'districtName'> {}

export interface LeasePrice {
  leaseMode: string;
  monthCost?: number | string | null;
  dayCost?: number | string | null;
  /** For a machine with its team. */
  momentCost?: number | string | null;
  /** No form asks for it: it stays as it is. */
  hourCost?: number | string | null;
}

/** The longer the lease, the less of the freight the customer pays. */
export interface FreightReductionTier {
  dayNum?: number | string;
  /** Percent. */
  reduction?: number | string;
}

/** Everything the server knows of one model. */
export interface DeviceModel extends Omit<DeviceModelRow, 'params'> {
  params: DeviceModelParam[];
  /** From the top of the tree down to the model's category. */
  categorys: string[];
  /** Its machines can come with an operator. */
  needMaster?: boolean;
  leaseMode?: string;
  leaseModeDesc?: string;
  quoteText?: string;
  provideFreight?: boolean;
  freightPrice?: number | string | null;
  reductionMsg?: string;
  reductions: FreightReductionTier[];
  counts: WarehouseStockCount[];
  prices: LeasePrice[];
}
