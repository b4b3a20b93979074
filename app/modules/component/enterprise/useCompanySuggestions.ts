import type { RefObject } from 'react';
import type { FormHandle } from '@/form/FormStore';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { isSearchable } from './isSearchable';
import { type RegistryEnterprise, findCompanies } from './registry';

/**
 * Suggests companies of the public registry while a name is typed, and fills in the data of the one that is picked:
 * `onChangeListener={{ name: suggest }}`.
 */
export function useCompanySuggestions(
  form: RefObject<Pick<FormHandle, 'change' | 'setData'>>,
  onPick?: (company: RegistryEnterprise) => void,
) {
  const suggest = useSuggestions<RegistryEnterprise>({
    text: ({ name }) => name,
    onPick: company => {
      const { name, creditNo, operName } = company;
      form.current.setData({ unifiedSocialCreditCode: creditNo, legalPerson: operName });
      form.current.change('name', name);
      onPick?.(company);
    },
  });
  return (name: string, popup: Partial<SuggestionPopup>): void =>
    void suggest(isSearchable(name) && (() => findCompanies(name)), popup);
}
