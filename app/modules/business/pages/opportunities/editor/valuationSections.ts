import { FOOD_BED_TYPE } from '@/config/enums/leaseEnums';
import type { FieldRule } from '@/form/fields';
import type { Fields, FieldsOf } from '@/form/fieldTypes';
import { DAY_RULES } from '@/modules/component/valuation/dayRules';
import { getShowValuationsNeed, type ValuationFlags } from '@/modules/component/valuation/valuationRules';
import type { OpportunityValues } from './OpportunityValues';

type Lease = 'dry' | 'wet';
type Day = keyof typeof DAY_RULES;

const time = { valueType: 'time', required: true, placeholder: '请选择时间' } as const;

/** The two times of day that decide whether the day of entry or exit is charged as a whole, half or no day. */
function dayFields(lease: Lease, day: Day): Fields {
  const { moving } = DAY_RULES[day];
  const [first, second] = [`${lease}${day}RuleTimeBefore`, `${lease}${day}RuleTimeAfter`];
  const inOrder: FieldRule = {
    validator: (value, _config, values) => {
      if ((value as string) < (values[first] as string))
        throw new Error(`${moving}时间2不能早于${moving}时间1`);
    },
  };
  return {
    [first]: { ...time, title: `${moving}时间1`, defaultValue: '10:00' },
    [second]: { ...time, title: `${moving}时间2`, defaultValue: '15:00', rules: [inOrder] },
  };
}

export const dryEntryFields = dayFields('dry', 'Entry');
export const dryExitFields = dayFields('dry', 'Exit');
export const wetEntryFields = dayFields('wet', 'Entry');
export const wetExitFields = dayFields('wet', 'Exit');

export const wetBaseFields = {
  machineTeamFoodBedType: {
    title: '住宿伙食',
    valueType: 'picker',
    // It has the mark of a required field, but may stay empty.
    requiredContent: '*',
    options: Object.values(FOOD_BED_TYPE),
  },
} satisfies FieldsOf<OpportunityValues>;

const hours = {
  unit: '小时',
  keyboardType: 'numeric',
  maxLength: 11,
  required: true,
} as const;
const ofADay: FieldRule = { type: 'number', precision: 0, min: 1, max: 24 };

export const wetMachineTeamFields = {
  machineTeamTime: { ...hours, title: '每台班时长', defaultValue: '8', rules: [ofADay] },
  timeoutInsufficient: {
    ...hours,
    title: '半台班时长',
    defaultValue: '4',
    rules: [
      ofADay,
      {
        validator: (half, _config, { machineTeamTime: whole }) => {
          if (whole && Number(half) > Number(whole)) throw new Error('半台班时长不可大于每台班时长');
        },
      },
    ],
  },
} satisfies FieldsOf<OpportunityValues>;

export const otherFields = {
  otherValuationRemark: {
    title: '其他计价方式',
    valueType: 'textArea',
    numberOfLines: 2,
    maxLength: 500,
    placeholder: '如有其他计价方式，请说明',
  },
} satisfies FieldsOf<OpportunityValues>;

export const allValuationFields = {
  ...dryEntryFields,
  ...dryExitFields,
  ...wetBaseFields,
  ...wetEntryFields,
  ...wetExitFields,
  ...wetMachineTeamFields,
  ...otherFields,
};

/** How much of the day of entry and exit is charged. These are fixed, but the server expects them in the request. */
const fixedDays = (lease: Lease) =>
  Object.fromEntries(
    Object.entries(DAY_RULES).flatMap(([day, { before, after, middle }]) => [
      [`${lease}${day}RuleTimeBeforeDays`, before],
      [`${lease}${day}RuleTimeAfterDays`, after],
      [`${lease}${day}RuleMiddleDays`, middle],
    ]),
  );

export const hasDry = ({ hasDryDay, hasDryMonth }: ValuationFlags) => hasDryDay || hasDryMonth;
export const hasWet = ({ hasWetMonth, hasWetMachineTeam, hasWetExt }: ValuationFlags) =>
  hasWetMonth || hasWetMachineTeam || hasWetExt;

/** The valuation terms to send: only those that apply to the devices. */
export function valuationTerms(values: OpportunityValues) {
  const need = getShowValuationsNeed(values.devices);
  const of = (...fields: Fields[]) =>
    Object.fromEntries(fields.flatMap(Object.keys).map(key => [key, values[key as keyof OpportunityValues]]));
  return {
    ...of(otherFields),
    ...(hasDry(need) && { ...of(dryEntryFields, dryExitFields), ...fixedDays('dry') }),
    ...(hasWet(need) && of(wetBaseFields)),
    ...(need.hasWetMonth && { ...of(wetEntryFields, wetExitFields), ...fixedDays('wet') }),
    ...(need.hasWetMachineTeam && of(wetMachineTeamFields)),
  };
}
