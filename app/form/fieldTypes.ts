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
import { FormOwn } from './custom/FormCustom';
import { FormLocation } from './places/FormLocation';
import { FormMapAddress } from './places/FormMapAddress';
import { FormRecord } from './records/FormRecord';
import { FormAddress } from './regions/FormAddress';
import { FormMultipleAddress } from './regions/FormMultipleAddress';
import { FormRows } from './rows/FormRows';
import { checkRows, heldRows, type RowFields, submittedRows } from './rows/rowValues';
import { FormSearchInput } from './texts/FormSearchInput';
import { FormText } from './texts/FormText';
import { FormTextArea } from './texts/FormTextArea';
import { FormTextInput } from './texts/FormTextInput';
import { keyboardOf } from './texts/keyboardOf';

type Wire = NonNullable<FieldType['wire']>;

const typed: Wire = (form, field) => ({
  ...form.typing(field),
  onBlur: ({ text }: { text: string }) => form.onBlur(field, text),
  onEndEditing: (text: string) => form.onEndEditing(field, text),
});

const asRadio: Wire = (_form, _field, { valueType }) => ({ type: valueType, defaultValue: undefined });

const withForm: Wire = ({ form }) => ({ form });

/** The table the form goes by: one row per `valueType`. */
const fieldTypes = {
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

  number: { Widget: FormNumber, placement: 'inline', start: startingNumber, submitted: typedNumber },
  numberBlock: { Widget: FormNumber, placement: 'block', start: startingNumber, submitted: typedNumber },
  amountInput: {
    Widget: FormAmountInput,
    placement: 'inline',
    start: startingNumber,
    held: startingAmount,
    submitted: typedNumber,
    wire: (form, field) => ({ onBlur: (value: number) => form.onBlur(field, value) }),
  },

  radio: { Widget: FormRadio, placement: 'inline', wire: asRadio },
  radioBlock: { Widget: FormRadio, placement: 'block', wire: asRadio },
  radioButton: {
    Widget: FormRadio,
    // Nobody knows how many there will be of those that are still to be loaded.
    placement: ({ options = [], load }) => (load || options.length > 3 ? 'block' : 'inline'),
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
  record: { Widget: FormRecord, placement: 'inline', submitted: submittedOption, wire: withForm },
  address: { Widget: FormAddress, placement: 'inline' },
  multipleAddress: { Widget: FormMultipleAddress, placement: 'row' },
  location: { Widget: FormLocation, placement: 'row' },
  map: { Widget: FormMapAddress, placement: 'row' },

  date: { Widget: FormDate, placement: 'inline' },
  hour: { Widget: FormDate, placement: 'inline' },
  time: { Widget: FormDate, placement: 'inline', wire: () => ({ valueType: 'hour', onlyTime: true }) },
  timeRange: { Widget: FormTimeRange, placement: 'inline' },

  image: {
    Widget: FormImage,
    placement: 'block',
    // Nothing is no empty list: that would delete what others have stored.
    submitted: (shown: unknown) => (shown == null ? undefined : attachmentsOf(shown)),
  },
  idCard: {
    Widget: FormIdCard,
    placement: 'block',
    submitted: (shown: unknown, { idCardTypes }: AnyField & { idCardTypes?: readonly IdCardSide[] }) =>
      idCardImages(shown, idCardTypes),
  },
  fileUpload: { Widget: FormFileUpload, placement: 'row' },
  'pdf&image': { Widget: FormPdfImage, placement: 'block' },
  multipleSelect: { Widget: FormAuthorizerList, placement: 'row' },

  rows: {
    Widget: FormRows,
    placement: 'row',
    held: heldRows,
    submitted: submittedRows,
    check: checkRows,
    wire: ({ form, SmallForm }) => ({ form, SmallForm }),
  },
  own: {
    Widget: FormOwn,
    placement: ({ title, beside }: AnyField & { beside?: boolean }) =>
      beside ? 'inline' : title ? 'block' : 'row',
    wire: withForm,
  },
} satisfies Record<string, FieldType>;

type Table = typeof fieldTypes;
type ValueType = keyof Table;
type PropsOf<Type extends ValueType> = ComponentProps<Table[Type]['Widget']>;

/** The keys of a field are those of every field and those that its widget reads. */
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

/** Rows by the keys of their values, in this order. */
export type Fields = Record<string, FieldConfig>;

/** Fields for values that are written out, each under a name that those have. */
export type FieldsOf<Values> = { [Name in keyof Values]?: FieldConfig };

/** A form's declaration. Keys that are numbers come first in an object: a list of objects keeps their place. */
export type Declaration = Fields | readonly Fields[];

export const rowsOf = (declared: Declaration): ReadonlyMap<string, AnyField> =>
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
  : TypeOf<Config> extends 'own'
    ? ContentValue<Config>
    : TypeOf<Config> extends 'rows'
      ? (Config extends { content: unknown } ? ContentValue<Config> : object)[]
      : Table[TypeOf<Config>] extends { submitted: (...args: never[]) => infer Value }
        ? Value
        : TypeOf<Config> extends 'text' | 'textArea' | 'searchInput'
          ? string
          : AsOffered<PropsOf<TypeOf<Config>>['value']>;

/** Whatever the options hold. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each list has its own values
type AsOffered<Value> = unknown extends Value ? any : Value;

/** What a form of these fields submits. */
export type ValuesOf<Declared extends Fields> = {
  [Field in keyof Declared]?: NonNullable<SubmittedOf<NonNullable<Declared[Field]>>>;
};

/** What a form of these fields can be filled with. Keys that are no field are held too. */
export type ShownIn<Declared extends Fields> = FormValues &
  (string extends keyof Declared
    ? unknown
    : { [Field in keyof Declared]?: PropsOf<TypeOf<NonNullable<Declared[Field]>>>['value'] });

/** What is to happen after a change, field by field: `{ mode: mode => …, name: (text, popup) => … }`. */
export type ListenersOf<Declared extends Fields> = {
  [Field in keyof Declared]?: PropsOf<TypeOf<NonNullable<Declared[Field]>>>['onChange'];
};

export const typeOf = ({ valueType = 'text' }: AnyField): FieldType =>
  (fieldTypes as Partial<Record<string, FieldType>>)[valueType] ?? fieldTypes.text;

export function placementOf(config: AnyField): Placement {
  const { placement } = typeOf(config);
  return typeof placement === 'function' ? placement(config) : placement;
}

/** The field that the keyboard's return key leads to: the next one that can be changed, when it is typed too. */
export function typedAfter(fields: ReadonlyMap<string, AnyField>, field: string): string | undefined {
  const names = [...fields.keys()];
  const next = names.slice(names.indexOf(field) + 1).find(name => {
    const { hidden, hiddenItem, disabled, editable = true } = fields.get(name) ?? {};
    return editable && !hidden && !hiddenItem && !disabled;
  });
  return next !== undefined && typeOf(fields.get(next) ?? {}).typed ? next : undefined;
}
