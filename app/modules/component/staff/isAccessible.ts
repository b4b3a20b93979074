import { isRefusal } from '@/api/ApiError';

/**
 * Whether the user can still open a record that now belongs to another BD, who may work in another region. A network
 * failure doesn't count as a no.
 */
export const isAccessible = (record: Promise<unknown>): Promise<boolean> =>
  record.then(
    () => true,
    failure => !isRefusal(failure),
  );
