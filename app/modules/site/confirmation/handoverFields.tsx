import type { Fields } from '@/form/fieldTypes';

/** How a device is handed over, in either direction. */
export const HANDOVER_WAYS = [
  { label: '现场交付', value: 'SCENE' },
  { label: '远程交付', value: 'REMOTE' },
];

/** Asked of a device that came late. */
export const lateReason = {
  timeoutReason: { title: '超时原因', required: true, maxLength: 50 },
} satisfies Fields;
