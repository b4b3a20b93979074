import type { ComponentType, ReactNode, RefObject } from 'react';
import type { PopupHandle } from '@/VyComponent/base/Popup';
import type { VyTextStyle } from '@/VyComponent/base/styleTransform';
import type { VyInputProps } from '@/VyComponent/base/VyInput';

/** A validation rule. It may combine several checks, which then share its message. */
export interface FieldRule {
  type?: 'number' | 'integer' | 'digit' | 'phone' | 'front_phone' | 'unifiedSocialCreditCode' | 'idCard';
  /** The maximum number of decimal places. */
  precision?: number;
  min?: number;
  max?: number;
  pattern?: RegExp;
  /** The field is invalid if this throws or rejects. For drafts, `options.requiredValidate` is false. */
  validator?: (value: unknown, config: FieldBase, values: FormValues, options: ValidationOptions) => unknown;
  message?: string;
}

export interface ValidationOptions {
  /** False skips the check that required fields are filled in. The rules still apply. */
  requiredValidate?: boolean;
  /** The message for empty fields that declare none of their own. */
  requiredTips?: string;
  /** When the user pressed 保存 (default: now). It is passed on to the small forms within fields. */
  pressedAt?: number;
  /** Aborted when the user leaves the screen during the save. */
  userLeft?: AbortSignal;
}

/** A form's values, by field key. Values that have no field, such as an id, are kept too. */
export type FormValues = Record<string, unknown>;

/**
 * What a look-up finds or `sets` returns: values for fields, and a message that the user has to read before saving, if
 * there is one.
 */
export type LookUpResult = FormValues & { objection?: string };

/** Loads what depends on a field when the field changes: who signs for the chosen customer, for example. */
export interface LookUp {
  /** The fields that depend on the choice. They are cleared at once, and restored if the result leaves them out. */
  fields?: readonly string[];
  /**
   * Loads a `LookUpResult`, which may also fill in other fields. To do something only if the choice is still the same
   * by then, return a function that does it and returns the result. `values` still has the former values of `fields`. A
   * failed request can be retried. An error that `load` throws itself (`throw new Error('该企业已存在')`) stays until the
   * field is changed.
   */
  load(chosen: unknown, values: FormValues): unknown;
  /**
   * The fallback if the server refuses, or can't be reached by the time the form is saved. Without a fallback, the form
   * can't be saved until there is a result.
   */
  fallback?(failure: Error): FormValues | undefined;
  /** Warns the user before the fallback is used: the first save fails with the reason, the next one goes through. */
  warnBeforeFallback?: boolean;
  /** Saving doesn't wait for the result, but fails with this message while the request is in flight. */
  pendingMessage?: string;
}

/** What any field may declare, whatever its type. */
export interface FieldBase {
  title?: string;
  /** The field's name in messages, if it shows no title or is filled in outside the form. */
  nameInMessages?: string;
  required?: boolean;
  /** Shown in place of the "*" of required fields, even if this one isn't required. */
  requiredContent?: ReactNode;
  /** Message when a required field is empty. */
  requiredTips?: string;
  rules?: readonly FieldRule[];
  defaultValue?: unknown;
  /** Begins a section of the form, under this title. */
  section?: string;
  /**
   * Values for other fields that follow from a change of this one: `sets: () => ({ endTime: null })`. Those fields' own
   * `sets` and `looksUp` follow in turn. `values` are the form's values after the change.
   */
  sets?(reported: unknown, values: FormValues): LookUpResult | undefined;
  /** Like `sets`, for values that have to be loaded. Saving waits for them. */
  looksUp?: LookUp;
  disabled?: boolean;
  /** Changed on another screen, and nothing in this form depends on it. Saving sends the server's latest value. */
  editedElsewhere?: boolean;
  /** Neither shown nor validated. The value is kept. */
  hidden?: boolean;
  /** Not shown, but validated. */
  hiddenItem?: boolean;
  /** Ends the section after this field. */
  splitLine?: boolean;
  /** Shown above the row. */
  topDesc?: ReactNode;
  /** Shown under the row's main line. A string becomes a grey hint. */
  footer?: string | (() => ReactNode);
  /** Shown right after the title. */
  itemViewTip?: () => ReactNode;
  /** Adds a 删除 button to the row. */
  deletable?: boolean;
  /** Hides the hairline under a widget that is placed below its title. */
  notBottomLine?: boolean;
  titleStyle?: VyTextStyle;
}

/**
 * The props that the form passes to a widget, besides what the field declares. Widgets are controlled: they show
 * `value`, report changes, and keep no copy of it. Those that are also used outside a form take the same props there.
 */
