import type { ComponentProps } from 'react';
import { isAndroid } from '@/VyComponent/base/metrics';
import { attachmentsOf } from './attachments/FileAttachment';
import { FormFileUpload } from './attachments/FormFileUpload';
import { FormIdCard } from './attachments/FormIdCard';
import { FormImage } from './attachments/FormImage';
import { FormPdfImage } from './attachments/FormPdfImage';
import { idCardImages, type IdCardSide } from './attachments/idCardImages';
import { FormAuthorizerList } from './authorizers/FormAuthorizerList';
import { FormPicker } from './choosers/FormPicker';
import { FormRadio } from './choosers/FormRadio';
import { submittedOption } from './choosers/pickedOption';
import { FormDate } from './dates/FormDate';
import { FormTimeRange } from './dates/FormTimeRange';
import type { AnyField, FieldBase, FieldType, FormValues, Placement } from './fields';
import { FormAmountInput } from './numbers/FormAmountInput';
import { FormNumber } from './numbers/FormNumber';
import { typedNumber } from './numbers/plainNumber';
import { startingAmount, startingNumber } from './numbers/startingNumber';
import { FormCustom } from './custom/FormCustom';
import { FormLocation } from './places/FormLocation';
import { FormMapAddress } from './places/FormMapAddress';
import { FormRecord } from './records/FormRecord';
import { FormAddress } from './regions/FormAddress';
import { FormMultipleAddress } from './regions/FormMultipleAddress';
import { FormRows } from './rows/FormRows';
import { checkRows, toRowForms, type RowFields, submittedRows } from './rows/rowValues';
import { FormSearchInput } from './texts/FormSearchInput';
import { FormText } from './texts/FormText';
import { FormTextArea } from './texts/FormTextArea';
import { FormTextInput } from './texts/FormTextInput';
import { keyboardOf } from './texts/keyboardOf';

type ExtraProps = NonNullable<FieldType['extraProps']>;

const textInputProps: ExtraProps = (context, field) => ({
  ...context.returnKeyProps(field),
  onBlur: ({ text }: { text: string }) => context.onBlur(field, text),
  onEndEditing: (text: string) => context.onEndEditing(field, text),
});

const asRadio: ExtraProps = (_context, _field, { valueType }) => ({
  type: valueType,
  defaultValue: undefined,
});

const withForm: ExtraProps = ({ form }) => ({ form });

/** Whether the user can't edit the field. */
export const isFixed = ({ disabled, editable = true, valueType }: AnyField) =>
  disabled || !editable || valueType === 'foldText';

/**
 * Copied texts often begin or end with blanks that nobody sees. With them, a name would count as a new one. A text that
 * the user can't edit is sent back as it was stored, as the server may refuse any change of it.
 */
const trimmed = (shown: unknown, config: AnyField) =>
  (typeof shown === 'string' && !isFixed(config) ? shown.trim() : shown) as string;

