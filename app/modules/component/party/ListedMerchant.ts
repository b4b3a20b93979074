import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';
import type { PartyNature } from './partyCodes';

declare module '@/api/Calls' {
  interface Calls {
    'merchant.selectGroupList': (query: LetterQuery) => LetterGroup<ListedMerchant>[];
    'common.getTenantList': (
      query: PagedQuery & { tenantName?: string; property?: PartyNature },
    ) => PagedResult<ListedMerchant>;
  }
}

/** A merchant in the lists that forms offer to choose from. */
export interface ListedMerchant {
  tenantId: string;
  tenantName: string;
  property?: PartyNature;
  contacts?: string;
  phone?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  merchantsBdName?: string;
  provinceName?: string;
  cityName?: string;
  address?: string;
  longAddress?: string;
}
