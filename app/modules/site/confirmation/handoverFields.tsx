import type { Fields } from '@/form/fieldTypes';
import { type Direction, DIRECTIONS } from '../direction';
import { FieldWarnTip } from '../FieldWarnTip';

/** How a device is handed over to the customer. */
export const HANDOVER_WAYS = [
  { label: '现场交付', value: 'SCENE' },
  { label: '远程交付', value: 'REMOTE' },
];

/** How the customer returns a device. */
export const RETURN_WAYS = [
  { label: '现场验收交接', value: 'SCENE' },
  { label: '远程验收交接', value: 'REMOTE' },
];

export const RUNNING_HOURS = [{ type: 'number', min: 0, max: 999999999, precision: 2 }] as const;

/** Required for a device that arrived late. */
export const lateReason = {
  timeoutReason: { title: '超时原因', required: true, maxLength: 50 },
} satisfies Fields;

/** A read-only field. */
export const readOnlyInput = (title: string) => ({ title, editable: false });

/** The customer who leases the devices, and the site. */
export const placeFields = {
  customerName: readOnlyInput('客户'),
  projectName: readOnlyInput('工程项目名称'),
  address: readOnlyInput('详细地址'),
} satisfies Fields;

/** When the customer's rent starts. */
export const leaseBegin = (...tips: string[]) =>
  ({
    title: '进场起租时间',
    valueType: 'date',
    showTime: true,
    required: true,
    placeholder: '请选择进场起租时间',
    footer: () => tips.map(text => <FieldWarnTip key={text} text={text} />),
  }) as const;

/** A note that only our staff can see. */
export const internalNote = (direction: Direction) => {
  const { word } = DIRECTIONS[direction];
  return {
    title: `${word}备注`,
    valueType: 'textArea',
    maxLength: 200,
    placeholder: `记录${word}情况，仅用于内部查阅`,
  } as const;
};
