import { isEqual, isPrimitive, mapValues } from 'es-toolkit';
import { action, makeAutoObservable, observable, runInAction } from 'mobx';
import { messageOf } from '@/api/messageOf';
import { UNSEEN } from '@/VyComponent/base/doubleTapGuard';
import type { Answer, AnyField, FieldFailure, FormValues, LookUp, ValidationOptions } from './fields';
import { type Declaration, type Fields, rowsOf, type ShownIn, typeOf, type ValuesOf } from './fieldTypes';
import { PartFault } from './custom/PartError';
import { PendingLookUp } from './PendingLookUp';
import { checkField, isEmptyValue } from './validateFormFields';

/** What a screen does with its form, through the form's reference. */
export interface FormHandle<Declared extends Fields = Fields> {
  /** What the form submits. */
  getData: () => ValuesOf<Declared>;
  /** The same to read from while drawing: what reads one value is drawn again when that one changes. */
  readonly submitted: FormValues;
  /** Fills in values, shown and submitted. */
  setData: (values: ShownIn<Declared>) => void;
  /** Changes a field as its user would: what follows from that comes along. */
  change: (field: string, value: unknown) => void;
  /**
   * For values that are on their way: `const fillIn = form.expectData(); fillIn(await …)`. They come into those
   * fields that nobody has changed in the meantime.
   */
  expectData: () => (values: ShownIn<Declared>) => void;
  removeData: (keys?: readonly string[]) => void;
  /** Options in place of the fields' own. */
  setPickerData: (options: { [Field in keyof Declared]?: readonly unknown[] }) => void;
  /** Changes what is submitted and leaves what is shown. */
  setFields: {
    (key: string, value: unknown): void;
    (values: FormValues): void;
  };
  /** Holds these values from now on, and no others. */
  resetData: (values: ShownIn<Declared>) => void;
  /** Whoever saves waits for this first. */
  during: (task: Promise<unknown>) => void;
  /** Tells the user something that ends a save: one that waits, or that begins before anybody could read it. */
  tell: (message: string, field?: string) => void;
  /**
   * Checks these fields, or all of them, once everything is there that was looked up for them. Rejected with an error
   * whose message is for the user.
   */
  validateFields: (keys?: readonly (keyof Declared & string)[], options?: ValidationOptions) => Promise<void>;
  /** Brings the field, or the section that begins with it, to the top of the page. */
  show: (field: string) => void;
  /** Changes the declarations in place; they show when the form is drawn next. */
  setFieldsConfig: (changes: Record<string, Partial<AnyField>>) => void;
}

/** The value that a default submits: that of an option, else the default itself. */
function submittedDefault({ defaultValue, returnType, itemValue = 'value' }: AnyField): unknown {
  if (returnType === 'object' || typeof defaultValue !== 'object') return defaultValue;
  const option = defaultValue as FormValues;
  return option[itemValue] ?? option.value ?? defaultValue;
}

/** Makes the small forms within fields. */
function hold(fields: Record<string, AnyField>, values: FormValues): HeldValues {
  const held = new HeldValues(fields as Fields);
  held.setData(values);
  return held;
}

/** A value as an input reports it: a text also where it is a number, or nothing. */
const asTyped = (value: unknown) => (typeof value === 'number' ? String(value) : (value ?? ''));

const isFixed = ({ disabled, editable = true, valueType }: AnyField) =>
  disabled || !editable || valueType === 'foldText';

/** What a form holds of a field. */
interface Held {
  shown: unknown;
  submitted: unknown;
}

/**
 * The values of one form, apart from its drawing. Each field follows its own entry of `shown`, so that a change
 * redraws that field alone.
 */
export class HeldValues<Declared extends Fields = Fields> implements FormHandle<Declared> {
  readonly shown = observable.map<string, unknown>({}, { deep: false });
  readonly options = observable.map<string, readonly unknown[] | undefined>({}, { deep: false });
  /** What the last validation said of the field where it stopped, until that field changes. */
  readonly failures = observable.map<string, FieldFailure>({}, { deep: false });

