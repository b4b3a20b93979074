import type { AnyField, FormValues } from '../fields';
import { HeldValues } from '../HeldValues';
import type { ValidationOptions } from '../validateFormFields';

/** The small form of a row, by the row's values and its number from 1. */
export type RowFields<Declared> = Declared | ((row: FormValues, number: number) => Declared);

interface RowsField extends AnyField {
  fields?: RowFields<Record<string, AnyField>>;
}

export const fieldsOfRow = ({ fields = {} }: RowsField, row: FormValues, number: number) =>
  typeof fields === 'function' ? fields(row, number) : fields;

function holding(row: FormValues, field: RowsField, number: number): HeldValues {
  const held = new HeldValues(fieldsOfRow(field, row, number) as never);
  held.setData(row);
  return held;
}

const isHeld = (row: unknown) => row instanceof HeldValues;

/** Each row is a form's values, which begin with what they are given. */
export function heldRows(given: unknown, field: RowsField): readonly object[] {
  if (!Array.isArray(given)) return [];
  if (given.every(isHeld)) return given;
  return given.map((row: FormValues, index) => (isHeld(row) ? row : holding(row, field, index + 1)));
}

export const submittedRows = (rows: unknown): FormValues[] =>
  (rows as readonly HeldValues[]).map(row => row.getData());

/** The field that fails is marked in its row. */
export async function checkRows(rows: unknown, options: ValidationOptions): Promise<void> {
  for (const row of (rows ?? []) as readonly HeldValues[]) await row.validateFields([], options);
}
