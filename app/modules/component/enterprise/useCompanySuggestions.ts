import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { isSearchable } from './isSearchable';
import { type Company, findCompanies } from './registry';

/** Offers companies of the public registry while a name is typed: `onChangeListener={{ name: suggest }}`. */
export function useCompanySuggestions(onPick: (company: Company) => void) {
  const suggest = useSuggestions<Company>({ text: ({ name }) => name, onPick });
  return (name: string, popup: Partial<SuggestionPopup>): void =>
    void suggest(isSearchable(name) && (() => findCompanies(name)), popup);
}