  /** A key that is present without a value was cleared: its default does not come back. */
  readonly submitted: FormValues = observable({}, undefined, { deep: false });

  /** When each field was last changed, other than by what was expected. */
  private readonly changes = new Map<string, object>();

  /** By the field whose change began them. */
  readonly lookUps = observable.map<string, PendingLookUp>({}, { deep: false });

  /** What the fields held whose values are looked up. */
  private readonly emptied = new Map<string, Held>();

  private readonly tasks = new Set<Promise<unknown>>();

  /** Somebody saves, and waits for answers. */
  private isAwaited = false;

  /** What the user was told last about each field, or about the whole form, and when. */
  private readonly told = new Map<string | undefined, { message: string; at: number }>();

  /** Picked files that the server doesn't have yet, whose they are, and what is the matter with them. */
  private readonly expected = new Map<object, { field: string; state: string }>();

  /** The rows, by who draws them: the pages of a form share its values. */
  private readonly declared = new Map<object, ReadonlyMap<string, AnyField>>();

  /** How each field that is drawn comes into sight. */
  private readonly views = new Map<string, () => void>();

  constructor(fields: Declaration = {}) {
    makeAutoObservable<this, 'declared' | 'changes' | 'emptied' | 'tasks' | 'isAwaited' | 'told' | 'views'>(
      this,
      {
        declared: false,
        changes: false,
        emptied: false,
        tasks: false,
        isAwaited: false,
        told: false,
        views: false,
      },
      { autoBind: true },
    );
    // Not for the drawing that makes the form: it would be drawn again with each first value.
    runInAction(() => this.declare(rowsOf(fields)));
  }

  /** Takes over a declaration, and what its fields begin with where nothing was held so far. */
  declare(fields: ReadonlyMap<string, AnyField>, page: object = this): void {
    const former = this.declared.get(page);
    this.declared.set(page, fields);
    // What the values were made with stood in for those who draw them.
    if (page !== this) this.declared.delete(this);
    for (const [key, config] of fields) {
      // What was wrong with the field was said of its former title: rows are numbered anew when one of them goes.
      if (former?.has(key) && former.get(key)?.title !== config.title) this.failures.delete(key);
      if (!(key in this.submitted)) this.begin(key, config);
      // Filled in before the field was there, a value has been held as it came.
      else if (!former?.has(key) && this.submitted[key] === this.shown.get(key)) {
        this.put(key, this.submitted[key]);
      }
    }
  }

  /** A page is gone. Its values stay. */
  retire(page: object): void {
    this.declared.delete(page);
  }

  change(key: string, reported: unknown, isTyping = false): void {
    // Search inputs report their text each time they are entered.
    if (isPrimitive(reported) && asTyped(reported) === asTyped(this.shown.get(key))) return;
    this.give({ [key]: reported });
    this.follow(key, reported);
    // What follows from a text is asked for when the input is left.
    if (!isTyping) this.ask(key);
  }

  /** Does what follows from a value, except for what came along with it. */
  private follow(key: string, value: unknown, along: FormValues = {}): void {
    const { sets, looksUp } = this.configOf(key) ?? {};
    for (const [other, next] of Object.entries(sets?.(value, this.known()) ?? {})) {
      if (!(other in along)) this.change(other, next);
    }
    if (looksUp && !looksUp.fields?.some(field => field in along)) this.lookUp(key, value, looksUp);
  }

  /** What is being looked up counts as it was. */
  private known(): FormValues {
    return {
      ...this.getData(),
      ...mapValues(Object.fromEntries(this.emptied), ({ submitted }) => submitted),
    };
  }

