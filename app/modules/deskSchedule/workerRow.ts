import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { phoneEncrypt } from '@/services/formats';
import type { SheetOperator } from './DeskScheduleBaseInfo';

/** The machine operator's name and phone number. The number is partly hidden, but pressing it makes the call. */
export const workerRow = (name: string, { operatorName, operatorPhone }: SheetOperator): InfoCardItem => ({
  name,
  value: [operatorName, phoneEncrypt(operatorPhone)].filter(Boolean).join(' '),
  type: operatorPhone ? 'phone' : undefined,
  telPhone: operatorPhone,
});