/** How the form handles each `valueType`. */
const fieldTypes = {
  text: {
    Widget: FormTextInput,
    placement: 'inline',
    isTextInput: true,
    toSubmitted: trimmed,
    extraProps: (context, field, config) => ({
      inputDisableColor: context.inputDisableColor,
      ...keyboardOf(config.rules),
      ...config,
      ...textInputProps(context, field, config),
      // A single-line input on Android hides the beginning of a long text.
      multiline: isAndroid(),
    }),
  },
  textArea: { Widget: FormTextArea, placement: 'block', toSubmitted: trimmed },
  searchInput: {
    Widget: FormSearchInput,
    placement: 'inline',
    isTextInput: true,
    toSubmitted: trimmed,
    extraProps: (context, field, config) => ({
      ...textInputProps(context, field, config),
      popupRef: context.suggestions,
    }),
  },
  foldText: { Widget: FormText, placement: 'inline' },

  number: { Widget: FormNumber, placement: 'inline', initialValue: startingNumber, toSubmitted: typedNumber },
  numberBlock: {
    Widget: FormNumber,
    placement: 'block',
    initialValue: startingNumber,
    toSubmitted: typedNumber,
  },
  /** A number stepper, mostly for counts of machines. Amounts of money are typed as `text`. */
  amountInput: {
    Widget: FormAmountInput,
    placement: 'inline',
    initialValue: startingNumber,
    toShown: startingAmount,
    toSubmitted: typedNumber,
    extraProps: (context, field) => ({ onBlur: (value: number) => context.onBlur(field, value) }),
  },

  radio: { Widget: FormRadio, placement: 'inline', extraProps: asRadio },
  radioBlock: { Widget: FormRadio, placement: 'block', extraProps: asRadio },
  radioButton: {
    Widget: FormRadio,
    // The number of options isn't known before they are loaded.
    placement: ({ options = [], load }) => (load || options.length > 3 ? 'block' : 'inline'),
    extraProps: asRadio,
  },
  picker: {
    Widget: FormPicker,
    placement: 'inline',
    toSubmitted: submittedOption,
    extraProps: (context, field, { options }) => ({
      options: context.optionsOf(field) ?? options,
      pickClickListener: context.pickClickListener,
    }),
  },
  record: { Widget: FormRecord, placement: 'inline', toSubmitted: submittedOption, extraProps: withForm },
  address: { Widget: FormAddress, placement: 'inline' },
  multipleAddress: { Widget: FormMultipleAddress, placement: 'row' },
  location: { Widget: FormLocation, placement: 'row' },
  map: { Widget: FormMapAddress, placement: 'row' },

  date: { Widget: FormDate, placement: 'inline' },
  hour: { Widget: FormDate, placement: 'inline' },
  time: { Widget: FormDate, placement: 'inline', extraProps: () => ({ valueType: 'hour', onlyTime: true }) },
  timeRange: { Widget: FormTimeRange, placement: 'inline' },

  image: {
    Widget: FormImage,
    placement: 'block',
    // A missing value must not become an empty list: that would delete the pictures that the server has.
    toSubmitted: (shown: unknown) => (shown == null ? undefined : attachmentsOf(shown)),
  },
  idCard: {
    Widget: FormIdCard,
    placement: 'block',
    toSubmitted: (shown: unknown, { idCardTypes }: AnyField & { idCardTypes?: readonly IdCardSide[] }) =>
      idCardImages(shown, idCardTypes),
  },
  fileUpload: { Widget: FormFileUpload, placement: 'row' },
  'pdf&image': { Widget: FormPdfImage, placement: 'block' },
  multipleSelect: { Widget: FormAuthorizerList, placement: 'row' },

  rows: {
    Widget: FormRows,
    placement: 'row',
    toShown: toRowForms,
    toSubmitted: submittedRows,
    check: checkRows,
    extraProps: ({ form, SmallForm }) => ({ form, SmallForm }),
  },
  custom: {
    Widget: FormCustom,
    placement: ({ title, beside }: AnyField & { beside?: boolean }) =>
      beside ? 'inline' : title ? 'block' : 'row',
    extraProps: withForm,
  },
} satisfies Record<string, FieldType>;

type Table = typeof fieldTypes;
type ValueType = keyof Table;
type PropsOf<Type extends ValueType> = ComponentProps<Table[Type]['Widget']>;

/** A field can declare what every field can, and the props of its widget. */
type ConfigOf<Type extends ValueType> = FieldBase &
  Omit<
    PropsOf<Type>,
    keyof FieldBase | 'field' | 'value' | 'valueType' | 'fields' | 'form' | 'SmallForm' | 'viewRef'
  > &
  (Type extends 'picker' | 'record' ? Pick<AnyField, 'returnType'> : unknown) &
  (Type extends 'rows' ? SmallForm : unknown);

interface SmallForm {
  fields?: RowFields<Fields>;
}

