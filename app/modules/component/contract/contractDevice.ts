import { labelOf } from '@/config/enums/enumTable';
import { LEASING_MODEL } from '@/config/enums/leaseEnums';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';

export interface ContractDeviceLine {
  deviceCategoryName?: string;
  deviceParameterList?:
    | {
        deviceParamName?: string | null;
        deviceParamValue?: string | number | null;
        unitName?: string | null;
      }[]
    | null;
  brandName?: string;
  model?: string;
  num?: number;
  leasingModel?: string;
  unitPrice?: number;
  rentUnit?: string;
  rentSubtotal?: number;
  taxRentSubtotal?: number;
}

export const parameterTags = ({ deviceParameterList }: ContractDeviceLine): string[] =>
  (deviceParameterList ?? []).map(
    ({ deviceParamName, deviceParamValue, unitName }) =>
      `${deviceParamName ?? ''}: ${deviceParamValue ?? ''} ${unitName ?? ''}`,
  );

export const rentRows = (line: ContractDeviceLine): InfoCardItem[] => [
  { name: '租赁模式', value: labelOf(LEASING_MODEL, line.leasingModel) },
  { name: '不含税单价', value: line.unitPrice },
  { name: '租金单位', value: line.rentUnit },
  { name: '不含税租金小计', value: line.rentSubtotal, unit: '元' },
  { name: '含税租金小计', value: line.taxRentSubtotal, unit: '元' },
];
