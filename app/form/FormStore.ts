import { isEqual, isPrimitive, mapValues } from 'es-toolkit';
import { action, makeAutoObservable, observable, runInAction } from 'mobx';
import { messageOf } from '@/api/messageOf';
import { REACTION_TIME } from '@/VyComponent/base/doubleTapGuard';
import type { LookUpResult, AnyField, FieldFailure, FormValues, LookUp, ValidationOptions } from './fields';
import {
  type Declaration,
  type Fields,
  isFixed,
  toFieldMap,
  type ShownIn,
  typeOf,
  type ValuesOf,
} from './fieldTypes';
import { PartError } from './custom/PartError';
import { PendingLookUp } from './PendingLookUp';
import { checkField, isEmptyValue } from './validateFormFields';

/** What a screen can do with its form, through the form's `ref`. */
export interface FormHandle<Declared extends Fields = Fields> {
  /** The values that the form submits. */
  getData: () => ValuesOf<Declared>;
  /** The same values, but observable: a component that reads one while rendering re-renders when that one changes. */
  readonly submitted: FormValues;
  /** Sets values, both what the fields show and what they submit. */
  setData: (values: ShownIn<Declared>) => void;
  /** What the form would submit if it had these values. Texts, for example, lose the blanks at their ends. */
  submittedOf: (values: FormValues) => FormValues;
  /** Changes a field as if the user had done it, so that the field's `sets` and `looksUp` take effect. */
  change: (field: string, value: unknown) => void;
  /**
   * For values that are still being loaded: `const fillIn = form.expectData(); fillIn(await …)`. Fields that have been
   * changed in the meantime keep their values.
   */
  expectData: () => (values: ShownIn<Declared>) => void;
  removeData: (keys?: readonly string[]) => void;
  /** Replaces the options that the fields declare. */
  setPickerData: (options: { [Field in keyof Declared]?: readonly unknown[] }) => void;
  /** Changes what is submitted, but not what is shown. */
  setFields: {
    (key: string, value: unknown): void;
    (values: FormValues): void;
  };
  /** Replaces all values of the form with these. */
  resetData: (values: ShownIn<Declared>) => void;
  /** Whether the user can see the field, on any page of the form. */
  isShown: (field: string) => boolean;
  /** Makes a save wait until this task has settled. */
  waitFor: (task: Promise<unknown>) => void;
  /** Shows the user a message. A save that is pending, or that starts before the user could read it, fails. */
  showMessage: (message: string, field?: string) => void;
  /** Marks a field with what is wrong, and brings it into view. The mark disappears when the field changes. */
  markField: (field: string, message: string) => void;
  /** Waits for look-ups, then validates these fields, or all of them. The error's message can be shown to the user. */
  validateFields: (keys?: readonly (keyof Declared & string)[], options?: ValidationOptions) => Promise<void>;
  /** Scrolls the field, or the section that begins with it, to the top of the page. */
  scrollToField: (field: string) => void;
  /** Changes the field declarations in place. The changes show when the form next renders. */
  setFieldsConfig: (changes: Record<string, Partial<AnyField>>) => void;
}

/** What a default submits: the option's value if the default is an option, otherwise the default itself. */
function submittedDefault({ defaultValue, returnType, itemValue = 'value' }: AnyField): unknown {
  if (returnType === 'object' || typeof defaultValue !== 'object') return defaultValue;
  const option = defaultValue as FormValues;
  return option[itemValue] ?? option.value ?? defaultValue;
}

/** Creates the store of a small form within a field, such as a row of a list. */
function createSmallForm(fields: Record<string, AnyField>, values: FormValues): FormStore {
  const store = new FormStore(fields as Fields);
  store.setData(values);
  return store;
}

/** A value as a text input reports it: a number as text, a missing value as ''. */
const asTyped = (value: unknown) => (typeof value === 'number' ? String(value) : (value ?? ''));

