import type { SitePerson } from '@/modules/component/siteRecord/siteRows';
import type { LeagueContact } from '../records/NewEnterApply';

/** The contacts of a joint venture's order. They come with the order, under other field names. */
export const leagueContacts = ({ contactsList }: { contactsList?: LeagueContact[] }): Promise<SitePerson[]> =>
  Promise.resolve(
    (contactsList ?? []).map(({ contactsName, contactsPhone }) => ({
      firstContactsName: contactsName,
      firstContactsPhone: contactsPhone,
    })),
  );
