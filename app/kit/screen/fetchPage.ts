import type { ListCall, PagedResult } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/normalizeReply';
import type { OnFetch } from '@/VyComponent/base/list/PagedRows';

/** Lets a list load its rows from an endpoint, whether that is paginated or returns all rows at once. */
export const fetchPage =
  <Row extends object, Query extends object>(
    load: ListCall<Row, Query>,
    query?: Partial<Query>,
  ): OnFetch<Row> =>
  async (page, done, fail, size) => {
    try {
      const result: Partial<PagedResult<Row>> | Row[] | undefined = await load({
        page,
        size,
        ...query,
      } as Query);
      if (Array.isArray(result)) done(result, 1, result.length);
      else done(toList<Row>(result?.records), result?.totalPages, result?.totalElements);
    } catch (error) {
      fail({ message: messageOf(error) });
    }
  };
