import type { ComponentType, ReactNode, RefObject } from 'react';
import type { PopupHandle } from '@/app-components/Popup';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import type { VyInputProps } from '@/VyComponent/base/VyInput';

/** One check of a field's value. A rule may hold several; its message then stands for each of them. */
export interface FieldRule {
  type?: 'number' | 'integer' | 'digit' | 'phone' | 'front_phone' | 'unifiedSocialCreditCode' | 'idCard';
  /** Most digits after the decimal point. */
  precision?: number;
  min?: number;
  max?: number;
  pattern?: RegExp;
  /** Fails the field with the error that it throws, at once or later. A draft is checked with `requiredValidate` false. */
  validator?: (value: unknown, config: FieldBase, values: FormValues, options: ValidationOptions) => unknown;
  message?: string;
}

export interface ValidationOptions {
  /** false runs the rules alone. */
  requiredValidate?: boolean;
  /** Message for empty fields that have none of their own. */
  requiredTips?: string;
  /** When the save began, for the small forms within fields; now unless told otherwise. */
  pressedAt?: number;
}

/** What a form holds, by field key. Keys that are no field are held too. */
export type FormValues = Record<string, unknown>;

/** Values for fields, and what the user has to be told of them, if anything. */
export type Answer = FormValues & { objection?: string };

/** What has to be asked for when a field has changed. */
export interface LookUp {
  /** What follows from the choice. It goes at once, and comes back where the answer doesn't name it. */
  fields?: readonly string[];
  /**
   * Brings an `Answer` for these fields, and for others; or a function that does, called if the choice is still the same.
   * `values` are the form's as they were before. What got no answer can be asked for again; an error of its own
   * (`throw new Error('该企业已存在')`) stands until the field is changed.
   */
  load(chosen: unknown, values: FormValues): unknown;
  /**
   * What holds where the server says no, and where it can't be asked by the time the form is saved. Without this, nothing
   * is saved before there is an answer.
   */
  fallback?(failure: Error): FormValues | undefined;
  /** The user has to know that it is missing: a save first ends with the failure, and only the next one goes without. */
  warnBeforeFallback?: boolean;
  /** Told to whoever saves while it is being asked for, in place of waiting for the answer. */
  pendingMessage?: string;
}

/** What any field may declare, whatever its type. */
export interface FieldBase {
  title?: string;
  /** What questions call a field that shows no title, or that is entered outside the form. */
  nameInMessages?: string;
  required?: boolean;
  /** Drawn in the mark column instead of the "*", also when the field is not required. */
  requiredContent?: ReactNode;
  /** Message when a required field is empty. */
  requiredTips?: string;
  rules?: readonly FieldRule[];
  defaultValue?: unknown;
  /** Begins a section of the form, under this title. */
  section?: string;
  /**
   * What follows from a change of the field, with the form's values after it: values for other fields, and what
   * follows from those in turn. `sets: () => ({ endTime: null })`
   */
  sets?(reported: unknown, values: FormValues): FormValues | undefined;
  /** What follows and isn't known here. Saving waits for it. */
  looksUp?: LookUp;
  disabled?: boolean;
  /** Not for the form to decide, nor does anything here follow from it: it goes out as the record has it by then. */
  editedElsewhere?: boolean;
  /** No row and no validation; the value is kept. */
  hidden?: boolean;
  /** No row, yet validated. */
  hiddenItem?: boolean;
  /** Ends a section. */
  splitLine?: boolean;
  /** Above the row. */
  topDesc?: ReactNode;
  /** Under the row's main line; a text is a grey hint. */
  footer?: string | (() => ReactNode);
  /** Right after the title. */
  itemViewTip?: () => ReactNode;
  /** Adds a line that deletes the field. */
  deletable?: boolean;
  /** No hairline under a block widget. */
  notBottomLine?: boolean;
  titleStyle?: VyTextStyle;
}

/**
 * What the form gives a widget, besides the field's own keys. Widgets draw `value` and report changes;
 * they keep no copy of it. A widget that serves outside a form too takes the same properties there.
 */
export interface WidgetProps<Value, Reported = Value> {
  /** The field's key. */
  field?: string;
  title?: string;
  /** What is shown: for a picker the chosen option, for all others what the form submits. */
  value?: Value | null;
  onChange?: (reported: Reported, extra?: object) => void;
  disabled?: boolean;
}

