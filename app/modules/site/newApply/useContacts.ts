import type { RefObject } from 'react';
import type { FormHandle } from '@/form/FormStore';
import { useContactSuggestions } from '@/modules/component/signers/useContactSuggestions';
import type { SitePerson } from '@/modules/component/siteRecord/siteRows';

/** Suggests contacts who can receive machines, or hand them over. Picking one fills in both name and phone. */
export function useContacts(form: RefObject<FormHandle>, load: () => Promise<SitePerson[]>) {
  const offer = useContactSuggestions(load, ({ firstContactsName, firstContactsPhone }) =>
    form.current.setData({ firstContactsName, firstContactsPhone }),
  );
  return { firstContactsName: offer, firstContactsPhone: offer };
}
