import type { ComponentProps } from 'react';
import type { FieldBase, FieldType, WidgetProps } from './fields';
import { FormRadio } from './FormRadio';

/** The table the form goes by: one row per `valueType`. */
export const fieldTypes = {
  radio: { Widget: FormRadio, placement: 'inline' },
  radioBlock: { Widget: FormRadio, placement: 'block' },
  radioButton: {
    Widget: FormRadio,
    placement: ({ options = [] }) => (options.length > 3 ? 'block' : 'inline'),
  },
} satisfies Record<string, FieldType>;

export type ValueType = keyof typeof fieldTypes;

/** The keys of a field are those of every field and those that its widget reads. */
type ConfigOf<Type extends ValueType> = FieldBase &
  Omit<ComponentProps<(typeof fieldTypes)[Type]['Widget']>, keyof FieldBase | keyof WidgetProps<unknown>>;

export type FieldConfig = { [Type in ValueType]: { valueType: Type } & ConfigOf<Type> }[ValueType];

/** A form's declaration: its rows, in this order. */
export type Fields = Record<string, FieldConfig>;
