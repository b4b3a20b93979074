import { api } from '@/api/api';
import { isRefusal } from '@/api/ApiError';

/** A customer may be seen by their BD's region only. A lost connection doesn't say so. */
export const isSeen = (id: string): Promise<boolean> =>
  api.customer.detailsNew({ id }).then(
    () => true,
    failure => !isRefusal(failure),
  );
