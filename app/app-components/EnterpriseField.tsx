import { Picker, type PickerProps } from './Picker';

interface EnterpriseFieldProps extends Omit<PickerProps, 'onChange' | 'onPress'> {
  /** Gets the enterprise, or an empty record when it is taken out. */
  onChange: (enterprise: object) => void;
}

/** A field for an enterprise, which is found by its name. */
export const EnterpriseField = ({ onChange, ...picker }: EnterpriseFieldProps) => (
  <Picker
    labelKey="name"
    {...picker}
    onChange={() => onChange({})}
    onPress={() => $navigate('EnterprisePicker', { onSelect: enterprise => onChange({ ...enterprise }) })}
  />
);
