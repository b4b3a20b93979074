import type { FormValues } from '@/form/fields';
import type { TimeRangeValue } from '@/form/dates/RangeField';
import type { LeaseDeviceLine } from '@/modules/component/device/deviceLine';

declare module '@/api/Calls' {
  interface Calls {
    'devices.brandList': () => DeviceBrand[];
    'merchantCenter.device.enableBrandList': () => DeviceBrand[];
  }
}

interface DeviceBrand {
  id: string;
  name: string;
}

/** The value of a picker. */
interface Choice {
  label?: string;
  value?: unknown;
}

/** A category. If it was picked from the tree, `value` is the path of ids from the top down, otherwise a single id. */
export interface CategoryChoice extends Choice {
  id?: string;
  name?: string;
}

/** A parameter that distinguishes devices of one category, such as 斗容量 1.2 m³. */
export interface DeviceParameter {
  deviceParamId: string;
  deviceParamName: string;
  deviceParamValue?: unknown;
  unitId?: string;
  unitName?: string;
}

type Price = string | number | null;

/** A device that the customer wants, as it is stored with the opportunity. */
export interface DeviceDemand extends LeaseDeviceLine {
  deviceCategory?: CategoryChoice | null;
  deviceCategoryId?: string;
  deviceCategoryName?: string;
  deviceParameters?: DeviceParameter[] | null;
  brand?: Choice | null;
  brandId?: string;
  leasingDaysUnit?: string;
  minimumTimeUnit?: string;

  /** A code of INCLUDED_TAX: whether the typed prices, those with `Show` in their names, include tax. */
  quoteTax?: string;
  monthPriceShow?: Price;
  dayPriceShow?: Price;
  hourPriceShow?: Price;
  machineTeamPriceShow?: Price;
  /** The price for a unit of work, such as a ton. */
  priceShow?: Price;
  monthPrice?: number;
  dayPrice?: number;
  hourPrice?: number;
  machineTeamPrice?: number;
  price?: number;
}

/** The values of the device form. They include the value of each parameter, under the parameter's id. */
export type DemandValues = DeviceDemand & FormValues & { wetLeaseNightConstructionTime?: TimeRangeValue };
