import { Picker, type PickerProps } from './Picker';

interface EnterpriseFieldProps extends Omit<PickerProps, 'onChange' | 'onPress'> {
  /** Called with the chosen enterprise, or with an empty object when the field is cleared. */
  onChange: (enterprise: object) => void;
}

/**
 * A field to choose an enterprise, which users find by its name.
 * @deprecated Use a field of the type `record`, as `partyFields.ts` does.
 */
export const EnterpriseField = ({ onChange, ...picker }: EnterpriseFieldProps) => (
  <Picker
    labelKey="name"
    {...picker}
    onChange={() => onChange({})}
    onPress={() => $navigate('EnterprisePicker', { onSelect: enterprise => onChange({ ...enterprise }) })}
  />
);
