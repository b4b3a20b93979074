import type { Screens } from '@/services/screens';
import type { PictureName } from '@/VyComponent/common/images/images';
import { ChosenRow } from '../ChosenRow';
import { canBeCleared, pickedLabel } from '../choosers/pickedOption';
import type { FormHost, FormValues, WidgetProps } from '../fields';
import { useGuardedChange } from '../useGuardedChange';

/** Opens the screen where a record is chosen. `onChoose` stores that record, whose `label` the field shows. */
type Chooser = (onChoose: (record: object) => void, value: unknown) => void;

interface FormRecordProps extends WidgetProps<unknown, FormValues | null> {
  /** A list from `SELECT_TYPE`, or a function that opens another screen. */
  from: Screens['SelectListPage']['type'] | Chooser;
  placeholder?: string;
  /** Shown in place of the arrow. */
  icon?: PictureName;
  allowClear?: boolean;
  /** The properties that hold the record's name and id, if it has no `label` and `value`. */
  itemKey?: string;
  itemValue?: string;
  /** Called before the record is replaced or cleared. False prevents that, and so does an error, which is shown. */
  mayChange?: (value: unknown) => unknown;
  form?: FormHost;
}

/** A field for a record that is picked on another screen. */
export function FormRecord({
  title = '',
  value,
  from,
  placeholder,
  icon,
  allowClear = true,
  disabled = false,
  itemKey = 'name',
  itemValue = 'id',
  mayChange,
  form,
  onChange,
}: FormRecordProps) {
  const guardedChange = useGuardedChange(form);
  const choose = (record: object) => {
    const { [itemKey]: label, [itemValue]: id } = record as FormValues;
    onChange?.({ label, value: id, ...record });
  };
  const change = (wanted: { change: () => void; opensScreen?: boolean }) =>
    mayChange && canBeCleared(value)
      ? guardedChange.run(value, { ...wanted, isAllowed: () => mayChange(value) })
      : wanted.change();
  const openChooser = () =>
    typeof from === 'function'
      ? from(choose, value)
      : $navigate('SelectListPage', { type: from, selectListener: choose });

  return (
    <ChosenRow
      title={title}
      text={pickedLabel(value, [], { itemKey })}
      placeholder={placeholder || `请选择${title}`}
      // Names of companies and projects are long, and often differ only at the end.
      numberOfLines={3}
      icon={icon}
      disabled={disabled}
      busy={guardedChange.isPending(value)}
      onClear={
        allowClear && !disabled && canBeCleared(value)
          ? () => change({ change: () => onChange?.(null) })
          : undefined
      }
      onPress={() => change({ change: openChooser, opensScreen: true })}
    />
  );
}
