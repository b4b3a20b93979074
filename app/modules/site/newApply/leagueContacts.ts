import type { SitePerson } from '@/modules/component/siteRecord/siteRows';
import type { LeagueContact } from '../records/NewEnterApply';

/** A joint venture's order brings its contacts along, under names of its own. */
export const leagueContacts = ({ contactsList }: { contactsList?: LeagueContact[] }): Promise<SitePerson[]> =>
  Promise.resolve(
    (contactsList ?? []).map(({ contactsName, contactsPhone }) => ({
      firstContactsName: contactsName,
      firstContactsPhone: contactsPhone,
    })),
  );
