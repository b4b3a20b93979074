import { isEqual } from 'es-toolkit';
import { useRef } from 'react';
import { endOf } from '@/services/trees/path';
import type { PictureName } from '@/VyComponent/common/images/images';
import { ChosenRow } from '../ChosenRow';
import type { WidgetProps } from '../fields';
import type { CascadeFields } from './cascade';
import { CascadeSelectModal } from './CascadeSelectModal';
import { valueOf } from './chosenOptions';
import type { Option } from './Option';
import { OptionSelectModal } from './OptionSelectModal';
import { canBeCleared, pickedLabel, withLabelAndValue } from './pickedOption';
import type { SheetHandle } from './usePopup';
import { type ListLoader, useServerList } from './useServerList';

interface FormPickerProps extends WidgetProps<unknown, object | null>, CascadeFields {
  options?: readonly Option[];
  /** Loads the options if `options` isn't given. It can be an endpoint. */
  load?: ListLoader<Option>;
  /** The argument of `load`. When it changes, the options are reloaded. */
  query?: object;
  placeholder?: string;
  /** "multi" for a tree. With "multipleColumns", it lets the user choose several entries. */
  type?: 'normal' | 'multi';
  /** "multiple" for several options, "multipleColumns" for two columns. */
  pickerType?: 'multiple' | 'multipleColumns';
  /** The maximum number of options with "multiple". */
  maxSize?: number;
  /** Shown instead of the chosen option's label, and as the placeholder. */
  showText?: string;
  numberOfLines?: number;
  allowClear?: boolean;
  /** Reports a choice even if that option was already chosen, so that dependent fields are set again. */
  repeats?: boolean;
  rightIcon?: PictureName;
  /** A press always calls `pickClickListener`, even if there are options. */
  selfOption?: boolean;
  /** Called when a picker without options is pressed: its value is chosen on another screen. */
  pickClickListener?: (field: string, value: unknown) => void;
  defaultValue?: unknown;
}

/** A field that is filled from a list of options. */
export function FormPicker({
  field = '',
  title = '',
  value,
  load,
  query,
  options: given,
  placeholder,
  type,
  pickerType,
  maxSize,
  showText,
  numberOfLines,
  allowClear = true,
  repeats = false,
  disabled = false,
  rightIcon,
  selfOption = false,
  pickClickListener,
  defaultValue,
  onChange,
  ...names
}: FormPickerProps) {
  const popup = useRef<SheetHandle>(null);
  const fields = { itemKey: 'label', itemValue: 'value', ...names };
  const { list, loadList, isWaiting } = useServerList(load, query);
  const options = given ?? list ?? [];

  const press = async () => {
    const offered = load && !given ? await loadList() : options;
    if (!offered) return;
    if (pickClickListener && (selfOption || offered.length === 0)) pickClickListener(field, value);
    else if (offered.length > 0) popup.current?.show();
    else $toast('暂无可选项！');
  };
  const label = pickedLabel(value, options, fields);
  const choose = (choice: Option) => {
    const chosen = withLabelAndValue(choice, fields);
    const [next, former] = [valueOf(chosen), valueOf(value)];
    const isThere = isEqual(next, former) || (type === 'multi' && isEqual(endOf(next), former));
    // Choosing the same option again is normally no change, and leaves the fields that depend on it alone.
    if (repeats || !isThere) onChange?.(chosen);
  };

  return (
    <>
      <ChosenRow
        title={title}
        text={label && (showText || label)}
        placeholder={showText || placeholder || `请选择${title}`}
        numberOfLines={numberOfLines}
        disabled={disabled}
        icon={rightIcon}
        busy={isWaiting}
        onClear={allowClear && !disabled && canBeCleared(value) ? () => onChange?.(null) : undefined}
        onPress={press}
      />
      {pickerType === 'multipleColumns' ? (
        <CascadeSelectModal
          {...fields}
          ref={popup}
          type={type}
          options={options}
          value={value}
          defaultValue={defaultValue}
          onPress={choose}
        />
      ) : (
        <OptionSelectModal
          {...fields}
          ref={popup}
          data={options}
          type={type}
          pickerType={pickerType}
          maxSize={maxSize}
          value={value}
          onPress={choose}
        />
      )}
    </>
  );
}
