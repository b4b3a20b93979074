import type { InfoCardItem } from '@/kit/InfoCard/InfoCardItem';
import { phoneEncrypt } from '@/services/formats';
import type { SheetOperator } from './DeskScheduleBaseInfo';

/** Who worked with the machine. A press calls the number, of which only a part is shown. */
export const workerRow = (name: string, { operatorName, operatorPhone }: SheetOperator): InfoCardItem => ({
  name,
  value: [operatorName, phoneEncrypt(operatorPhone)].filter(Boolean).join(' '),
  type: operatorPhone ? 'phone' : undefined,
  telPhone: operatorPhone,
});
