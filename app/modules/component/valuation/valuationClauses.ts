import { labelOf } from '@/config/enums/enumTable';
import { FOOD_BED_TYPE, type VALUATION_ITEM_TEXT } from '@/config/enums/leaseEnums';
import type { LeaseDeviceLine } from '../device/deviceLine';
import { plain, type Sentence, sentence, subject } from '@/kit/sentence/sentence';
import { dayRule } from './dayRules';
import { FREIGHT_RELIEF } from './FREIGHT_RELIEF';
import type { ValuationTerms } from './ValuationTerms';

/** The values that a clause is filled in with. Each type needs only some of them. */
export interface ClauseFacts {
  valuation?: ValuationTerms;
  device?: LeaseDeviceLine;
  entryTimeBefore?: string | null;
  entryTimeAfter?: string | null;
  exitTimeBefore?: string | null;
  exitTimeAfter?: string | null;
}

export type ClauseType = keyof typeof VALUATION_ITEM_TEXT;

const named = ({ deviceName }: LeaseDeviceLine) => subject(`${deviceName ?? '-'}：`);

/** The wording of each kind of valuation clause. */
export const valuationClauses: Record<ClauseType, (facts: ClauseFacts) => Sentence> = {
  ENTRY: ({ entryTimeBefore, entryTimeAfter }) => dayRule('Entry', entryTimeBefore, entryTimeAfter),
  EXIT: ({ exitTimeBefore, exitTimeAfter }) => dayRule('Exit', exitTimeBefore, exitTimeAfter),
  MONTH: () => sentence`一个月按连续 ${30} 个自然日计算`,
  FOOD_BED: ({ valuation }) =>
    sentence`承租方${labelOf(FOOD_BED_TYPE, valuation?.machineTeamFoodBedType) ?? '-'}`,
  DEVICE_DRY: ({ device = {} }) =>
    sentence`${named(device)}设备每月累计工作时限为 ${device.dryLeaseMonthWorkTime} 小时，超时部分的费用为 ${device.dryLeaseOvertimeFee} 元/台/小时`,
  DEVICE_WET_BASE: ({ device = {} }) =>
    sentence`${named(device)}${device.machineTeamUnitDeviceNum} 台设备配备 ${device.machineTeamUnitOperatorNum} 名操作人员；若安排在 ${device.wetLeaseNightConstructionStartTime} 至次日 ${device.wetLeaseNightConstructionEndTime} 之间施工，额外加收夜间施工费 ${device.wetLeaseNightConstructionCost || 0} 元/小时`,
  DEVICE_WET_BASE_EXT: ({ device = {} }) =>
    sentence`${named(device)}每 ${device.machineTeamUnitDeviceNum} 台设备配备 ${device.machineTeamUnitOperatorNum} 名操作人员`,
  DEVICE_WET_MONTH: ({ device = {} }) =>
    sentence`${named(device)}机手每天累计工作时限为 ${device.wetLeaseDayWorkTime} 小时，月度累计工作时限为 ${device.wetLeaseMonthWorkTime} 小时，月度累计工作时长超时部分的费用为 ${device.wetLeaseOvertimeFee} 元/台/小时`,
  DEVICE_WET_TEAM: ({ valuation: { machineTeamTime, timeoutInsufficient } = {} }) =>
    sentence`每个台班为 ${machineTeamTime} 小时，超时不足 ${timeoutInsufficient} 小时的按 ${0.5} 个台班计算，超过 ${timeoutInsufficient} 小时、不足 ${machineTeamTime} 小时的按 ${1} 个台班计算`,
  DEVICE_MONTH_SMLJ: ({ device = {} }) =>
    sentence`${named(device)}${plain((device.tags ?? []).map(tag => `【${tag}】`).join(''))}${plain(FREIGHT_RELIEF)}`,
  OTHER: ({ valuation }) => sentence`${valuation?.otherValuationRemark || '-'}`,
};
