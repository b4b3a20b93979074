import type { RefObject } from 'react';
import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import type { FormHandle } from '@/form/HeldValues';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { phoneEncrypt } from '@/services/formats';
import { useDeviceEvent } from '../../screen/useDeviceEvent';

declare module '@/api/Calls' {
  interface Calls {
    'signer.page': (
      query: PagedQuery & { name?: string; mobile?: string; idCardNumber?: string },
    ) => PagedResult<Signatory>;
  }
}

/** Somebody who signs for a party, as the server knows them. */
export interface Signatory {
  id?: string;
  name: string;
  mobile?: string;
  idCardNumber?: string;
  realNameAuth?: string;
  /** Chosen among those known, who then filled in all of the signer's fields. */
  isPicked?: boolean;
}

/** The fields that known signers are looked up by, and from how many characters on. */
const SEARCHES: Partial<Record<string, { key: 'name' | 'mobile'; minLength: number }>> = {
  contractSignerName: { key: 'name', minLength: 1 },
  contractSignerPhone: { key: 'mobile', minLength: 3 },
};

/** Length of a mobile number and of an identity card's number. */
const MOBILE = 11;
const ID_NUMBER = 18;

/** The fields of a signer; beside them the form holds who it is, as `signer`. */
export const signerValues = (signer?: Signatory) => ({
  signer,
  contractSignerId: signer?.id,
  contractSignerName: signer?.name,
  contractSignerPhone: signer?.mobile,
  contractSignerIdNumber: signer?.idCardNumber,
});

/** The server finds out who it is. */
const NOBODY_KNOWN = { signer: undefined, contractSignerId: undefined };

const searchSigners = async (fields: Partial<Signatory>) => (await api.signer.page(fields))?.records ?? [];

/** Warns when a number belongs to somebody of another name. */
async function validateDuplicateSignatory(
  name: string | undefined,
  fields: Partial<Signatory>,
): Promise<void> {
  try {
    const [known] = await searchSigners(fields);
    if (known && known.name !== name?.trim()) $toast('该签署人已存在');
  } catch (error) {
    $toast(messageOf(error));
  }
}

/** Who signs for the party: known people are offered while the user types, and fill in all of their fields. */
export function useSignatory(form: RefObject<FormHandle>) {
  const suggest = useSuggestions<Signatory>({
    text: ({ name, mobile }) => [name, phoneEncrypt(mobile)].filter(Boolean).join('，'),
    onPick: signer => form.current.setData(signerValues({ ...signer, isPicked: true })),
  });
  useDeviceEvent('signerSelect', ({ id, signerName, signerPhone, signerIdNumber }) =>
    form.current.setData(
      signerValues({
        id,
        name: signerName,
        mobile: signerPhone,
        idCardNumber: signerIdNumber,
        isPicked: true,
      }),
    ),
  );

  return {
    onChange(field: string, value: unknown, popup: Partial<SuggestionPopup>): void {
      const search = SEARCHES[field];
      if (!search || !popup.showPopup) return;
      const text = value as string;
      void suggest(text.length >= search.minLength && (() => searchSigners({ [search.key]: text })), popup);
    },

    /** Another name or identity number is somebody else, whom the known person's id would rename. Another phone isn't. */
    onBlur(field: string, value: unknown): void {
      const text = String(value).trim();
      const { signer, contractSignerName } = form.current.getData() as {
        signer?: Signatory;
        contractSignerName?: string;
      };
      const isOther = (known?: string) => !!known && text !== known;
      const isEmptied = !text && signer?.isPicked && isOther(signer.mobile);
      if (field === 'contractSignerName' && isOther(signer?.name)) {
        form.current.setData({ ...(signer?.isPicked && signerValues()), ...NOBODY_KNOWN, [field]: text });
      }
      if (field === 'contractSignerPhone' && isEmptied) form.current.setData(signerValues());
      if (field === 'contractSignerIdNumber' && text && isOther(signer?.idCardNumber)) {
        form.current.setData(NOBODY_KNOWN);
      }
      if (field === 'contractSignerIdNumber' && text.length === ID_NUMBER) {
        void validateDuplicateSignatory(contractSignerName, { idCardNumber: text });
      }
      if (field === 'contractSignerPhone' && signer?.isPicked && text.length === MOBILE) {
        void validateDuplicateSignatory(contractSignerName, { mobile: text });
      }
    },
  };
}