/** The two values that a form keeps for each field. */
interface FieldValue {
  shown: unknown;
  submitted: unknown;
}

/**
 * The state of one form, independent of its rendering. Each field observes its own entry in `shown`, so that only the
 * field that has changed re-renders.
 *
 * Besides the values, the store keeps pending look-ups (`lookUps`, `emptied`), what has to finish before the form can
 * be saved (`tasks`, `pendingFiles`), and the messages that the user has been shown (`shownMessages`).
 */
export class FormStore<Declared extends Fields = Fields> implements FormHandle<Declared> {
  readonly shown = observable.map<string, unknown>({}, { deep: false });
  readonly options = observable.map<string, readonly unknown[] | undefined>({}, { deep: false });
  /** The error that the last validation stopped at, by field. It is removed when that field changes. */
  readonly failures = observable.map<string, FieldFailure>({}, { deep: false });

  /** A key that is present without a value was cleared: its default isn't applied again. */
  readonly submitted: FormValues = observable({}, undefined, { deep: false });

  /**
   * A new object for each change of a field, by which `expectData` sees what has changed in the meantime. The values
   * that it fills in don't count as changes.
   */
  private readonly changes = new Map<string, object>();

  /** Pending look-ups, by the field whose change started them. */
  readonly lookUps = observable.map<string, PendingLookUp>({}, { deep: false });

  /** The former values of fields that are empty while their new values are being looked up. */
  private readonly emptied = new Map<string, FieldValue>();

  private readonly tasks = new Set<Promise<unknown>>();

  /** A save is waiting for tasks or look-ups. */
  private isSaveWaiting = false;

  /** The last message shown for each field, or for the whole form (`undefined`), and when it was shown. */
  private readonly shownMessages = new Map<string | undefined, { message: string; at: number }>();

  /** Picked files that aren't uploaded yet: their field, and what to tell a user who tries to save. */
  private readonly pendingFiles = new Map<object, { field: string; reason: string }>();

  /** The declared fields, by the `Form` that renders them: a form of several pages has one store for all of them. */
  private readonly declared = new Map<object, ReadonlyMap<string, AnyField>>();

  /** For each rendered field, a function that scrolls to it. */
  private readonly views = new Map<string, () => void>();

  constructor(fields: Declaration = {}) {
    makeAutoObservable<
      this,
      'declared' | 'changes' | 'emptied' | 'tasks' | 'isSaveWaiting' | 'shownMessages' | 'views'
    >(
      this,
      {
        declared: false,
        changes: false,
        emptied: false,
        tasks: false,
        isSaveWaiting: false,
        shownMessages: false,
        views: false,
      },
      { autoBind: true },
    );
    // MobX doesn't track what an action reads. Otherwise, the component that creates the store would re-render for each
    // initial value.
    runInAction(() => this.registerFields(toFieldMap(fields)));
  }

  /** Registers the fields that a `Form` declares. Those that have no value yet get their initial one. */
  registerFields(fields: ReadonlyMap<string, AnyField>, page: object = this): void {
    const former = this.declared.get(page);
    this.declared.set(page, fields);
    // The fields given to the constructor are only needed until a `Form` has declared its own.
    if (page !== this) this.declared.delete(this);
    for (const [key, config] of fields) {
      const before = former?.get(key);
      // The error names the former title. Rows are renumbered when one of them is removed.
      if (before && before.title !== config.title) this.failures.delete(key);
      if (!(key in this.submitted)) this.setInitialValue(key, config);
      // The value was set before the field was declared, so it hasn't been converted for this type of field yet.
      else if (!before && this.submitted[key] === this.shown.get(key)) {
        this.setValue(key, this.submitted[key]);
      }
      // The form's values may lock a text or unlock it, which decides whether it is trimmed.
      else if (before && isFixed(before) !== isFixed(config) && typeof this.shown.get(key) === 'string') {
        const { toSubmitted } = typeOf(config);
        if (toSubmitted) this.submitted[key] = toSubmitted(this.shown.get(key), config);
      }
    }
  }

