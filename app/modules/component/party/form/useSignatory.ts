import { mapValues, pickBy } from 'es-toolkit';
import type { RefObject } from 'react';
import { api } from '@/api/api';
import type { PagedResult, PagedQuery } from '@/api/Calls';
import { messageOf } from '@/api/messageOf';
import type { FormHandle } from '@/form/FormStore';
import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useSuggestions } from '@/form/texts/useSuggestions';
import { phoneEncrypt } from '@/services/formats';
import { useDeviceEvent } from '@/kit/screen/useDeviceEvent';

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

/** The fields of a signer; beside them the form holds whom it was filled in with, as `signer`. */
export const signerValues = (signer?: Signatory) => ({
  signer,
  contractSignerName: signer?.name,
  contractSignerPhone: signer?.mobile,
  contractSignerIdNumber: signer?.idCardNumber,
});

type SignerValues = Partial<ReturnType<typeof signerValues>>;

/** What was missing and is added is no other. A server may write digits as a number. */
const isDifferent = (text: string | number = '', known: string | number = '') =>
  !!known && String(text).trim() !== String(known).trim();

/**
 * Whether the fields speak of the person that they were filled in with. Another phone or a corrected name is no other
 * person; both at once are, as is another identity number.
 */
function isSamePerson({ name, mobile, idCardNumber }: Signatory, values: SignerValues): boolean {
  const { contractSignerName, contractSignerPhone, contractSignerIdNumber } = values;
  const hasOtherNumber = isDifferent(contractSignerIdNumber, idCardNumber);
  if (!isDifferent(contractSignerName, name)) return !contractSignerIdNumber || !hasOtherNumber;
  return !!(mobile || idCardNumber) && !isDifferent(contractSignerPhone, mobile) && !hasOtherNumber;
}

/** What is sent of who signs. Without an id the server finds out who it is; with one it changes what is known of them. */
export const signerRequest = ({ signer, ...values }: SignerValues) => ({
  contractSignerId: signer && isSamePerson(signer, values) ? signer.id : undefined,
  contractSignerName: values.contractSignerName?.trim(),
});

const searchSigners = async (fields: Partial<Signatory>) => (await api.signer.page(fields))?.records ?? [];

/** Warns when a number belongs to somebody else, who has another name. */
async function validateDuplicateSignatory(form: FormHandle, fields: Partial<Signatory>): Promise<void> {
  try {
    const [known] = await searchSigners(fields);
    // What the form says by now counts.
    const { contractSignerId, contractSignerName } = signerRequest(form.getData());
    if (known && known.id !== contractSignerId && known.name !== contractSignerName) $toast('该签署人已存在');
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

    /** Whoever was picked goes with another name, or without a phone. What was typed since stays. */
    onBlur(field: string, value: unknown): void {
      const text = String(value).trim();
      const values: SignerValues = form.current.getData();
      const { signer } = values;
      const isPhone = field === 'contractSignerPhone';
      const isReplaced =
        (field === 'contractSignerName' && isDifferent(text, signer?.name)) ||
        (isPhone && !text && isDifferent(text, signer?.mobile));
      if (signer?.isPicked && isReplaced) {
        const filledIn = pickBy(signerValues(signer), (value, key) => value === values[key]);
        form.current.setData(mapValues(filledIn, () => undefined));
      }
      if (field === 'contractSignerIdNumber' && text.length === ID_NUMBER) {
        void validateDuplicateSignatory(form.current, { idCardNumber: text });
      }
      if (isPhone && signer?.isPicked && text.length === MOBILE) {
        void validateDuplicateSignatory(form.current, { mobile: text });
      }
    },
  };
}
