import { debounce } from 'es-toolkit';
import { useEffect, useMemo, useRef, useState } from 'react';
import { api } from '@/api/api';
import type { SuggestionPopup } from '@/form/Suggestions';
import { phoneEncrypt } from '@/services/formats';
import { latest } from '@/services/latest';
import { VyText } from '@/VyComponent/base/VyText';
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

const PAUSE = 1000;

const searchSigners = async (fields: Partial<Signatory>) =>
  (await api.signer.page<{ records?: Signatory[] }>(fields))?.records ?? [];

/** Looks up known signers while the user types, and offers them under the field. */
export function useSignatory(onSelect: (signatory: Signatory) => void) {
  const [signatory, setSignatory] = useState<Signatory>();
  const select = useRef(onSelect);
  select.current = onSelect;

  const onSignatoryChange = useMemo(() => {
    const begin = latest();
    return debounce(async ({ key, value, minLength, showPopup, hidePopup }: Search) => {
      const isNewest = begin();
      if (value.length < minLength) return hidePopup?.();
      try {
        const found = await searchSigners({ [key]: value });
        if (!isNewest()) return;
        if (found.length === 0) return hidePopup?.();
        showPopup?.({
          data: found,
          renderItem: ({ item }) => (
            <VyText selectable={false}>{`${item.name}，${phoneEncrypt(item.mobile)}`}</VyText>
          ),
          onItemPress: ({ item }) => {
            setSignatory(item);
            select.current(item);
          },
        });
      } catch (error) {
        hidePopup?.();
        $toast(messageOf(error));
      }
    }, PAUSE);
  }, []);
  useEffect(() => () => onSignatoryChange.cancel(), [onSignatoryChange]);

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
