import { read, textOf, type Option, type OptionFields } from './Option';

/** The result of a multiple choice, in the order chosen. */
export interface MultiOptionSelection {
  /** The chosen labels, joined with "、". */
  label: string;
  value: unknown[];
}

/** The chosen value of whatever a picker field holds: a plain value or a record with one. */
export const valueOf = (choice: unknown): unknown => read(choice, 'value') ?? choice ?? undefined;

export function valuesOf(choice: unknown): unknown[] {
  const values = read(choice, 'value');
  return Array.isArray(values) ? values : [];
}

/** Adds a value at the end or takes it out. */
export const toggled = <Value>(values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter(other => other !== value) : [...values, value];

/** Labels come from the options each time, so a label may hold any character. */
export function selectionOf(
  options: readonly Option[],
  values: unknown[],
  fields: OptionFields,
): MultiOptionSelection {
  const chosen = values.map(value => options.find(option => read(option, fields.itemValue) === value));
  const labels = chosen.filter(option => option !== undefined).map(option => textOf(option, fields.itemKey));
  return { label: labels.join('、'), value: values };
}
