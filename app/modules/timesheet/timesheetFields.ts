import { pick, sortBy } from 'es-toolkit';
import { api } from '@/api/api';
import { toList } from '@/api/normalizeReply';
import type { TimeRangeValue } from '@/form/dates/RangeField';
import type { FieldRule } from '@/form/fields';
import type { Fields, ValuesOf } from '@/form/fieldTypes';
import { halfHours, isCompletePeriod, overlapping, framesRequest } from './timeFrames';
import type { DeskScheduleRequest, WorkOrder, WorkTimeFrame } from './WorkOrder';

interface FurtherFrame {
  frame?: TimeRangeValue;
}

export interface TimesheetValues {
  timeFrame?: TimeRangeValue;
  furtherFrames?: FurtherFrame[];
  workDurationInput?: string;
  nightWorkDurationInput?: string;
}

const framesOf = ({ timeFrame = {}, furtherFrames = [] }: TimesheetValues): TimeRangeValue[] => [
  timeFrame,
  ...furtherFrames.map(({ frame = {} }) => frame),
];

const refuseIf = (isWrong: (value: never, values: TimesheetValues) => unknown, text: string): FieldRule => ({
  validator: (value, _field, values) => {
    if (isWrong(value as never, values)) throw new Error(text);
  },
});

const frameField = (number: number) => {
  const title = `工作时间段${number}`;
  return {
    title,
    valueType: 'timeRange',
    minuteInterval: 15,
    rules: [refuseIf((frame: TimeRangeValue) => !isCompletePeriod(frame), `${title}信息未完善`)],
  } satisfies Fields[string];
};

const isOffTheQuarters = ({ startTime, endTime }: TimeRangeValue) =>
  [startTime, endTime].some(time => !/:(00|15|30|45)/.test(time ?? ''));

const noOverlap: FieldRule = {
  validator: (_frames, _field, values) => {
    const place = overlapping(framesOf(values));
    if (place > 0) throw new Error(`工作时间段${place + 1}重复啦`);
  },
};

/** Digits and *#‼⁉㊗㊙ only become emojis by what follows them. Symbols such as ①, → and ≥ are no emojis. */
const EMOJI = /[^\P{Emoji}\d*#‼⁉㊗㊙]|[\u{1F000}-\u{1FBFF}\uFE0F\u20E3]/u;

const hours = { valueType: 'hour', minuteInterval: 30, showSpecialFormat: true, allowClear: false } as const;

const conversionNote = (time?: string) => `折算为${halfHours(time)}小时`;

const COUNTING = '折算说明：工作时长<30分钟按0小时折算，30分钟≤工作时长<60分钟按0.5小时折算。';

/** The form fields of a timesheet. */
export const timesheetFields = (
  { workDurationInput, nightWorkDurationInput }: TimesheetValues,
  { workBaseInfoId = '' }: Partial<WorkOrder>,
) =>
  ({
    customerOj: {
      title: '现场负责人',
      valueType: 'picker',
      required: true,
      returnType: 'object',
      load: () => api.deskSchedule.getCustomerAuthorizer({ workBaseInfoId }),
      itemKey: 'authorizerName',
      itemValue: 'customerAuthorizerId',
      // The phone number, which is sent as well, may have been corrected since the person was chosen.
      repeats: true,
    },
    workDate: { title: '施工日期', valueType: 'date', required: true, disabled: true },
    timeFrame: {
      ...frameField(1),
      required: true,
      rules: [...frameField(1).rules, refuseIf(isOffTheQuarters, '工作时间段的分钟只能选择相差15分钟间隔')],
      splitLine: true,
    },
    furtherFrames: {
      nameInMessages: '更多工作时间段',
      valueType: 'rows',
      add: '新增工作时间段',
      max: 4,
      fields: (_row: object, number: number) => ({ frame: frameField(number + 1) }),
      rules: [noOverlap],
    },
    workDurationInput: {
      ...hours,
      title: '今日总工作时长',
      required: true,
      placeholder: '请选择今日总工作时长',
      footer: conversionNote(workDurationInput),
      rules: [refuseIf((time: string) => !halfHours(time), '工作时长请輸入0-24之间')],
    },
    nightWorkDurationInput: {
      ...hours,
      title: '其中夜间工作时长',
      placeholder: '请选择其中夜间工作时长',
      footer: `${conversionNote(nightWorkDurationInput)}\n${COUNTING}`,
      rules: [
        refuseIf(
          (night: string, { workDurationInput: all = '' }) => all < night,
          '夜间工作时长不能大于今日总时长',
        ),
      ],
    },
    paperFileList: {
      title: '上传纸质台班单',
      valueType: 'image',
      maxSize: 9,
      multiple: true,
      placeholder: '可上传工程内外部实拍图；目前支持jpg/jpeg/png/gif/bmp格式，单张图片大小请控制在10M以内。',
    },
    remark: {
      title: '备注说明',
      maxLength: 200,
      placeholder: '填写备注，200字以内',
      rules: [refuseIf((text: string) => EMOJI.test(text), '备注说明不能输入表情')],
    },
  }) satisfies Fields;

/** The form's values for a stored timesheet. */
export function timesheetValues(timesheet: WorkOrder) {
  const { customerConfirmId: value, customerConfirmName: label, customerConfirmPhone } = timesheet;
  const [timeFrame, ...further] = sortBy(toList<WorkTimeFrame>(timesheet.workTimeFrameList), ['sortNum']).map(
    ({ durationBegin: startTime, durationEnd: endTime }) => ({ startTime, endTime }),
  );
  return {
    ...pick(timesheet, ['operatorId', 'workDate', 'workDurationInput', 'nightWorkDurationInput', 'remark']),
    customerOj: value ? { value, label, authorizerPhone: customerConfirmPhone } : undefined,
    timeFrame,
    furtherFrames: further.map(frame => ({ frame })),
    paperFileList: timesheet.workOrderPaperFileList,
  };
}

/** Builds the request from the form's values. */
export function timesheetRequest(
  values: ValuesOf<ReturnType<typeof timesheetFields>> & { operatorId?: string },
): Omit<DeskScheduleRequest, 'workOrderId'> {
  const { customerOj = {}, timeFrame, furtherFrames, ...rest } = values;
  const { workDate = '', workDurationInput = '', nightWorkDurationInput, remark = '' } = rest;
  return {
    ...rest,
    remark: String(remark),
    workDate,
    workDurationInput,
    workDuration: halfHours(workDurationInput),
    nightWorkDuration: halfHours(nightWorkDurationInput) || '0',
    customerConfirmId: customerOj.value as string,
    customerConfirmName: customerOj.label as string,
    customerConfirmPhone: customerOj.authorizerPhone as string,
    timeFrameList: framesRequest(framesOf({ timeFrame, furtherFrames })),
  };
}
