import { useRef } from 'react';
import { api } from '@/api/api';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import type { SiteContact } from './SiteContact';

/**
 * Offers whom an order knows on its site, as long as nothing is typed:
 * `onChangeListener={{ contactName: suggest, contactPhone: suggest }}`.
 */
export function useContactSuggestions(
  customerOrderId: string | undefined,
  onPick: (contact: SiteContact) => void,
) {
  const known = useRef<SiteContact[]>([]);
  const find = async () => {
    // Nobody has to wait for them, nor hear that they didn't come.
    if (!known.current.length) {
      known.current = await api.enter.firstContract({ customerOrderId }).catch(() => []);
    }
    return known.current;
  };
  const suggest = useSuggestions<SiteContact>({
    text: ({ firstContactsName, firstContactsPhone }) => `${firstContactsName}，${firstContactsPhone}`,
    onPick,
    pause: 500,
  });
  return (text: string, popup: Partial<SuggestionPopup>): void => void suggest(!text && find, popup);
}
