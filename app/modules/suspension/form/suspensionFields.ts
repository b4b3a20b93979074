import { REASON_TYPE, REPAIR_REASON, type SuspensionType, TAKE_HANDLE } from '@/config/enums/suspensionEnums';
import type { FieldRule } from '@/form/fields';
import type { Fields } from '@/form/fieldTypes';
import { festivalEve } from './festival';
import { beginLimits, endLimits, FESTIVAL_HINT, timeProblem } from './timeLimits';

interface SuspensionValues {
  beginTime?: string | null;
  /** The end as chosen by the user. A prefilled end doesn't limit the beginning. */
  chosenEnd?: string | null;
}

/** Checks prefilled times, too, which the limits of the pickers don't cover. */
const fittingTimes = (type: SuspensionType): FieldRule => ({
  validator: (end, _field, { beginTime }) => {
    const problem = typeof beginTime === 'string' && timeProblem(type, beginTime, String(end));
    if (problem) throw new Error(problem);
  },
});

const END_HINTS: Partial<Record<SuspensionType, string>> = {
  SPRING_FESTIVAL: FESTIVAL_HINT,
  FORCE: '报停起止时间请以政府发文或新闻通告材料为准，否则可能无法审核通过',
};

const moment = { valueType: 'date', showTime: true, format: 'YYYY-MM-DD HH:mm', required: true } as const;

const explanation = { valueType: 'textArea', maxLength: 200, showCount: true } as const;

const picked = { valueType: 'picker', allowClear: false } as const;

/** The period of a suspension. Changing its beginning clears the end, unless `keepsEnd` is set. */
export function timeFields(
  type: SuspensionType,
  { beginTime, chosenEnd }: SuspensionValues,
  keepsEnd: boolean,
) {
  const isUnknown = type === 'SPRING_FESTIVAL' && !festivalEve();
  return {
    beginTime: {
      ...moment,
      ...beginLimits(type, chosenEnd),
      title: '报停起始时间',
      requiredTips: '请选择报停起始时间',
      disabled: isUnknown,
      sets: () => (keepsEnd ? {} : { endTime: null }),
    },
    endTime: {
      ...moment,
      ...endLimits(type, beginTime),
      title: '报停结束时间',
      requiredTips: '请选择报停结束时间',
      disabled: isUnknown,
      footer: isUnknown ? '下一个春节的日期尚未公布，暂时无法选择报停时间' : END_HINTS[type],
      rules: [fittingTimes(type)],
      sets: end => ({ chosenEnd: end }),
    },
    takeHandle: {
      title: '是否收取手柄',
      valueType: 'radio',
      options: Object.values(TAKE_HANDLE),
      defaultValue: 'NO',
      hidden: type === 'REPAIR',
    },
  } satisfies Fields;
}

/** The ticked devices. They are chosen outside the form, but a field lets the form notice changes by a colleague. */
export const tickedField = { ticked: { nameInMessages: '报停设备', hiddenItem: true } } satisfies Fields;

/** The reason for the suspension, and files that prove it. */
export function reasonFields(type: SuspensionType) {
  const isRepair = type === 'REPAIR';
  const isFestival = type === 'SPRING_FESTIVAL';
  const isForce = type === 'FORCE';
  return {
    reasonType: {
      ...picked,
      title: '报停原因',
      required: true,
      requiredTips: '请选择报停原因',
      options: Object.values(REASON_TYPE),
      hidden: type !== 'SELF_REASON',
    },
    repairReason: {
      ...picked,
      title: '故障原因',
      required: true,
      requiredTips: '请选择故障原因',
      options: Object.values(REPAIR_REASON),
      hidden: !isRepair,
    },
    reasonExplain: {
      ...explanation,
      title: '报停原因说明',
      required: true,
      requiredTips: '请填写报停原因说明',
      placeholder: '描述报停原因，提高审核效率',
      hidden: isFestival || isRepair,
    },
    repairRemark: {
      ...explanation,
      title: '维修说明',
      placeholder: '描述维修说明，提高审核效率',
      hidden: !isRepair,
    },
    certificateFiles: {
      title: '上传凭证',
      valueType: 'image',
      multiple: true,
      maxSize: 5,
      required: isForce,
      requiredTips: '请上传报停凭证照片或截图',
      placeholder: isForce && '上传政府发文、新闻通告等报停凭证照片或截图',
      hidden: isFestival,
    },
  } satisfies Fields;
}
