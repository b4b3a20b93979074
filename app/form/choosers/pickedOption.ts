import { type Option, type OptionFields, read, textOf } from './Option';

const isAbsent = (value: unknown) => value === undefined || value === null || value === '';

/** Stands in for a label that isn't known yet, so that the field doesn't look empty. */
const UNKNOWN = '已选择';

/**
 * The text that a picker shows for its value: a chosen option, or a plain value, which is looked up in the options. If
 * it isn't among them, it is shown as it is.
 */
export function pickedLabel(
  picked: unknown,
  options: readonly Option[],
  { itemKey = 'label', itemValue = 'value' }: OptionFields,
): string {
  if (isAbsent(picked)) return '';
  if (typeof picked === 'object') {
    return textOf(read(picked, 'label') ?? read(picked, itemKey)) || (canBeCleared(picked) ? UNKNOWN : '');
  }
  if (options.length === 0) return UNKNOWN;
  return textOf(options.find(option => read(option, itemValue) === picked) ?? picked, itemKey);
}

/** Plain numbers can't be cleared: most of them were set by the screen, not by the user. */
export function canBeCleared(picked: unknown): boolean {
  if (typeof picked !== 'object' || picked === null) return typeof picked === 'string' && picked !== '';
  const value = read(picked, 'value');
  return Array.isArray(value) ? value.length > 0 : !isAbsent(value);
}

/** Every choice is reported with a `label` and a `value`, whatever the option calls them. */
export function withLabelAndValue(
  choice: Option,
  { itemKey = 'label', itemValue = 'value' }: OptionFields,
): object {
  const isNamed = !!read(choice, 'label') && !!read(choice, 'value');
  if (typeof choice === 'object' && (isNamed || Array.isArray(read(choice, 'value')))) return choice;
  return {
    ...(typeof choice === 'object' && choice),
    label: read(choice, itemKey),
    value: read(choice, itemValue),
  };
}

/** What the form submits for a chosen option: its value or, with `returnType: 'object'`, all of it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- as the server lists it
export function submittedOption(shown: unknown, { returnType }: { returnType?: 'object' }): any {
  if (returnType === 'object') return shown;
  if (typeof shown === 'object' && shown !== null) return 'value' in shown ? shown.value : undefined;
  return shown === null || shown === '' ? undefined : shown;
}
