import { useRef } from 'react';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { SitePerson } from '../siteRecord/siteRows';

/**
 * Suggests the contacts that an order has on its site, as long as the field is empty:
 * `onChangeListener={{ contactName: suggest, contactPhone: suggest }}`.
 */
export function useContactSuggestions<Person extends SitePerson>(
  load: () => Promise<Person[]>,
  onPick: (person: Person) => void,
) {
  const known = useRef<Person[]>([]);
  const find = async () => {
    // These are only suggestions, so a failure isn't reported.
    if (!known.current.length) known.current = await load().catch(() => []);
    return known.current;
  };
  const suggest = useSuggestions<Person>({
    text: ({ firstContactsName, firstContactsPhone }) =>
      [firstContactsName, firstContactsPhone].filter(Boolean).join('，'),
    onPick,
    pause: 500,
  });
  return (text: string, popup: Partial<SuggestionPopup>): void => void suggest(!text && find, popup);
}
