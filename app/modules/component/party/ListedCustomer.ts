import type { PagedResult, PagedQuery } from '@/api/Calls';
import type { LetterGroup, LetterQuery } from '@/kit/choosing/LetterGroup';
import type { PartyNature } from './partyCodes';

declare module '@/api/Calls' {
  interface Calls {
    'customer.selectGroupList': (query: LetterQuery) => LetterGroup<ListedCustomer>[];
    'customer.customerSelectList': (query: ChoiceQuery) => PagedResult<ListedCustomer>;
    /** Enterprises that can take over a person's order. */
    'customer.customerTransferSelectList': (
      query: ChoiceQuery & { sourceCustomerOrderId?: string },
    ) => PagedResult<ListedCustomer>;
    'common.getCustomerData': (query: { nature?: PartyNature }) => ListedCustomer[];
  }
}

interface ChoiceQuery extends PagedQuery {
  condition?: string;
  nature?: PartyNature;
}

/** A customer in the lists that forms offer to choose from. */
export interface ListedCustomer {
  id: string;
  name: string;
  code?: string;
  nature?: PartyNature;
  contacts?: string;
  phone?: string;
  contractSignerName?: string;
  contractSignerPhone?: string;
  unifiedSocialCreditCode?: string;
  address?: string;
  salesBdName?: string;
}
