import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { Stock } from '@/modules/component/device/Stock';
import type { Divisions } from '@/services/places/divisions';

declare module '@/api/Calls' {
  interface Calls {
    'devices.list': (query: DeviceQuery) => PagedResult<DeviceModelRow>;
    /** The response doesn't include the model's id. */
    'devices.details': (query: { deviceId: string }) => Omit<DeviceModel, 'id'>;
    /** Adds a model, or changes the one with the given id. Returns its id. */
    'devices.addDevice': (form: DeviceModelForm) => string;
    'devices.deleteDevice': (query: { deviceId: string }) => boolean;
  }
}

/** The filters of the list of models. */
export interface DeviceQuery extends PagedQuery {
  /** The ids from the top of the category tree down. */
  category?: string[];
  provinceCode?: string;
  cityCode?: string;
  districtCode?: string;
  params?: { id: string; startVal?: string; endVal?: string }[];
  leaseMode?: string;
  /** What `moneyStart` and `moneyEnd` are paid for: a month, a day, an hour or a shift. */
  timeType?: 'MONTH' | 'DAY' | 'HOUR' | 'MACHINE_TEAM';
  moneyStart?: string;
  moneyEnd?: string;
  brandId?: string;
  /** Only lists the models of this merchant. */
  tenantId?: string;
  categoryId?: string;
}

/** What the record of a model and the request that saves it have in common. */
export interface DeviceModelBase {
  params: DeviceModelParam[];
  quoteText?: string;
  provideFreight?: boolean;
  freightPrice?: number | string | null;
  reductionMsg?: string;
  reductions: FreightReductionTier[];
  prices: LeasePrice[];
}

/** The request that saves a model. */
export interface DeviceModelForm extends DeviceModelBase {
  /** Missing for a new model. */
  id?: string;
  tenantId: string;
  tenantName?: string;
  categoryId: string;
  /** The ids from the top of the category tree down to the category. */
  categorys: string[];
  counts: PlacedStock[];
  leaseMode: string;
}

/** A device model in the list, with the merchant who rents it out. */
export interface DeviceModelRow {
  id: string;
  deviceCategory?: string;
  params: string[];
  totalCount?: number;
  /** How many of them are free to rent. */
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

/** The same with the warehouse's region, which has to be sent with it. */
export interface PlacedStock
  extends WarehouseStockCount, Pick<Divisions, 'provinceName' | 'cityName' | 'districtName'> {}

export interface LeasePrice {
  leaseMode: string;
  monthCost?: number | string | null;
  dayCost?: number | string | null;
  /** The price per shift (台班) for a machine with its team. */
  momentCost?: number | string | null;
  /** No form shows this price: saving keeps the stored one. */
  hourCost?: number | string | null;
}

/** The longer the lease, the less of the freight the customer pays. */
export interface FreightReductionTier {
  dayNum?: number | string;
  /** In percent. */
  reduction?: number | string;
}

/** Everything the server knows of one model. */
export interface DeviceModel extends Omit<DeviceModelRow, 'params'>, DeviceModelBase {
  /** The ids from the top of the category tree down to the model's category. */
  categorys: string[];
  /** Its machines can come with an operator. */
  needMaster?: boolean;
  leaseMode?: string;
  leaseModeDesc?: string;
  counts: WarehouseStockCount[];
}
