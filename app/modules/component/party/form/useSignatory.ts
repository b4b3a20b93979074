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
    ) => PagedResult<KnownSigner>;
  }
}

/** The signer of a party, as the server knows them. */
export interface KnownSigner {
  id?: string;
  name: string;
  mobile?: string;
  idCardNumber?: string;
  realNameAuth?: string;
  /** Picked from the suggestions, which has filled in all of the signer's fields. */
  isPicked?: boolean;
}

/** The fields in which known signers are suggested, and the number of characters that this needs. */
const SEARCHES: Partial<Record<string, { key: 'name' | 'mobile'; minLength: number }>> = {
  contractSignerName: { key: 'name', minLength: 1 },
  contractSignerPhone: { key: 'mobile', minLength: 3 },
};

/** The lengths of a mobile number and of an identity card's number. */
const MOBILE = 11;
const ID_NUMBER = 18;

/** The form's values for a signer. `signer` remembers whose data the fields were filled in with. */
export const signerValues = (signer?: KnownSigner) => ({
  signer,
  contractSignerName: signer?.name,
  contractSignerPhone: signer?.mobile,
  contractSignerIdNumber: signer?.idCardNumber,
});

export type SignerValues = Partial<ReturnType<typeof signerValues>>;

/**
 * Whether a text differs from the known value. Adding a missing value doesn't count. The server may send digits as a
 * number.
 */
const isDifferent = (text: string | number = '', known: string | number = '') =>
  !!known && String(text).trim() !== String(known).trim();

/**
 * Whether the fields still describe the person whose data they were filled in with. Changing either the name or the
 * phone number is a correction. Changing both, or the identity number, makes it somebody else.
 */
function isSamePerson({ name, mobile, idCardNumber }: KnownSigner, values: SignerValues): boolean {
  const { contractSignerName, contractSignerPhone, contractSignerIdNumber } = values;
  const hasOtherNumber = isDifferent(contractSignerIdNumber, idCardNumber);
  if (!isDifferent(contractSignerName, name)) return !contractSignerIdNumber || !hasOtherNumber;
  return !!(mobile || idCardNumber) && !isDifferent(contractSignerPhone, mobile) && !hasOtherNumber;
}

/**
 * The request's fields for the signer. With an id, the server updates that signer. Without one, it looks for a known
 * signer, or adds a new one.
 */
export const signerRequest = ({ signer, ...values }: SignerValues) => ({
  contractSignerId: signer && isSamePerson(signer, values) ? signer.id : undefined,
  contractSignerName: values.contractSignerName,
});

const searchSigners = async (fields: Partial<KnownSigner>) => (await api.signer.page(fields))?.records ?? [];

/** Warns if a number belongs to somebody with another name. */
async function validateDuplicateSignatory(form: FormHandle, fields: Partial<KnownSigner>): Promise<void> {
  try {
    const [known] = await searchSigners(fields);
    // The user may have changed the form during the request.
    const { contractSignerId, contractSignerName } = signerRequest(form.getData());
    if (known && known.id !== contractSignerId && known.name !== contractSignerName) $toast('该签署人已存在');
  } catch (error) {
    $toast(messageOf(error));
  }
}

/** Suggests known signers while the user types, and fills in the data of the one that is picked. */
export function useSignatory(form: RefObject<FormHandle>) {
  const suggest = useSuggestions<KnownSigner>({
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

    /**
     * Changing the name of a picked signer, or deleting their phone number, clears their data. What the user has typed
     * since then is kept.
     */
    onBlur(field: string, value: unknown): void {
      const text = String(value).trim();
      const values: SignerValues = form.current.getData();
      const { signer } = values;
      const isPhone = field === 'contractSignerPhone';
      const isReplaced =
        (field === 'contractSignerName' && isDifferent(text, signer?.name)) ||
        (isPhone && !text && isDifferent(text, signer?.mobile));
      if (signer?.isPicked && isReplaced) {
        const filledIn = pickBy(
          form.current.submittedOf(signerValues(signer)),
          (value, key) => value === values[key as keyof SignerValues],
        );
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
