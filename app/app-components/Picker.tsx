import { Image, type ImageSource } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { read, textOf } from '@/form/choosers/Option';
import type { FilterPath } from '@/form/filterPanels/filterModel';
import { ListFilter, type ListFilterProps } from '@/form/filterPanels/ListFilter';
import { Icons } from './icons/Icons';
import { Input } from './Input';
import { PickerModal, type PickerModalHandle } from './PickerModal';

/** The picked entry, and its path in the list. */
interface PickedNode {
  value: unknown;
  label: unknown;
  data: readonly FilterPath[];
}

type Keys = Pick<ListFilterProps, 'labelKey' | 'valueKey' | 'childrenLabelKey' | 'childrenValueKey'>;

export interface PickerProps extends Omit<ListFilterProps, 'value' | 'onChange'> {
  /** A `PickedNode`, another record that has a label, or the value of an option. */
  value?: object | string | null;
  onChange?: (picked: PickedNode) => void;
  /** Called on a press, instead of opening the list. */
  onPress?: () => void;
  disabled?: boolean;
  title?: string;
  placeholder?: string;
  /** Shown while nothing is picked. */
  iconSource?: ImageSource | number;
  /** Passed to `pickClickListener`, which is called on a press if there are no options yet. */
  field?: string;
  pickClickListener?: (field?: string) => void;
}

/** The value of the first of these fields that isn't empty in the record. */
const fieldOf = (record: object, ...names: (string | undefined)[]) =>
  names.map(name => name && read(record, name)).find(found => found != null && found !== '');

function shownText(value: PickerProps['value'], options: ListFilterProps['options'], keys: Keys): string {
  if (!value) return '';
  if (typeof value === 'object') {
    return textOf(fieldOf(value, keys.childrenLabelKey, keys.labelKey, 'label') ?? '');
  }
  const { labelKey = 'label', valueKey = 'value' } = keys;
  return textOf(options?.find(option => read(option, valueKey) === value) ?? value, labelKey);
}

/**
 * A field whose value is picked from a list of one to three levels.
 * @deprecated Use a field of the type `picker`, or `usePicker` outside forms.
 */
export function Picker({
  value,
  onChange,
  onPress,
  disabled = false,
  title = '',
  placeholder,
  iconSource = Icons.arrowRight,
  field,
  pickClickListener,
  ...filter
}: PickerProps) {
  const sheet = useRef<PickerModalHandle>(null);
  const { options, labelKey, valueKey, childrenLabelKey, childrenValueKey } = filter;
  const text = shownText(value, options, filter);
  const press = () => {
    if (onPress) onPress();
    else if (pickClickListener && !options?.length) pickClickListener(field);
    else sheet.current?.show();
  };
  const data = value && typeof value === 'object' ? (value as Partial<PickedNode>).data : undefined;

  return (
    <View style={styles.row}>
      <Input
        readOnly
        multiline={false}
        style={styles.text}
        value={text}
        disabled={disabled}
        placeholder={placeholder || `请选择${title}`}
        accessibilityLabel={title || undefined}
        onPress={disabled ? undefined : press}
        onChange={() => onChange?.({ value: '', label: '', data: [] })}
      />
      {!text && <Image source={iconSource} style={styles.icon} />}
      {!onPress && (
        <PickerModal ref={sheet} label={title}>
          <ListFilter
            {...filter}
            deselectable={false}
            value={data}
            onChange={({ data: paths, value: node }) => {
              const chosen = node as object;
              onChange?.({
                value: fieldOf(chosen, childrenValueKey, valueKey, 'value') ?? '',
                label: fieldOf(chosen, childrenLabelKey, labelKey, 'label') ?? '',
                data: paths,
              });
              sheet.current?.hide();
            }}
          />
        </PickerModal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 14, textAlignVertical: 'center' },
  icon: { width: 16, height: 16, marginLeft: 12 },
});
