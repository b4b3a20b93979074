import type { VyInputProps } from '@/VyComponent/base/VyInput';
import type { FieldRule } from '../fields';

type Keyboard = Pick<VyInputProps, 'keyboardType' | 'autoCapitalize'>;

const keyboards: Record<NonNullable<FieldRule['type']>, Keyboard> = {
  number: { keyboardType: 'numeric' },
  integer: { keyboardType: 'numeric' },
  digit: { keyboardType: 'number-pad' },
  phone: { keyboardType: 'phone-pad' },
  front_phone: { keyboardType: 'phone-pad' },
  unifiedSocialCreditCode: { autoCapitalize: 'characters' },
  idCard: { autoCapitalize: 'characters' },
};

/** The keyboard that suits a field's rules. */
export function keyboardOf(rules: readonly FieldRule[] = []): Keyboard {
  const type = rules.find(rule => rule.type)?.type;
  return type ? keyboards[type] : {};
}
