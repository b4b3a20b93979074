import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { PreApplyDevice } from '../records/NewEnterApply';
import type { OrderLine } from './NewApplyStep1Data';

/** The form's values for machines of one model: the line of the order, and what the user applies for. */
export interface RequestedLine {
  line: OrderLine;
  check?: boolean;
  num: number;
  unitValue: number;
  remarks?: string;
}

export const isDry = ({ leasingModel }: { leasingModel?: string }) =>
  leasingModel === LEASING_MODEL.DRY_LEASE.value;

/** Machines leased with an operator may be charged by the shift (台班). */
export const unitOfUse = ({ leasingModel, valuationWay }: Partial<PreApplyDevice>) =>
  leasingModel === LEASING_MODEL.WET_LEASE.value && valuationWay === VALUATION_WAY.MACHINE_TEAM.value
    ? '台班'
    : '天';

/** How many machines of a line can come. In a joint venture, that may be 0, as all of them have entered already. */
export const available = ({ num }: Partial<PreApplyDevice>) => Math.max(num || 0, 0);

export const isRequested = ({ check, num }: RequestedLine) => !!check && num > 0;

/** The ticked lines, as they are sent. Throws an error if one lacks the number of machines or the duration. */
export const requestedLines = (lines: readonly RequestedLine[]) =>
  lines
    .filter(({ check }) => check)
    .map(({ line, num, unitValue, remarks }) => {
      const missing = (!num && '申请进场台数') || (!unitValue && '预计使用时长');
      if (missing) throw new Error(`${line.deviceName}未选择${missing}！`);
      return { ...line, check: true, num, unitValue, remarks };
    });
