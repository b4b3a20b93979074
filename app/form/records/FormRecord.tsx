import type { PictureName } from '@/VyComponent/common/images/images';
import { ChosenRow } from '../ChosenRow';
import { canBeCleared, pickedLabel } from '../choosers/pickedOption';
import type { FormHost, FormValues, WidgetProps } from '../fields';
import type { SelectListConfig } from '../SELECT_TYPE';
import { useGuardedChange } from '../useGuardedChange';

/** Opens the screen where the record is chosen. `take` stores one, with the `label` that the field shows of it. */
type Chooser = (onChoose: (record: object) => void, value: unknown) => void;

interface FormRecordProps extends WidgetProps<unknown, FormValues | null> {
  /** A list of the server's, or another way to choose. */
  from: SelectListConfig | Chooser;
  placeholder?: string;
  /** Tells where a press leads, in place of an arrow. */
  icon?: PictureName;
  allowClear?: boolean;
  /** The name and the id of a record, where it has no `label` and `value`. */
  itemKey?: string;
  itemValue?: string;
  /** Asked before another record takes the place of the held one. False keeps it, and so does an error, which says why. */
  mayChange?: (value: unknown) => unknown;
  form?: FormHost;
}

/** A field for a record that is picked on a screen of its own. */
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
      // Names of companies and projects are long, and differ at their ends.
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
