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
  /** What a row asks for. `(_, number) => ({ frame: { title: `时间段${number}`, … } })` numbers the rows. */
  fields?: RowFields<Record<string, AnyField>>;
  /** In place of a small form: a component of `WidgetProps` for a row's values. */
  content?(props: AnyWidgetProps & { number: number }): ReactNode;
  /** On the button that adds a row. Without it the rows are given: none is added. */
  add?: string;
  /** Which rows have a button that removes them; all of a list that takes new ones, unless told otherwise. */
  removable?: (row: FormValues) => boolean;
  /** Told while there are no rows. */
  none?: string;
  /** On the button that removes one. */
  remove?: string;
  /** Most rows. */
  max?: number;
  /** Asked before a row goes. False keeps it, and so does an error, which says why. */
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

/** A list whose rows are small forms of their own, or whatever else shows and changes a row. */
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
        // The list is still the same one: nothing but the changed input is drawn again.
        () => value && current.current.onChange?.(value),
      ),
    [value],
  );

  const guardedChange = useGuardedChange(form);
  const remove = (row: SmallFormStore) =>
    guardedChange.run(row, {
      isAllowed: () => beforeRemove?.(row.getData(), rows.length),
      // By now there may be others.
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
  // Its parts have corners of their own, which would show the ground.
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