  /** Forgets the fields of a page that has unmounted. Their values stay. */
  unregisterFields(page: object): void {
    this.declared.delete(page);
  }

  change(key: string, reported: unknown, isTyping = false): void {
    // Search inputs also report their text when they get the focus.
    if (isPrimitive(reported) && asTyped(reported) === asTyped(this.shown.get(key))) return;
    this.applyChanges({ [key]: reported });
    this.updateDependents(key, reported);
    // For typed text, the look-up starts when the input loses the focus.
    if (!isTyping) this.startLookUp(key);
  }

  /** Runs the field's `sets` and `looksUp`, but not for fields in `alreadySet`, which were set together with it. */
  private updateDependents(key: string, value: unknown, alreadySet: FormValues = {}): void {
    const { sets, looksUp } = this.configOf(key) ?? {};
    const { objection, ...values }: LookUpResult = { ...sets?.(value, this.lastKnownValues()) };
    for (const [other, next] of Object.entries(values)) {
      if (!(other in alreadySet)) this.change(other, next);
    }
    // The user has to check what was set, so the message stands there.
    if (objection) this.showMessage(objection, Object.keys(values)[0] ?? key);
    if (looksUp && !looksUp.fields?.some(field => field in alreadySet))
      this.prepareLookUp(key, value, looksUp);
  }

  /** The form's values. Fields that are being looked up still have their former ones. */
  private lastKnownValues(): FormValues {
    return {
      ...this.getData(),
      ...mapValues(Object.fromEntries(this.emptied), ({ submitted }) => submitted),
    };
  }

  private prepareLookUp(
    key: string,
    chosen: unknown,
    { fields = [], load, fallback, warnBeforeFallback, pendingMessage }: LookUp,
  ): void {
    const former: Record<string, FieldValue> = {};
    for (const field of fields) {
      const current = { shown: this.shown.get(field), submitted: this.submitted[field] };
      former[field] = this.emptied.get(field) ?? current;
    }
    this.applyChanges(mapValues(former, () => undefined));
    for (const [field, value] of Object.entries(former)) this.emptied.set(field, value);
    const fillIn = this.expectData();

    const pending = new PendingLookUp({
      fields,
      load: () => load(chosen, this.lastKnownValues()),
      fallback,
      warnBeforeFallback,
      pendingMessage,
      applyResult: action((found: LookUpResult | undefined | (() => LookUpResult | undefined)) => {
        if (this.lookUps.get(key) !== pending) return;
        const { objection, ...result }: LookUpResult = { ...(typeof found === 'function' ? found() : found) };
        this.lookUps.delete(key);
        const filled = fillIn({ ...mapValues(former, ({ shown }) => shown), ...result });
        for (const field of filled) {
          if (!(field in result) || isEqual(result[field], former[field]?.shown)) continue;
          this.updateDependents(field, result[field], result);
          this.startLookUp(field);
        }
        if (objection) this.showMessage(objection, key);
      }),
    });
    this.lookUps.set(key, pending);
  }

  /** Starts the look-up that the field is waiting for, if there is one. */
  startLookUp(key: string): void {
    this.lookUps.get(key)?.start();
  }

  waitFor(task: Promise<unknown>): void {
    const end = () => void this.tasks.delete(task);
    this.tasks.add(task);
    task.then(end, end);
  }