export interface WidgetProps<Value, Reported = Value> {
  /** The field's key. */
  field?: string;
  title?: string;
  /** What the widget shows. For a picker this is the chosen option, of which the form may submit only the value. */
  value?: Value | null;
  onChange?: (reported: Reported, extra?: object) => void;
  disabled?: boolean;
}

/** Where the widget is: to the right of the title, in a panel under it, or in a `FieldRow` that it renders itself. */
export type Placement = 'inline' | 'block' | 'row';

/** A field's declaration as the form reads it, whatever the type of the field. */
export interface AnyField extends FieldBase {
  valueType?: string;
  options?: readonly unknown[];
  /** Loads the options. */
  load?: unknown;
  /** The property of an option that holds its value. */
  itemValue?: string;
  /** "object" submits the whole option, not only its value. */
  returnType?: 'object';
  editable?: boolean;
  /** Called after each change, after the form's own `onChangeListener`. */
  onChange?(reported: unknown, extra: object): void;
}

/** Why a field is invalid. */
export interface FieldFailure {
  message: string;
  /** The part of its value that the message is about. */
  part?: unknown;
}

/** The form, as a screen's custom widgets see it. */
export interface FormHost {
  getData: () => FormValues;
  /** The form's values, observable: a component that reads one while rendering re-renders when that one changes. */
  readonly submitted: FormValues;
  setData: (values: FormValues) => void;
  change: (field: string, value: unknown) => void;
  /** Returns a function that fills in loaded values. Fields that have been changed in the meantime keep theirs. */
  expectData: () => (values: FormValues) => unknown;
  /** Makes a save wait until this task has settled. */
  waitFor: (task: Promise<unknown>) => void;
  /** Shows the user a message. A save that is pending, or that starts before the user could read it, fails. */
  showMessage: (message: string) => void;
  scrollToField: (field: string) => void;
  /** Validation errors, by field. */
  readonly failures: ReadonlyMap<string, FieldFailure>;
}

export interface SmallFormProps {
  store: SmallFormStore;
  fields: (values: FormValues) => Record<string, AnyField>;
}

/** The store of a small form within a field, such as a row of a list. */
export interface SmallFormStore extends FormHost {
  resetData: (values: FormValues) => void;
  validateFields: (keys?: readonly string[], options?: ValidationOptions) => Promise<void>;
}

/** What a form provides for its fields. */
export interface FormContext {
  form: FormHost;
  /** Renders a small form within the field. */
  SmallForm: ComponentType<SmallFormProps>;
  onChange: (field: string, reported: unknown, extra?: object) => void;
  onDelete: (field: string) => void;
  onBlur: (field: string, value: string | number) => void;
  onEndEditing: (field: string, text: string) => void;
  /** Called when a picker without options is pressed: its value is chosen on another screen. */
  pickClickListener?: (field: string, value: unknown) => void;
  /** The options that the screen has set in place of the field's own. */
  optionsOf: (field: string) => readonly unknown[] | undefined;
  inputDisableColor?: string;
  /** Props for a text input that make the keyboard's return key move on to the next one. */
  returnKeyProps: (field: string) => Pick<VyInputProps, 'iRef' | 'returnKeyType' | 'onSubmitEditing'>;
  /** The popup under a search input. */
  suggestions: RefObject<PopupHandle | null>;
}

/** A widget's props as the form sees them. `onChange` is a method, so widgets can declare narrower types of values. */
export interface AnyWidgetProps extends Omit<WidgetProps<unknown>, 'onChange'> {
  onChange?(reported: unknown, extra?: object): void;
}

/** The props of a screen's custom widget. It also gets the form, as it may depend on other fields. */
export interface CustomWidgetProps<Value> extends WidgetProps<Value> {
  form: FormHost;
}

export type CreateSmallForm = (fields: Record<string, AnyField>, values: FormValues) => SmallFormStore;

/** How the form handles one type of field: an entry of the table in `fieldTypes.ts`. */
export interface FieldType {
  Widget(props: AnyWidgetProps): ReactNode;
  placement: Placement | ((config: AnyField) => Placement);
  /** A single-line text input, which the keyboard's return key can move on to. */
  isTextInput?: boolean;
  /** The initial value of a field without a default, such as the number that a stepper starts with. */
  initialValue?: (config: AnyField) => unknown;
  /** Converts a value that the form is given into the one that it keeps. `createForm` creates a small form. */
  toShown?: (given: unknown, config: AnyField, createForm: CreateSmallForm) => unknown;
  /** Converts the value that the form keeps into the one that it submits. `undefined` means no value. */
  toSubmitted?: (shown: unknown, config: AnyField) => unknown;
  /** Validates the value beyond the field's rules. It marks errors itself. */
  check?: (shown: unknown, options: ValidationOptions) => Promise<void>;
  /** Further props for the widget. They override what the field declares. */
  extraProps?: (context: FormContext, field: string, config: AnyField) => object;
}
