import { useRef } from 'react';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { SitePerson } from '../siteRecord/siteRows';

/**
 * Offers people whom an order knows on its site, as long as nothing is typed:
 * `onChangeListener={{ contactName: suggest, contactPhone: suggest }}`.
 */
export function useContactSuggestions<Person extends SitePerson>(
  load: () => Promise<Person[]>,
  onPick: (person: Person) => void,
) {
  const known = useRef<Person[]>([]);
  const find = async () => {
    // Nobody has to wait for them, nor hear that they didn't come.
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
