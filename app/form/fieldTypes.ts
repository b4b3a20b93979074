import type { ComponentProps } from 'react';
import { isAndroid } from '@/VyComponent/base/metrics';
import { attachmentFields } from './attachmentFields';
import { FormPicker } from './choosers/FormPicker';
import type { AnyField, FieldBase, FieldType, Placement } from './fields';
import { FormAmountInput } from './FormAmountInput';
import { FormDate } from './FormDate';
import { FormNumber } from './FormNumber';
import { FormRadio } from './FormRadio';
import { FormSearchInput } from './FormSearchInput';
import { FormText } from './FormText';
import { FormTextArea } from './FormTextArea';
import { FormTextInput } from './FormTextInput';
import { FormTimeRange } from './FormTimeRange';
import { FormLocation } from './places/FormLocation';
import { FormMapAddress } from './places/FormMapAddress';
import { FormAddress } from './regions/FormAddress';
import { FormMultipleAddress } from './regions/FormMultipleAddress';
import { keyboardOf } from './keyboardOf';
import { submittedOption } from './submittedOption';

type Wire = NonNullable<FieldType['wire']>;

const typed: Wire = (form, field) => ({
  ...form.typing(field),
  onBlur: ({ text }: { text: string }) => form.onBlur(field, text),
  onEndEditing: (text: string) => form.onEndEditing(field, text),
});

const asRadio: Wire = (_form, _field, { valueType }) => ({ type: valueType, defaultValue: undefined });

/** The table the form goes by: one row per `valueType`. */
export const fieldTypes = {
  text: {
    Widget: FormTextInput,
    placement: 'inline',
    typed: true,
    wire: (form, field, config) => ({
      inputDisableColor: form.inputDisableColor,
      ...keyboardOf(config.rules),
      ...config,
      ...typed(form, field, config),
      // Long texts wrap there instead of hiding their beginning.
      multiline: isAndroid(),
    }),
  },
  textArea: { Widget: FormTextArea, placement: 'block' },
  searchInput: {
    Widget: FormSearchInput,
    placement: 'inline',
    typed: true,
    wire: (form, field, config) => ({ ...typed(form, field, config), popupRef: form.suggestions }),
  },
  foldText: { Widget: FormText, placement: 'inline' },

  number: { Widget: FormNumber, placement: 'inline' },
  numberBlock: { Widget: FormNumber, placement: 'block' },
  amountInput: {
    Widget: FormAmountInput,
    placement: 'inline',
    wire: (form, field) => ({ onBlur: (value: number) => form.onBlur(field, value) }),
  },

  radio: { Widget: FormRadio, placement: 'inline', wire: asRadio },
  radioBlock: { Widget: FormRadio, placement: 'block', wire: asRadio },
  radioButton: {
    Widget: FormRadio,
    placement: ({ options = [] }) => (options.length > 3 ? 'block' : 'inline'),
    wire: asRadio,
  },
  picker: {
    Widget: FormPicker,
    placement: 'inline',
    submitted: submittedOption,
    wire: (form, field, { options }) => ({
      options: form.optionsOf(field) ?? options,
      pickClickListener: form.pickClickListener,
    }),
  },
  address: { Widget: FormAddress, placement: 'inline' },
  multipleAddress: { Widget: FormMultipleAddress, placement: 'row' },
  location: { Widget: FormLocation, placement: 'row' },
  map: { Widget: FormMapAddress, placement: 'row' },

  date: { Widget: FormDate, placement: 'inline' },
  hour: { Widget: FormDate, placement: 'inline' },
  time: { Widget: FormDate, placement: 'inline', wire: () => ({ valueType: 'hour', onlyTime: true }) },
  timeRange: { Widget: FormTimeRange, placement: 'inline' },

  ...attachmentFields,
} satisfies Record<string, FieldType>;

type Table = typeof fieldTypes;
export type ValueType = keyof Table;

/** The keys of a field are those of every field and those that its widget reads. */
type ConfigOf<Type extends ValueType> = FieldBase &
  Omit<ComponentProps<Table[Type]['Widget']>, keyof FieldBase | 'field' | 'value' | 'valueType'> &
  (Type extends 'picker' ? Pick<AnyField, 'returnType'> : unknown);

export type FieldConfig =
  | { [Type in ValueType]: { valueType: Type } & ConfigOf<Type> }[ValueType]
  | ({ valueType?: undefined } & ConfigOf<'text'>);

/** A form's declaration: its rows, in this order. */
export type Fields = Record<string, FieldConfig>;

/** Fields that are there only under a condition: `...when(isPersonal, { idCard: … })`. */
export const when = (condition: unknown, fields: Fields): Fields => (condition ? fields : {});

type ValueOf<Type extends ValueType> = Table[Type] extends { submitted: (...args: never[]) => infer Value }
  ? Value
  : NonNullable<ComponentProps<Table[Type]['Widget']>['value']>;

/** What a form of these fields submits. */
export type ValuesOf<Declared extends Fields> = {
  [Key in keyof Declared]?: ValueOf<
    Declared[Key] extends { valueType: infer Type extends ValueType } ? Type : 'text'
  >;
};

export const typeOf = ({ valueType = 'text' }: AnyField): FieldType =>
  (fieldTypes as Partial<Record<string, FieldType>>)[valueType] ?? fieldTypes.text;

export function placementOf(config: AnyField): Placement {
  const { placement } = typeOf(config);
  return typeof placement === 'function' ? placement(config) : placement;
}

/** The field that the keyboard's return key leads to: the next one that can be changed, when it is typed too. */
export function typedAfter(fields: Fields, field: string): string | undefined {
  const keys = Object.keys(fields);
  const next = keys.slice(keys.indexOf(field) + 1).find(key => {
    const { hidden, hiddenItem, disabled, editable = true }: AnyField = fields[key] ?? {};
    return editable && !hidden && !hiddenItem && !disabled;
  });
  return next !== undefined && typeOf(fields[next] ?? {}).typed ? next : undefined;
}