/**
 * Where a widget stands: to the right of the title, in a panel under it, or in a row that it lays out itself with
 * `FieldRow`.
 */
export type Placement = 'inline' | 'block' | 'row';

/** A declaration as the form itself reads it, whatever its type. */
export interface AnyField extends FieldBase {
  valueType?: string;
  options?: readonly unknown[];
  /** Brings the options. */
  load?: unknown;
  /** Value field of the options. */
  itemValue?: string;
  /** "object" submits the whole option. */
  returnType?: 'object';
  editable?: boolean;
  /** Called after each change, when the form's listener has heard of it. */
  onChange?(reported: unknown, extra: object): void;
}

/** Why a field is not in order. */
export interface FieldFailure {
  message: string;
  /** The part of its value that the message is about. */
  part?: unknown;
}

/** The form as a widget of a screen's own uses it. */
export interface FormHost {
  getData: () => FormValues;
  /** The same to read from while drawing: what reads one value is drawn again when that one changes. */
  readonly submitted: FormValues;
  setData: (values: FormValues) => void;
  change: (field: string, value: unknown) => void;
  /** Takes what nobody has entered. */
  expectData: () => (values: FormValues) => unknown;
  /** Whoever saves waits for this first. */
  waitFor: (task: Promise<unknown>) => void;
  /** Tells the user something that ends a save: one that waits, or that begins before anybody could read it. */
  showMessage: (message: string) => void;
  scrollToField: (field: string) => void;
  /** By field. */
  readonly failures: ReadonlyMap<string, FieldFailure>;
}

export interface SmallFormProps {
  store: SmallFormStore;
  fields: (values: FormValues) => Record<string, AnyField>;
}

/** The values of a small form within a field. */
export interface SmallFormStore extends FormHost {
  resetData: (values: FormValues) => void;
  validateFields: (keys?: readonly string[], options?: ValidationOptions) => Promise<void>;
}

/** What the form around a field does for it. */
export interface FormContext {
  form: FormHost;
  /** Draws a small form within the field. */
  SmallForm: ComponentType<SmallFormProps>;
  onChange: (field: string, reported: unknown, extra?: object) => void;
  onDelete: (field: string) => void;
  onBlur: (field: string, value: string | number) => void;
  onEndEditing: (field: string, text: string) => void;
  /** Presses on pickers that are filled on another screen. */
  pickClickListener?: (field: string, value: unknown) => void;
  /** The options that the screen put in place of the field's own. */
  optionsOf: (field: string) => readonly unknown[] | undefined;
  inputDisableColor?: string;
  /** Properties of a typed field's input, so that the keyboard's return key leads to the next one. */
  returnKeyProps: (field: string) => Pick<VyInputProps, 'iRef' | 'returnKeyType' | 'onSubmitEditing'>;
  /** Drops down under a search input. */
  suggestions: RefObject<PopupHandle | null>;
}

/** A widget as the form sees it. Declared as a method, it may be narrower about its values than the form knows. */
export interface AnyWidgetProps extends Omit<WidgetProps<unknown>, 'onChange'> {
  onChange?(reported: unknown, extra?: object): void;
}

/** What a screen's own widget gets: also the form around it, for what depends on other fields. */
export interface CustomWidgetProps<Value> extends WidgetProps<Value> {
  form: FormHost;
}

export type CreateSmallForm = (fields: Record<string, AnyField>, values: FormValues) => SmallFormStore;

/** A row of the table that the form goes by. */
export interface FieldType {
  Widget(props: AnyWidgetProps): ReactNode;
  placement: Placement | ((config: AnyField) => Placement);
  /** One line of typed text: the keyboard's return key may lead there. */
  isTextInput?: boolean;
  /** What the widget shows of an empty field from the start, and the form holds. */
  initialValue?: (config: AnyField) => unknown;
  /** What the form keeps of a value that it is given, where that isn't the value itself. `hold` makes a small form. */
  toShown?: (given: unknown, config: AnyField, createForm: CreateSmallForm) => unknown;
  /** What the form submits of what it holds; the same unless told otherwise. `undefined` means no value. */
  toSubmitted?: (shown: unknown, config: AnyField) => unknown;
  /** Checks what is held beyond the field's rules, and marks by itself where that fails. */
  check?: (shown: unknown, options: ValidationOptions) => Promise<void>;
  /** Further properties of the widget; they win over the field's keys. */
  extraProps?: (context: FormContext, field: string, config: AnyField) => object;
}