export type FieldConfig =
  | { [Type in ValueType]: { valueType: Type } & ConfigOf<Type> }[ValueType]
  | ({ valueType?: undefined } & ConfigOf<'text'>);

/** Fields by the keys of their values, in the order in which they are shown. */
export type Fields = Record<string, FieldConfig>;

/** Fields whose keys have to be properties of `Values`. */
export type FieldsOf<Values> = { [Name in keyof Values]?: FieldConfig };

/** A form's fields. JavaScript moves numeric keys to the front of an object; a list of objects keeps the order. */
export type Declaration = Fields | readonly Fields[];

export const toFieldMap = (declared: Declaration): ReadonlyMap<string, AnyField> =>
  new Map([declared].flat().flatMap(fields => Object.entries(fields)));

/** Fields that are there only under a condition: `...when(isPersonal, { idCard: … })`. */
export const when = <Declared extends Fields>(condition: unknown, fields: Declared) =>
  (condition ? fields : {}) as string extends keyof Declared ? Declared : Partial<Declared>;

type TypeOf<Config> = Config extends { valueType: infer Type extends ValueType } ? Type : 'text';

/** A whole option, as the server lists it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each list has its own fields
type ChosenOption = Record<string, any>;

type ContentValue<Config> = Config extends { content: (props: infer Props) => unknown }
  ? Props extends { value?: infer Value }
    ? NonNullable<Value>
    : unknown
  : FormValues;

type SubmittedOf<Config> = Config extends { returnType: 'object' }
  ? ChosenOption
  : TypeOf<Config> extends 'custom'
    ? ContentValue<Config>
    : TypeOf<Config> extends 'rows'
      ? (Config extends { content: unknown } ? ContentValue<Config> : object)[]
      : Table[TypeOf<Config>] extends { toSubmitted: (...args: never[]) => infer Value }
        ? Value
        : TypeOf<Config> extends 'text' | 'textArea' | 'searchInput'
          ? string
          : AsOffered<PropsOf<TypeOf<Config>>['value']>;

/** The type of an option's value, which may be anything. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each list has its own values
type AsOffered<Value> = unknown extends Value ? any : Value;

/** What a form of these fields submits. */
export type ValuesOf<Declared extends Fields> = {
  [Field in keyof Declared]?: NonNullable<SubmittedOf<NonNullable<Declared[Field]>>>;
};

/** The values that a form of these fields can be filled with. Other keys are allowed, too. */
export type ShownIn<Declared extends Fields> = FormValues &
  (string extends keyof Declared
    ? unknown
    : { [Field in keyof Declared]?: PropsOf<TypeOf<NonNullable<Declared[Field]>>>['value'] });

/** Listeners for changes, by field: `{ mode: mode => …, name: (text, popup) => … }`. */
export type ListenersOf<Declared extends Fields> = {
  [Field in keyof Declared]?: PropsOf<TypeOf<NonNullable<Declared[Field]>>>['onChange'];
};

export const typeOf = ({ valueType = 'text' }: AnyField): FieldType =>
  (fieldTypes as Partial<Record<string, FieldType>>)[valueType] ?? fieldTypes.text;

export function placementOf(config: AnyField): Placement {
  const { placement } = typeOf(config);
  return typeof placement === 'function' ? placement(config) : placement;
}

/** The field that the keyboard's return key moves on to: the next editable one, if it is a text input, too. */
export function nextTextInput(fields: ReadonlyMap<string, AnyField>, field: string): string | undefined {
  const names = [...fields.keys()];
  const next = names.slice(names.indexOf(field) + 1).find(name => {
    const { hidden, hiddenItem, disabled, editable = true } = fields.get(name) ?? {};
    return editable && !hidden && !hiddenItem && !disabled;
  });
  return next !== undefined && typeOf(fields.get(next) ?? {}).isTextInput ? next : undefined;
}
