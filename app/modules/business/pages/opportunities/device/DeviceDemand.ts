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

/** What a picker holds of a choice. */
interface Choice {
  label?: string;
  value?: unknown;
}

/** A category; picked from the tree its value is the way there, ids from the top down. */
export interface CategoryChoice extends Choice {
  id?: string;
  name?: string;
}

/** What tells devices of one category apart, as 斗容量 1.2 m³. */
export interface DeviceParameter {
  deviceParamId: string;
  deviceParamName: string;
  deviceParamValue?: unknown;
  unitId?: string;
  unitName?: string;
}

type Price = string | number | null;

/** A device that a customer wants, as the opportunity is saved with it. */
export interface DeviceDemand extends LeaseDeviceLine {
  deviceCategory?: CategoryChoice | null;
  deviceCategoryId?: string;
  deviceCategoryName?: string;
  deviceParameters?: DeviceParameter[] | null;
  brand?: Choice | null;
  brandId?: string;
  leasingDaysUnit?: string;
  minimumTimeUnit?: string;

  /** A code of INCLUDED_TAX: whether the prices below are typed with tax. */
  quoteTax?: string;
  monthPriceShow?: Price;
  dayPriceShow?: Price;
  hourPriceShow?: Price;
  machineTeamPriceShow?: Price;
  /** Of a unit of work. */
  priceShow?: Price;
  monthPrice?: number;
  dayPrice?: number;
  hourPrice?: number;
  machineTeamPrice?: number;
  price?: number;
}

/** The same while it is edited. The value of each parameter stands under the parameter's id. */
export type DemandValues = DeviceDemand & FormValues & { wetLeaseNightConstructionTime?: TimeRangeValue };
