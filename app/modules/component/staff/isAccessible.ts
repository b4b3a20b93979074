import { isRefusal } from '@/api/ApiError';

/** Whether a record of another BD still opens: their region may be the only one to see it. A lost connection doesn't say so. */
export const isAccessible = (record: Promise<unknown>): Promise<boolean> =>
  record.then(
    () => true,
    failure => !isRefusal(failure),
  );
