import { LEASING_MODEL, VALUATION_WAY } from '@/config/enums/leaseEnums';
import type { PreApplyDevice } from '../records/NewEnterApply';
import type { OrderLine } from './NewApplyStep1Data';

/** Machines of one kind as the form holds them: what the order says, and what is asked for now. */
export interface RequestedLine {
  line: OrderLine;
  check?: boolean;
  num: number;
  unitValue: number;
  remarks?: string;
}

export const isDry = ({ leasingModel }: { leasingModel?: string }) =>
  leasingModel === LEASING_MODEL.DRY_LEASE.value;

/** Machines with an operator may be needed by the shift. */
export const unitOfUse = ({ leasingModel, valuationWay }: Partial<PreApplyDevice>) =>
  leasingModel === LEASING_MODEL.WET_LEASE.value && valuationWay === VALUATION_WAY.MACHINE_TEAM.value
    ? '台班'
    : '天';

/** How many may be asked for to begin with; of a joint venture's machines all may be there already. */
export const available = ({ num }: Partial<PreApplyDevice>) => Math.max(num || 0, 0);

export const isRequested = ({ check, num }: RequestedLine) => !!check && num > 0;

/** The lines that are ticked, as they are sent. Each has to say how many machines, for how long. */
export const requestedLines = (lines: readonly RequestedLine[]) =>
  lines
    .filter(({ check }) => check)
    .map(({ line, num, unitValue, remarks }) => {
      const missing = (!num && '申请进场台数') || (!unitValue && '预计使用时长');
      if (missing) throw new Error(`${line.deviceName}未选择${missing}！`);
      return { ...line, check: true, num, unitValue, remarks };
    });
