import type { DEVICE_CARD_TYPE } from '@/config/enums/leaseEnums';
import type { LeaseDeviceLine } from '@/modules/component/device/deviceLine';
import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { checkValuationWayExt } from '@/modules/component/valuation/valuationRules';

export type DeviceCardType = keyof typeof DEVICE_CARD_TYPE;

const overtime = (value: unknown): InfoCardItem => ({ name: '超时费用', value, unit: '元/台/小时' });
const hours = (name: string, value: unknown): InfoCardItem => ({ name, value, unit: '小时' });

const staff = (line: LeaseDeviceLine): InfoCardItem => ({
  name: '人员配备',
  value: `每 ${line.machineTeamUnitDeviceNum ?? '-'} 台设备配备 ${line.machineTeamUnitOperatorNum ?? '-'} 名操作人员`,
});

/** The terms of a device that the sections of the valuation terms show. They can only be edited with the device. */
export const deviceTerms: Record<DeviceCardType, (line: LeaseDeviceLine) => InfoCardItem[]> = {
  DRY_MONTH: line => [hours('月度工作时限', line.dryLeaseMonthWorkTime), overtime(line.dryLeaseOvertimeFee)],
  WET_MONTH_BASE: line => [
    staff(line),
    {
      name: '夜间施工起始',
      value: `${line.wetLeaseNightConstructionStartTime ?? ''} - ${line.wetLeaseNightConstructionEndTime ?? ''}`,
    },
    { name: '夜间施工费', value: line.wetLeaseNightConstructionCost || 0, unit: '元/小时' },
  ],
  WET_MONTH_BASE_EXT: line => [staff(line)],
  WET_MONTH: line => [
    hours('每天工作时限', line.wetLeaseDayWorkTime),
    hours('月度工作时限', line.wetLeaseMonthWorkTime),
    overtime(line.wetLeaseOvertimeFee),
  ],
};

/** Which terms of a device belong to a section of the valuation terms; undefined if none do. */
export function cardTypeOf(
  section: 'DRY_MONTH' | 'WET_BASE' | 'WET_MONTH',
  line: LeaseDeviceLine,
): DeviceCardType | undefined {
  const { leasingModel, valuationWay: way = '' } = line;
  const isWet = leasingModel === 'WET_LEASE';
  if (section === 'DRY_MONTH')
    return leasingModel === 'DRY_LEASE' && way === 'MONTH' ? 'DRY_MONTH' : undefined;
  if (!isWet) return undefined;
  if (section === 'WET_MONTH') return way === 'MONTH' ? 'WET_MONTH' : undefined;
  if (checkValuationWayExt(way)) return 'WET_MONTH_BASE_EXT';
  return ['MONTH', 'MACHINE_TEAM'].includes(way) ? 'WET_MONTH_BASE' : undefined;
}
