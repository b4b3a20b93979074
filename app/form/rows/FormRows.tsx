import { reaction } from 'mobx';
import { Observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import type { FieldRowProps } from '../FieldRow';
import type {
  AnyField,
  AnyWidgetProps,
  FormContext,
  FormHost,
  FormValues,
  SmallFormStore,
  WidgetProps,
} from '../fields';
import { FormTitle } from '../FormTitle';
import { IconTextButton } from '../IconTextButton';
import { lineStyle, subtitleStyle } from '../listStyles';
import { useGuardedChange } from '../useGuardedChange';
import { fieldsOfRow, isForm, type RowFields } from './rowValues';

interface FormRowsProps
  extends WidgetProps<readonly object[]>, Pick<FieldRowProps, 'viewRef' | 'error' | 'gap'> {
  /** The fields of a row. `(_, number) => ({ frame: { title: `时间段${number}`, … } })` numbers the rows. */
  fields?: RowFields<Record<string, AnyField>>;
  /** A custom component for each row, in place of a small form. It takes `WidgetProps` with the row's values. */
  content?(props: AnyWidgetProps & { number: number }): ReactNode;
  /** The text of the button that adds a row. Without it, no rows can be added. */
  add?: string;
  /** Which rows can be removed. By default, all of them if rows can be added, otherwise none. */
  removable?: (row: FormValues) => boolean;
  /** Shown if there are no rows. */
  none?: string;
  /** The text of the button that removes a row. */
  remove?: string;
  /** The maximum number of rows. */
  max?: number;
  /** Called before a row is removed. False prevents that, and so does an error, which is shown. */
  beforeRemove?: (row: FormValues, count: number) => unknown;
  form?: FormHost;
  SmallForm?: FormContext['SmallForm'];
}

const keys = new WeakMap<object, number>();
let count = 0;

function keyOf(row: object): number {
  const key = keys.get(row) ?? ++count;
  keys.set(row, key);
  return key;
}

/** A list of rows. Each row is a small form, or a custom component. */
export function FormRows({
  title,
  value,
  disabled = false,
  fields,
  content: Content,
  add,
  removable = () => !!add,
  none,
  remove: removeText = '删除',
  max = Infinity,
  beforeRemove,
  form,
  SmallForm,
  viewRef,
  error,
  gap,
  onChange,
}: FormRowsProps) {
  const rows = (value ?? []).filter(isForm);
  const current = useRef({ rows, onChange });
  current.current = { rows, onChange };
  useLayoutEffect(
    () =>
      reaction(
        () => current.current.rows.map(row => row.getData()),
        // Passing the same list re-renders nothing but the input that has changed.
        () => value && current.current.onChange?.(value),
      ),
    [value],
  );

  const guardedChange = useGuardedChange(form);
  const remove = (row: SmallFormStore) =>
    guardedChange.run(row, {
      isAllowed: () => beforeRemove?.(row.getData(), rows.length),
      // Rows may have been added or removed in the meantime.
      change: () => current.current.onChange?.(current.current.rows.filter(other => other !== row)),
    });

  return (
    <View ref={viewRef} collapsable={false} style={gap && styles.gap}>
      <FormTitle formTitle={title} roundTop />
      {!!none && rows.length === 0 && <VyText style={styles.none}>{none}</VyText>}
      {rows.map((row, index) => {
        const number = index + 1;
        return (
          <View key={keyOf(row)} style={[styles.row, !!title && index === 0 && styles.titled]}>
            {Content ? (
              <Observer>
                {() => (
                  <Content
                    number={number}
                    disabled={disabled}
                    value={row.getData()}
                    onChange={(values: FormValues) => row.resetData(values)}
                  />
                )}
              </Observer>
            ) : (
              SmallForm && (
                <SmallForm store={row} fields={values => fieldsOfRow({ fields }, values, number)} />
              )
            )}
            {!disabled && removable(row.getData()) && (
              <IconTextButton
                text={removeText}
                iconName="form_icon_delete"
                busy={guardedChange.isPending(row)}
                style={lineStyle.top}
                onPress={() => remove(row)}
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
  // The parts of a row have rounded corners. Without a background, the page would show through them.
  row: {
    marginBottom: px2dp(8),
    borderRadius: px2dp(8),
    overflow: 'hidden',
    backgroundColor: color.white,
  },
  titled: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  none: {
    ...subtitleStyle,
    paddingVertical: px2dp(8),
    textAlign: 'center',
    backgroundColor: color.white,
  },
  add: { borderRadius: px2dp(8) },
});
