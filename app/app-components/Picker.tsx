import { Image, type ImageSource } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { read, textOf } from '@/form/choosers/Option';
import { ListFilter, type ListFilterProps } from './Filter/ListFilter';
import type { FilterPath } from './Filter/filterModel';
import { Icons } from './icons/Icons';
import { Input } from './Input';
import { PickerModal, type PickerModalHandle } from './PickerModal';

/** What was picked, and where it stands in the list. */
interface PickedNode {
  value: unknown;
  label: unknown;
  data: readonly FilterPath[];
}

type Keys = Pick<ListFilterProps, 'labelKey' | 'valueKey' | 'childrenLabelKey' | 'childrenValueKey'>;

export interface PickerProps extends Omit<ListFilterProps, 'value' | 'onChange'> {
  /** What was picked, a record that names itself, or the value of an option. */
  value?: object | string | null;
  onChange?: (picked: PickedNode) => void;
  /** In place of the list. */
  onPress?: () => void;
  disabled?: boolean;
  title?: string;
  placeholder?: string;
  /** Shown while nothing is picked. */
  iconSource?: ImageSource | number;
  /** Handed to `pickClickListener`, which is asked for the options where there are none. */
  field?: string;
  pickClickListener?: (field?: string) => void;
}

/** A field of a record by the first of these names under which it has one. */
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

/** A field that is filled from a list of one to three levels. */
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