  /** Waits for pending tasks and look-ups. Fails if a look-up has failed that the form can't be saved without. */
  private async waitForPending(pressedAt: number, userLeft?: AbortSignal): Promise<void> {
    const pending = () => [
      ...this.tasks,
      ...[...this.lookUps.values()].flatMap(({ request = [] }) => request),
    ];
    // Their results may start further look-ups.
    this.isSaveWaiting = !userLeft?.aborted;
    // From then on, messages are shown at once, as this save can't show them any more.
    userLeft?.addEventListener('abort', () => (this.isSaveWaiting = false));
    while (pending().length > 0) await Promise.allSettled(pending());
    this.isSaveWaiting = false;
    this.assertMessagesRead(pressedAt);
    if (userLeft?.aborted) throw new Error('已离开');
    for (const [key, lookUp] of [...this.lookUps]) {
      const { failure } = lookUp;
      if (!failure || this.configOf(key)?.hidden || lookUp.tryFallback(pressedAt)) continue;
      runInAction(() => this.failures.set(key, failure));
      throw new Error(failure.message);
    }
  }

  showMessage(message: string, key?: string): void {
    // A save that is waiting fails with this message, and shows it.
    if (!this.isSaveWaiting) $toast(message);
    this.shownMessages.set(key, { message, at: performance.now() });
  }

  markField(key: string, message: string): void {
    this.failures.set(key, { message });
  }

  /** Fails if the user pressed 保存 before they could read the latest message. */
  private assertMessagesRead(pressedAt: number): void {
    const unread = [...this.shownMessages].filter(([, { at }]) => at > pressedAt - REACTION_TIME);
    for (const [key, shown] of unread) {
      if (key) this.failures.set(key, { message: shown.message });
      // A message that arrived while the save was waiting is only shown now.
      shown.at = performance.now();
    }
    if (unread[0]) throw new Error(unread[0][1].message);
  }

  private setValue(key: string, value: unknown): void {
    const { shown, submitted } = this.convert(key, value);
    this.submitted[key] = submitted;
    this.shown.set(key, shown);
    this.failures.delete(key);
  }

  /** Converts a value that the form is given into what the field shows and what it submits. */
  private convert(key: string, value: unknown): FieldValue {
    const config = this.configOf(key);
    // The field isn't declared yet. `registerFields` converts the value once it is.
    if (!config) return { shown: value, submitted: value };
    const { toShown, toSubmitted } = typeOf(config);
    const shown = toShown ? toShown(value, config, createSmallForm) : value;
    return { shown, submitted: toSubmitted ? toSubmitted(shown, config) : shown };
  }

  submittedOf(values: FormValues): FormValues {
    return mapValues(values, (value, key) => this.convert(key, value).submitted);
  }

  isShown(key: string): boolean {
    const config = this.configOf(key);
    return !!config && !config.hidden && !config.hiddenItem;
  }

  /** The field's name for messages ('' if it has none), or undefined if the user can't fill it in. */
  titleOf(key: string): string | undefined {
    const config = this.configOf(key);
    if (!config || config.hidden || isFixed(config)) return undefined;
    if (config.hiddenItem) return config.nameInMessages;
    return config.title ?? config.nameInMessages ?? config.section ?? '';
  }

  /** Whether the field is dirty: changed since it was filled in. */
  isChanged(key: string): boolean {
    return this.changes.has(key);
  }

  isEditedElsewhere(key: string): boolean {
    return !!this.configOf(key)?.editedElsewhere;
  }

  /** Makes the field invalid while these files aren't uploaded, until the returned function is called. */
  addPendingFiles(field: string, files: object, reason: string): () => void {
    this.pendingFiles.set(files, { field, reason });
    return action(() => {
      this.pendingFiles.delete(files);
      if (this.failures.get(field)?.message.endsWith(reason)) this.failures.delete(field);
    });
  }

  /** What to tell the user about files that the field is waiting for, if there are any. */
  pendingFilesMessage(field: string): string | undefined {
    return [...this.pendingFiles.values()].find(files => files.field === field)?.reason;
  }

  /** Registers a field that has been rendered. The returned function removes it again. */
  registerView(field: string, scrollTo: () => void): () => void {
    this.views.set(field, scrollTo);
    return () => void this.views.delete(field);
  }

  scrollToField(field: string): void {
    this.views.get(field)?.();
  }

  getData() {
    return { ...this.submitted } as ValuesOf<Declared>;
  }

