import type { SuggestionPopup } from '@/form/Suggestions';
import { type PartySection, usePartyForm } from './PartyForm';
import { type Signatory, useSignatory } from './useSignatory';

const SECTION: PartySection = 'base';
const NOBODY = {
  contractSignerId: undefined,
  contractSignerName: undefined,
  contractSignerPhone: undefined,
  contractSignerIdNumber: undefined,
};

/** Length of a mobile number and of an identity card's number. */
const MOBILE = 11;
const ID_NUMBER = 18;

/** Who signs for the party: known people are offered while the user types, and fill in all of their fields. */
export function useSignerFields() {
  const { fill, valuesOf } = usePartyForm();
  const take = ({ id, name, mobile, idCardNumber }: Signatory) =>
    fill(SECTION, {
      contractSignerId: id,
      contractSignerName: name,
      contractSignerPhone: mobile,
      contractSignerIdNumber: idCardNumber,
    });
  const { signatory, setSignatory, hasSignatoryVerified, onSignatoryChange, validateDuplicateSignatory } =
    useSignatory(take);

  const forget = () => {
    setSignatory(undefined);
    fill(SECTION, NOBODY);
  };

  const onChange = (field: string, value: unknown, popup: Partial<SuggestionPopup>) => {
    const text = typeof value === 'string' ? value : '';
    if (field === 'contractSignerName') {
      onSignatoryChange({ key: 'name', value: text, minLength: 1, ...popup });
    } else if (field === 'contractSignerPhone') {
      onSignatoryChange({ key: 'mobile', value: text, minLength: 3, ...popup });
    }
  };

  const onBlur = (field: string, value: unknown) => {
    const text = typeof value === 'string' ? value : '';
    const name = valuesOf(SECTION).contractSignerName;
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