  private lookUp(
    key: string,
    chosen: unknown,
    { fields = [], load, otherwise, insists, notYet }: LookUp,
  ): void {
    const former: Record<string, Held> = {};
    for (const field of fields) {
      const held = { shown: this.shown.get(field), submitted: this.submitted[field] };
      former[field] = this.emptied.get(field) ?? held;
    }
    this.give(mapValues(former, () => undefined));
    for (const [field, held] of Object.entries(former)) this.emptied.set(field, held);
    const fillIn = this.expectData();

    const pending = new PendingLookUp({
      fields,
      load: () => load(chosen, this.known()),
      otherwise,
      insists,
      notYet,
      take: action((found: Answer | undefined | (() => Answer | undefined)) => {
        if (this.lookUps.get(key) !== pending) return;
        const { objection, ...answer }: Answer = { ...(typeof found === 'function' ? found() : found) };
        this.lookUps.delete(key);
        const filled = fillIn({ ...mapValues(former, ({ shown }) => shown), ...answer });
        for (const field of filled) {
          if (!(field in answer) || isEqual(answer[field], former[field]?.shown)) continue;
          this.follow(field, answer[field], answer);
          this.ask(field);
        }
        if (objection) this.tell(objection, key);
      }),
    });
    this.lookUps.set(key, pending);
  }

  /** Asks for what follows from the field, if anything is to be asked for. */
  ask(key: string): void {
    this.lookUps.get(key)?.ask();
  }

  during(task: Promise<unknown>): void {
    const end = () => void this.tasks.delete(task);
    this.tasks.add(task);
    task.then(end, end);
  }

  /** Waits for what is under way. */
  private async answers(pressedAt: number): Promise<void> {
    const underWay = () => [
      ...this.tasks,
      ...[...this.lookUps.values()].flatMap(({ underWay = [] }) => underWay),
    ];
    // Answers may raise further ones.
    this.isAwaited = true;
    while (underWay().length > 0) await Promise.allSettled(underWay());
    this.isAwaited = false;
    this.refuseUnread(pressedAt);
    for (const [key, pending] of [...this.lookUps]) {
      const { failure } = pending;
      if (!failure || this.configOf(key)?.hidden || pending.doWithout(pressedAt)) continue;
      runInAction(() => this.failures.set(key, failure));
      throw new Error(failure.message);
    }
  }

  tell(message: string, key?: string): void {
    // The save that waits ends with it, and tells it.
    if (!this.isAwaited) $toast(message);
    this.told.set(key, { message, at: performance.now() });
  }

  /** Ends the save of a user who has pressed before they could read what they were told. */
  private refuseUnread(pressedAt: number): void {
    const unread = [...this.told].filter(([, { at }]) => at > pressedAt - UNSEEN);
    for (const [key, told] of unread) {
      if (key) this.failures.set(key, { message: told.message });
      // What came while the save waited for something else can be read only now.
      told.at = performance.now();
    }
    if (unread[0]) throw new Error(unread[0][1].message);
  }

  private put(key: string, value: unknown): void {
    const { shown, submitted } = this.taken(key, value);
    this.submitted[key] = submitted;
    this.shown.set(key, shown);
    this.failures.delete(key);
  }

  /** What the form makes of a value that it is given. */
  private taken(key: string, value: unknown): Held {
    const config = this.configOf(key) ?? {};
    const { held, submitted } = typeOf(config);
    const shown = held ? held(value, config, hold) : value;
    return { shown, submitted: submitted ? submitted(shown, config) : shown };
  }

  /** What the form would submit of these values. */
  submittedOf(values: FormValues): FormValues {
    return mapValues(values, (value, key) => this.taken(key, value).submitted);
  }

  /** What the field is called, if the user can enter it. */
  titleOf(key: string): string | undefined {
    const config = this.configOf(key);
    if (!config || config.hidden || isFixed(config)) return undefined;
    if (config.hiddenItem) return config.called;
    return config.title ?? config.called ?? config.section ?? '';
  }

  /** It is dirty: somebody has changed it since it was filled in. */
  isChanged(key: string): boolean {
    return this.changes.has(key);
  }

