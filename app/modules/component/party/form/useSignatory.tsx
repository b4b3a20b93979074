import { useState } from 'react';
import { api } from '@/api/api';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { phoneEncrypt } from '@/services/formats';
import { messageOf } from '../../screen/runTask';
import { hasVerified } from '../partyCodes';

/** Somebody who signs for a party, as the server knows them. */
export interface Signatory {
  id: string;
  name: string;
  mobile: string;
  idCardNumber?: string;
  realNameAuth?: string;
}

interface Search extends Partial<SuggestionPopup> {
  key: 'name' | 'mobile';
  value: string;
  minLength: number;
}

const searchSigners = async (fields: Partial<Signatory>) =>
  (await api.signer.page<{ records?: Signatory[] }>(fields))?.records ?? [];

/** Looks up known signers while the user types, and offers them under the field. */
export function useSignatory(onSelect: (signatory: Signatory) => void) {
  const [signatory, setSignatory] = useState<Signatory>();
  const suggest = useSuggestions<Signatory>({
    text: ({ name, mobile }) => `${name}，${phoneEncrypt(mobile)}`,
    onPick: picked => {
      setSignatory(picked);
      onSelect(picked);
    },
  });
  const onSignatoryChange = ({ key, value, minLength, ...popup }: Search) =>
    void suggest(value.length >= minLength && (() => searchSigners({ [key]: value })), popup);

  /** Warns when the number belongs to somebody of another name. */
  const validateDuplicateSignatory = async (name: unknown, fields: Partial<Signatory>) => {
    try {
      const [known] = await searchSigners(fields);
      if (known && known.name !== name) $toast('该签署人已存在');
    } catch (error) {
      $toast(messageOf(error));
    }
  };

  return {
    signatory,
    setSignatory,
    hasSignatoryVerified: hasVerified(signatory?.realNameAuth),
    onSignatoryChange,
    validateDuplicateSignatory,
  };
}
