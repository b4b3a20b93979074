import type { FieldConfig, Fields } from '@/form/fieldTypes';
import { EmptyView } from '@/kit/display/EmptyView';
import { sentence } from '@/kit/sentence/sentence';
import { dayRule } from '@/modules/component/valuation/dayRules';
import { getShowValuationsNeed } from '@/modules/component/valuation/valuationRules';
import type { OpportunityValues } from './OpportunityValues';
import { SectionChips } from './SectionChips';
import { type Rule, valuationHead } from './valuationHead';
import {
  dryEntryFields,
  dryExitFields,
  hasDry,
  hasWet,
  otherFields,
  wetBaseFields,
  wetEntryFields,
  wetExitFields,
  wetMachineTeamFields,
} from './valuationSections';

const head = (parts: Parameters<typeof valuationHead>[0]): FieldConfig => ({
  valueType: 'custom',
  content: valuationHead(parts),
});

const ruleOf = (lease: 'dry' | 'wet', day: 'Entry' | 'Exit'): Rule => ({
  fields: [`${lease}${day}RuleTimeBefore`, `${lease}${day}RuleTimeAfter`],
  words: (first, second) => dayRule(day, first, second),
});

/** The heads of the sections. `SectionChips` finds its sections by these keys. */
const HEADS = {
  DRY_ENTRY: head({ title: '进场日条款（适用于干租、按月/按日计价）', rule: ruleOf('dry', 'Entry') }),
  DRY_EXIT: head({ title: '退场日条款（适用于干租、按月/按日计价）', rule: ruleOf('dry', 'Exit') }),
  DRY_MONTH: head({ title: '干租-月租条款（适用于干租、按月计价）', devices: 'DRY_MONTH' }),
  WET_BASE: head({ title: '湿租基础条款（适用于湿租、各计价方式）', devices: 'WET_BASE' }),
  WET_MONTH: head({ title: '湿租-月租条款（适用于湿租、按月计价）' }),
  wetEntry: head({ title: '进场日', rule: ruleOf('wet', 'Entry') }),
  wetExit: head({ title: '退场日', rule: ruleOf('wet', 'Exit') }),
  wetMonthDevices: head({ devices: 'WET_MONTH' }),
  WET_MACHINE_TEAM: head({
    title: '湿租-台班条款（适用于湿租、按台班计价）',
    rule: {
      fields: ['timeoutInsufficient', 'machineTeamTime'],
      words: (half, whole) =>
        sentence`累计或超时不足 ${half} 小时按 0.5 台班计算，超过 ${half} 小时(含)、不足 ${whole} 小时按 1 台班计算`,
    },
  }),
  OTHER: head({ title: '其他' }),
};

const NO_DEVICES: Fields = {
  noDevices: {
    valueType: 'custom',
    content: () => <EmptyView showIcon={false} tip="请先添加设备信息再填写计费约定~" />,
  },
};

/** The valuation terms that apply to the devices, depending on how they are leased and charged. */
export function valuationFields({ devices }: OpportunityValues): Fields {
  if (!devices?.length) return NO_DEVICES;
  const need = getShowValuationsNeed(devices);
  const { DRY_ENTRY, DRY_EXIT, DRY_MONTH, WET_BASE, WET_MONTH, WET_MACHINE_TEAM, OTHER } = HEADS;
  const { wetEntry, wetExit, wetMonthDevices } = HEADS;
  return {
    sections: { valueType: 'custom', content: SectionChips },
    ...(hasDry(need) && { DRY_ENTRY, ...dryEntryFields, DRY_EXIT, ...dryExitFields }),
    ...(need.hasDryMonth && { DRY_MONTH }),
    ...(hasWet(need) && { WET_BASE, ...wetBaseFields }),
    ...(need.hasWetMonth && {
      WET_MONTH,
      wetEntry,
      ...wetEntryFields,
      wetExit,
      ...wetExitFields,
      wetMonthDevices,
    }),
    ...(need.hasWetMachineTeam && {
      WET_MACHINE_TEAM,
      ...wetMachineTeamFields,
      teamDevices: wetMonthDevices,
    }),
    OTHER,
    ...otherFields,
  };
}
