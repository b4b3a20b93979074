import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { phoneEncrypt } from '@/services/formats';
import type { TimesheetOperator } from './DeskScheduleBaseInfo';

/** The machine operator's name and phone number. The number is partly hidden, but pressing it makes the call. */
export const operatorContactRow = (
  name: string,
  { operatorName, operatorPhone }: TimesheetOperator,
): InfoCardItem => ({
  name,
  value: [operatorName, phoneEncrypt(operatorPhone)].filter(Boolean).join(' '),
  type: operatorPhone ? 'phone' : undefined,
  telPhone: operatorPhone,
});
