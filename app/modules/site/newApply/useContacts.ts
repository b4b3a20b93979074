import { type RefObject, useRef } from 'react';
import type { FormHandle } from '@/form/HeldValues';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { SitePerson } from '@/modules/component/siteRecord/siteRows';

/**
 * Offers who has received machines before while name or phone are still empty. One choice fills in both:
 * `onChangeListener={useContacts(form, load)}`.
 */
export function useContacts(form: RefObject<FormHandle>, load: () => Promise<SitePerson[]>) {
  const known = useRef<SitePerson[]>([]);
  const find = async () => {
    // Without them there is nothing to offer, and nothing to tell.
    if (!known.current.length) known.current = await load().catch(() => []);
    return known.current;
  };
  const suggest = useSuggestions<SitePerson>({
    text: ({ firstContactsName, firstContactsPhone }) => `${firstContactsName}，${firstContactsPhone}`,
    onPick: ({ firstContactsName, firstContactsPhone }) =>
      form.current.setData({ firstContactsName, firstContactsPhone }),
    pause: 500,
    count: 5,
  });
  const offer = (text: string, popup: SuggestionPopup) => void suggest(!text && find, popup);
  return { firstContactsName: offer, firstContactsPhone: offer };
}
