import type { Option } from './Option';
import type { WidgetProps } from '../fields';
import { RadioButton } from './RadioButton';

interface FormRadioProps extends WidgetProps<unknown> {
  options?: readonly Option[];
  defaultValue?: unknown;
  /** "radioButton" draws chips, anything else dots. */
  type?: string;
  /** Label field of the options. */
  itemKey?: string;
}

export function FormRadio({
  value,
  defaultValue,
  options,
  type,
  itemKey,
  disabled,
  onChange,
}: FormRadioProps) {
  return (
    <RadioButton
      style={IN_FORM}
      data={options}
      defaultValue={value ?? defaultValue}
      type={type}
      itemKey={itemKey}
      disabled={disabled}
      onChange={chosen => onChange?.(chosen)}
    />
  );
}

/** The row has a hairline of its own. */
const IN_FORM = { flex: 1, borderBottomWidth: 0 };