  setData(values: FormValues): void {
    // Pending look-ups of the former values are obsolete. The caller has to set the fields that they would have filled.
    const outdated = Object.keys(values).flatMap(key => this.lookUps.get(key)?.fields ?? []);
    for (const field of outdated) this.emptied.delete(field);
    this.applyChanges(values);
  }

  private applyChanges(values: FormValues): void {
    for (const [key, value] of Object.entries(values)) {
      this.changes.set(key, {});
      this.emptied.delete(key);
      this.setValue(key, value);
      this.lookUps.delete(key);
    }
    for (const [key, { fields }] of this.lookUps) {
      // Every field that this look-up would fill has been set in the meantime.
      const isSettled = fields.length > 0 && !fields.some(field => this.emptied.has(field));
      if (isSettled) this.lookUps.delete(key);
    }
  }

  /** The function that it returns fills in the values, and returns the fields that have taken them. */
  expectData(): (values: FormValues) => string[] {
    const former = new Map(this.changes);
    return action((values: FormValues) => {
      const open = Object.keys(values).filter(key => this.changes.get(key) === former.get(key));
      for (const key of open) {
        this.emptied.delete(key);
        this.setValue(key, values[key]);
      }
      return open;
    });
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
    this.lookUps.clear();
    this.emptied.clear();
    this.setData(values);
    this.failures.clear();
  }

  async validateFields(keys: readonly string[] = [], options: ValidationOptions = {}): Promise<void> {
    const { pressedAt = performance.now() } = options;
    const check = async (isDue: (key: string) => boolean) => {
      const all = [...this.declared.values()].flatMap(fields => [...fields.keys()]);
      for (const key of (keys.length > 0 ? keys : all).filter(isDue)) {
        const config = this.configOf(key);
        if (config && !config.hidden) await this.validate(key, config, { ...options, pressedAt });
      }
    };
    this.failures.clear();
    const { pendingMessage } =
      [...this.lookUps.values()].find(lookUp => lookUp.request && lookUp.pendingMessage) ?? {};
    // Retry the look-ups that have failed.
    for (const lookUp of this.lookUps.values()) lookUp.start();
    const isSettled = (key: string) => !this.emptied.has(key);
    if (pendingMessage) {
      await check(isSettled);
      throw new Error(pendingMessage);
    }
    // Required fields that no look-up will fill are reported without waiting.
    if (this.lookUps.size > 0) await check(key => isSettled(key) && isEmptyValue(this.submitted[key]));
    await this.waitForPending(pressedAt, options.userLeft);
    await check(() => true);
  }

  setFieldsConfig(changes: Record<string, Partial<AnyField>>): void {
    for (const [key, change] of Object.entries(changes)) Object.assign(this.configOf(key) ?? {}, change);
  }

  private configOf(key: string): AnyField | undefined {
    for (const fields of this.declared.values()) if (fields.has(key)) return fields.get(key);
    return undefined;
  }

  private setInitialValue(key: string, config: AnyField): void {
    const { defaultValue, hidden, hiddenItem } = config;
    const initial = hidden || hiddenItem ? undefined : typeOf(config).initialValue?.(config);
    if (!isEmptyValue(defaultValue)) {
      this.submitted[key] = submittedDefault(config);
      this.shown.set(key, defaultValue);
    } else if (initial !== undefined) {
      this.setValue(key, initial);
    }
  }

  private async validate(key: string, config: AnyField, options: ValidationOptions): Promise<void> {
    try {
      const pendingFiles = this.pendingFilesMessage(key);
      if (pendingFiles) throw new Error(`${config.title ?? ''}${pendingFiles}`);
      await checkField(config, this.submitted[key], this.submitted, options);
    } catch (error) {
      const part = error instanceof PartError ? error.part : undefined;
      runInAction(() => this.failures.set(key, { message: messageOf(error), part }));
      throw error;
    }
    await typeOf(config).check?.(this.shown.get(key), options);
  }
}
