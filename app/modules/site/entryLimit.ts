import type { FormValues } from '@/form/fields';
import { userStore } from '@/stores/userStore';

/**
 * The server accepts no entries before a certain day. If the user picks an earlier time, that day replaces it, and a
 * toast says so: `preEntryTime: { …, sets: entryLimit('preEntryTime') }`
 */
export const entryLimit =
  (field: string) =>
  (time: unknown): FormValues | undefined => {
    const { enterLimitDate } = userStore;
    if (typeof time !== 'string' || !time || time >= enterLimitDate) return undefined;
    const [year, month, day] = enterLimitDate.split(/\D/).map(Number);
    $toast(`系统只接受${year}年${month}月${day}日及之后的进场`);
    return { [field]: enterLimitDate };
  };
