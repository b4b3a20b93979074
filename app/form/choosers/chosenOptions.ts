import { read, textOf, type Option, type OptionFields } from './Option';

/** The result of a multiple choice, in the order chosen. */
export interface MultiOptionSelection {
  /** The chosen labels, joined with "、". */
  label: string;
  value: unknown[];
}

/** The chosen value of a picker field, which holds a plain value or an object with a `value`. */
export const valueOf = (choice: unknown): unknown => read(choice, 'value') ?? choice ?? undefined;

export function valuesOf(choice: unknown): unknown[] {
  const values = read(choice, 'value');
  return Array.isArray(values) ? values : [];
}

/** Removes the value if it is in the list, otherwise adds it at the end. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter(other => other !== value) : [...values, value];

/** Labels are looked up in the options. They can't be read back from the joined text, as a label may contain "、". */
export function selectionOf(
  options: readonly Option[],
  values: unknown[],
  fields: OptionFields,
): MultiOptionSelection {
  const chosen = values.map(value => options.find(option => read(option, fields.itemValue) === value));
  const labels = chosen.filter(option => option !== undefined).map(option => textOf(option, fields.itemKey));
  return { label: labels.join('、'), value: values };
}
