import type { SuggestionPopup } from '@/form/texts/Suggestions';
import { useDeviceEvent } from '../../screen/useDeviceEvent';
import { usePartyForm } from './PartyForm';
import { type Signatory, useSignatory } from './useSignatory';

/** The fields that known signers are looked up by, and from how many characters on. */
const SEARCHES: Partial<Record<string, { key: 'name' | 'mobile'; minLength: number }>> = {
  contractSignerName: { key: 'name', minLength: 1 },
  contractSignerPhone: { key: 'mobile', minLength: 3 },
};

/** Length of a mobile number and of an identity card's number. */
const MOBILE = 11;
const ID_NUMBER = 18;

/** Who signs for the party: known people are offered while the user types, and fill in all of their fields. */
export function useSignerFields() {
  const { fill, valuesOf } = usePartyForm();
  const take = ({ id, name, mobile, idCardNumber }: Partial<Signatory>) =>
    fill('base', {
      contractSignerId: id,
      contractSignerName: name,
      contractSignerPhone: mobile,
      contractSignerIdNumber: idCardNumber,
    });
  const { signatory, setSignatory, hasSignatoryVerified, onSignatoryChange, validateDuplicateSignatory } =
    useSignatory(take);
  useDeviceEvent('signerSelect', ({ id, signerName, signerPhone, signerIdNumber }) => {
    setSignatory(undefined);
    take({ id, name: signerName, mobile: signerPhone, idCardNumber: signerIdNumber });
  });

  const forget = () => {
    setSignatory(undefined);
    take({});
  };

  const onChange = (field: string, value: unknown, popup: Partial<SuggestionPopup>) => {
    const search = SEARCHES[field];
    if (search) onSignatoryChange({ ...search, value: value as string, ...popup });
  };

  const onBlur = (field: string, value: unknown) => {
    const text = value as string;
    const name = valuesOf('base').contractSignerName;
    if (field === 'contractSignerIdNumber' && text.length === ID_NUMBER) {
      void validateDuplicateSignatory(name, { idCardNumber: text });
    }
    if (!signatory) return;
    if (field === 'contractSignerName' && (!text || (hasSignatoryVerified && text !== signatory.name))) {
      forget();
    } else if (field === 'contractSignerPhone') {
      if (!text) forget();
      else if (text.length === MOBILE) void validateDuplicateSignatory(name, { mobile: text });
    }
  };

  return { hasSignatoryVerified, onChange, onBlur };
}
