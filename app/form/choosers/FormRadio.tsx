import { ChosenRow } from '../ChosenRow';
import type { WidgetProps } from '../fields';
import { type Option, read, textOf } from './Option';
import { RadioButton } from './RadioButton';
import { type ListLoader, useServerList } from './useServerList';

interface FormRadioProps extends WidgetProps<unknown> {
  options?: readonly Option[];
  defaultValue?: unknown;
  /** "radioButton" shows chips, anything else circles. */
  type?: string;
  /** The properties of an option that hold its label and its value. */
  itemKey?: string;
  itemValue?: string;
  /** Loads the options, as in `FormPicker`. */
  load?: ListLoader<Option>;
  query?: object;
}

export function FormRadio({
  title,
  value,
  defaultValue,
  options,
  type,
  itemKey,
  itemValue = 'value',
  load,
  query,
  disabled,
  onChange,
}: FormRadioProps) {
  const { list, hasFailed, isWaiting, loadList } = useServerList(load, query);
  const data = (options ?? list)?.map(option =>
    typeof option === 'object'
      ? { label: textOf(option, itemKey ?? 'label'), value: read(option, itemValue) ?? option }
      : option,
  );
  if (hasFailed && !options) {
    return (
      <ChosenRow
        title={title}
        text=""
        placeholder="选项加载失败，点击重试"
        disabled={disabled}
        busy={isWaiting}
        onPress={() => void loadList()}
      />
    );
  }
  return (
    <RadioButton
      title={title}
      style={IN_FORM}
      data={data}
      defaultValue={value ?? defaultValue}
      type={type}
      disabled={disabled}
      onChange={chosen => onChange?.(chosen)}
    />
  );
}

/** The form's row already has a hairline. */
const IN_FORM = { flex: 1, borderBottomWidth: 0 };
