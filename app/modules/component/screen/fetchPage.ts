import type { RequestFunction } from '@/api/fetchFactory';
import { messageOf } from '@/api/messageOf';
import { toList } from '@/api/soundReply';
import type { OnFetch } from '@/VyComponent/base/list/PagedRows';

interface PagedResult<Row> {
  records?: Row[];
  totalPages?: number;
  totalElements?: number;
}

/** Brings a list its rows from an endpoint, which answers page by page or with all rows at once. */
export const fetchPage =
  <Row extends object>(load: RequestFunction, query?: object): OnFetch<Row> =>
  async (page, done, fail, size) => {
    try {
      const result = await load<PagedResult<Row> | Row[] | undefined>({ page, size, ...query });
      if (Array.isArray(result)) done(result, 1, result.length);
      else done(toList<Row>(result?.records), result?.totalPages, result?.totalElements);
    } catch (error) {
      fail({ message: messageOf(error) });
    }
  };