  isSettledElsewhere(key: string): boolean {
    return !!this.configOf(key)?.settledElsewhere;
  }

  /** The field is not in order until the returned function says that these files have arrived or are given up. */
  expect(field: string, files: object, state: string): () => void {
    this.expected.set(files, { field, state });
    return action(() => {
      this.expected.delete(files);
      if (this.failures.get(field)?.message.endsWith(state)) this.failures.delete(field);
    });
  }

  /** What is the matter with files that the field expects, if there are any. */
  missing(field: string): string | undefined {
    return [...this.expected.values()].find(files => files.field === field)?.state;
  }

  /** A field is drawn, until the returned function says that it is gone. */
  drawn(field: string, show: () => void): () => void {
    this.views.set(field, show);
    return () => void this.views.delete(field);
  }

  show(field: string): void {
    this.views.get(field)?.();
  }

  getData() {
    return { ...this.submitted } as ValuesOf<Declared>;
  }

  setData(values: FormValues): void {
    // What was looked up for the former ones is for whoever sets them to say.
    const outdated = Object.keys(values).flatMap(key => this.lookUps.get(key)?.fields ?? []);
    for (const field of outdated) this.emptied.delete(field);
    this.give(values);
  }

  private give(values: FormValues): void {
    for (const [key, value] of Object.entries(values)) {
      this.changes.set(key, {});
      this.emptied.delete(key);
      this.put(key, value);
      this.lookUps.delete(key);
    }
    for (const [key, { fields }] of this.lookUps) {
      // The user knew better.
      const isSettled = fields.length > 0 && !fields.some(field => this.emptied.has(field));
      if (isSettled) this.lookUps.delete(key);
    }
  }

  /** Gives back which fields have taken their values. */
  expectData(): (values: FormValues) => string[] {
    const former = new Map(this.changes);
    return action((values: FormValues) => {
      const open = Object.keys(values).filter(key => this.changes.get(key) === former.get(key));
      for (const key of open) {
        this.emptied.delete(key);
        this.put(key, values[key]);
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
    const { notYet } = [...this.lookUps.values()].find(pending => pending.underWay && pending.notYet) ?? {};
    // Once more for what got no answer.
    for (const pending of this.lookUps.values()) pending.ask();
    const isSettled = (key: string) => !this.emptied.has(key);
    if (notYet) {
      await check(isSettled);
      throw new Error(notYet);
    }
    // No answer brings what is missing elsewhere.
    if (this.lookUps.size > 0) await check(key => isSettled(key) && isEmptyValue(this.submitted[key]));
    await this.answers(pressedAt);
    await check(() => true);
  }

  setFieldsConfig(changes: Record<string, Partial<AnyField>>): void {
    for (const [key, change] of Object.entries(changes)) Object.assign(this.configOf(key) ?? {}, change);
  }

  private configOf(key: string): AnyField | undefined {
    for (const fields of this.declared.values()) if (fields.has(key)) return fields.get(key);
    return undefined;
  }

  private begin(key: string, config: AnyField): void {
    const { defaultValue, hidden, hiddenItem } = config;
    const start = hidden || hiddenItem ? undefined : typeOf(config).start?.(config);
    if (!isEmptyValue(defaultValue)) {
      this.submitted[key] = submittedDefault(config);
      this.shown.set(key, defaultValue);
    } else if (start !== undefined) {
      this.put(key, start);
    }
  }

  private async validate(key: string, config: AnyField, options: ValidationOptions): Promise<void> {
    try {
      const missing = this.missing(key);
      if (missing) throw new Error(`${config.title ?? ''}${missing}`);
      await checkField(config, this.submitted[key], this.submitted, options);
    } catch (error) {
      const part = error instanceof PartFault ? error.part : undefined;
      runInAction(() => this.failures.set(key, { message: messageOf(error), part }));
      throw error;
    }
    await typeOf(config).check?.(this.shown.get(key), options);
  }
}
