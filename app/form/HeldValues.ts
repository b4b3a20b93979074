import { action, makeAutoObservable, observable, runInAction } from 'mobx';
import type { AnyField, FormValues } from './fields';
import { type Fields, type ShownIn, typeOf, type ValuesOf } from './fieldTypes';
import { findFailure, isEmptyValue, type ValidationOptions } from './validateFormFields';

/** What a screen does with its form, through the form's reference. */
export interface FormHandle<Declared extends Fields = Fields> {
  /** What the form submits. */
  getData: () => ValuesOf<Declared>;
  /** Fills in values, shown and submitted. */
  setData: (values: ShownIn<Declared>) => void;
  removeData: (keys?: readonly string[]) => void;
  /** Options in place of the fields' own. */
  setPickerData: (options: { [Field in keyof Declared]?: readonly unknown[] }) => void;
  /** Changes what is submitted and leaves what is shown. */
  setFields: {
    (key: string, value: unknown): void;
    (values: FormValues): void;
  };
  /** Holds exactly these values from now on. */
  resetData: (values: ShownIn<Declared>) => void;
  /** Checks these fields, or all of them. Rejected with an error whose message is for the user. */
  validateFields: (keys?: readonly (keyof Declared & string)[], options?: ValidationOptions) => Promise<void>;
  /** Changes the declarations in place; they show when the form is drawn next. */
  setFieldsConfig: (changes: Record<string, Partial<AnyField>>) => void;
}

/** The value that a default submits: that of an option, else the default itself. */
function submittedDefault({ defaultValue, returnType, itemValue = 'value' }: AnyField): unknown {
  if (returnType === 'object' || typeof defaultValue !== 'object') return defaultValue;
  const option = defaultValue as FormValues;
  return option[itemValue] || option.value || defaultValue;
}

/**
 * The values of one form, apart from its drawing. Each field follows its own entry of `shown`, so that a change
 * redraws that field alone.
 */
export class HeldValues<Declared extends Fields = Fields> implements FormHandle<Declared> {
  readonly shown = observable.map<string, unknown>({}, { deep: false });
  readonly options = observable.map<string, readonly unknown[] | undefined>({}, { deep: false });
  /** What the last validation said of the field where it stopped, until that field changes. */
  readonly failures = observable.map<string, { message: string }>({}, { deep: false });

  /** What is submitted. A key that is present without a value was cleared: its default does not come back. */
  readonly submitted: FormValues = observable({}, undefined, { deep: false });

  /** Picked files that the server doesn't have yet, and whose they are. */
  private readonly expected = new Map<object, string>();

  private fields: Fields;

  constructor(fields: Fields) {
    this.fields = fields;
    makeAutoObservable<this, 'fields'>(this, { fields: false }, { autoBind: true });
    this.declare(fields);
  }

  /** Takes over a declaration, and its defaults where nothing was held so far. */
  declare(fields: Fields): void {
    this.fields = fields;
    for (const [key, config] of Object.entries<AnyField>(fields)) {
      if (key in this.submitted || isEmptyValue(config.defaultValue)) continue;
      this.submitted[key] = submittedDefault(config);
      this.shown.set(key, config.defaultValue);
    }
  }

  /** A value for one field, from its widget or from the screen. */
  put(key: string, value: unknown): void {
    const config: AnyField | undefined = this.fields[key];
    const submitted = config && typeOf(config).submitted;
    this.submitted[key] = submitted ? submitted(value, config) : value;
    this.shown.set(key, value);
    this.failures.delete(key);
  }

  /** The field is not in order until the returned function says that these files have arrived or are given up. */
  expect(field: string, files: object): () => void {
    this.expected.set(files, field);
    return action(() => {
      this.expected.delete(files);
      this.failures.delete(field);
    });
  }

  getData() {
    return { ...this.submitted } as ValuesOf<Declared>;
  }

  setData(values: FormValues): void {
    for (const [key, value] of Object.entries(values)) this.put(key, value);
  }

  removeData(keys: readonly string[] = []): void {
    for (const key of keys) {
      delete this.submitted[key];
      this.shown.delete(key);
    }
  }

  setPickerData(options: Partial<Record<string, readonly unknown[]>>): void {
    this.options.merge(options);
  }

  setFields(keyOrValues: string | FormValues, value?: unknown): void {
    Object.assign(this.submitted, typeof keyOrValues === 'string' ? { [keyOrValues]: value } : keyOrValues);
  }

  resetData(values: FormValues): void {
    this.removeData(Object.keys(this.submitted));
    Object.assign(this.submitted, values);
    this.shown.replace(values);
    this.failures.clear();
  }

  async validateFields(keys: readonly string[] = [], options: ValidationOptions = {}): Promise<void> {
    this.failures.clear();
    const expecting = new Set(this.expected.values());
    const failure = await findFailure(keys, this.fields, this.submitted, options, expecting);
    if (!failure) return;
    const { field, error } = failure;
    const message = error instanceof Error ? error.message : '';
    runInAction(() => this.failures.set(field, { message }));
    throw error;
  }

  setFieldsConfig(changes: Record<string, Partial<AnyField>>): void {
    for (const [key, change] of Object.entries(changes)) Object.assign(this.fields[key] ?? {}, change);
  }
}
