import { Observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '@/api/messageOf';
import { px2dp } from '@/VyComponent/base/metrics';
import type { FieldRowProps } from '../FieldRow';
import type { AnyField, AnyWidgetProps, FormValues, WidgetProps } from '../fields';
import { Form } from '../Form';
import { FormTitle } from '../FormTitle';
import { HeldValues } from '../HeldValues';
import { IconTextButton } from '../IconTextButton';
import { lineStyle } from '../listStyles';
import { fieldsOfRow, type RowFields } from './rowValues';

interface FormRowsProps
  extends WidgetProps<readonly object[]>, Pick<FieldRowProps, 'viewRef' | 'error' | 'gap'> {
  /** What a row asks for. `(_, number) => ({ frame: { title: `时间段${number}`, … } })` numbers the rows. */
  fields?: RowFields<Record<string, AnyField>>;
  /** In place of a small form: a component of `WidgetProps` for a row's values. */
  content?(props: AnyWidgetProps & { number: number }): ReactNode;
  /** On the button that adds a row. Without it the rows are given: none is added, and none removed. */
  add?: string;
  /** On the button that removes one. */
  remove?: string;
  /** Most rows. */
  max?: number;
  /** Asked before a row goes. False keeps it, and so does an error, which says why. */
  mayRemove?: (row: FormValues, count: number) => unknown;
}

const keys = new WeakMap<object, number>();
let count = 0;

function keyOf(row: object): number {
  const key = keys.get(row) ?? ++count;
  keys.set(row, key);
  return key;
}

/** A list whose rows are small forms of their own, or whatever else shows and changes a row. */
export function FormRows({
  title,
  value,
  disabled = false,
  fields,
  content: Content,
  add,
  remove: removeText = '删除',
  max = Infinity,
  mayRemove,
  viewRef,
  error,
  gap,
  onChange,
}: FormRowsProps) {
  // Filled in before the field was there, they become forms when it is.
  const rows = ((value ?? []) as readonly HeldValues[]).filter(row => row instanceof HeldValues);
  // The list is still the same one: nothing but the changed input is drawn again.
  const changed = () => onChange?.(value ?? rows);

  const remove = async (row: HeldValues) => {
    try {
      if ((await mayRemove?.(row.getData(), rows.length)) !== false)
        onChange?.(rows.filter(other => other !== row));
    } catch (reason) {
      $toast(messageOf(reason));
    }
  };

  return (
    <View ref={viewRef} collapsable={false} style={gap && styles.gap}>
      <FormTitle formTitle={title} roundTop />
      {rows.map((row, index) => {
        const number = index + 1;
        return (
          <View key={keyOf(row)} style={styles.row}>
            {Content ? (
              <Observer>
                {() => (
                  <Content
                    number={number}
                    disabled={disabled}
                    value={row.getData()}
                    onChange={(values: FormValues) => {
                      row.resetData(values);
                      changed();
                    }}
                  />
                )}
              </Observer>
            ) : (
              <Form
                held={row}
                fields={values => fieldsOfRow({ fields }, values, number) as never}
                onChangeListener={changed}
              />
            )}
            {!!add && !disabled && (
              <IconTextButton
                text={removeText}
                iconName="form_icon_delete"
                style={lineStyle.top}
                onPress={() => void remove(row)}
              />
            )}
          </View>
        );
      })}
      {!!add && !disabled && rows.length < max && (
        <IconTextButton text={add} style={styles.add} onPress={() => onChange?.([...rows, {}])} />
      )}
      {error}
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { marginBottom: px2dp(8) },
  row: { marginBottom: px2dp(8), borderRadius: px2dp(8), overflow: 'hidden' },
  add: { borderRadius: px2dp(8) },
});
