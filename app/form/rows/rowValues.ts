import type { AnyField, FormValues, SmallFormStore, CreateSmallForm, ValidationOptions } from '../fields';

/**
 * The fields of a row, or a function of the row's values and its number, from 1. It is declared as a method, so that
 * the function can name the types of the values.
 */
export type RowFields<Declared> = Declared | { by(row: FormValues, number: number): Declared }['by'];

interface RowsField extends AnyField {
  fields?: RowFields<Record<string, AnyField>>;
}

export const fieldsOfRow = ({ fields = {} }: RowsField, row: FormValues, number: number) =>
  typeof fields === 'function' ? fields(row, number) : fields;

/** Rows that were set before the field was declared are plain values at first, not forms. */
export const isForm = (row: object): row is SmallFormStore => 'validateFields' in row;

/** Creates a small form for each row, filled with the row's values. */
export function toRowForms(
  given: unknown,
  field: RowsField,
  createForm: CreateSmallForm,
): readonly SmallFormStore[] {
  if (!Array.isArray(given)) return [];
  if (given.every(isForm)) return given;
  return given.map((row: FormValues, index) =>
    isForm(row) ? row : createForm(fieldsOfRow(field, row, index + 1), row),
  );
}

export const submittedRows = (rows: unknown): FormValues[] =>
  (rows as readonly SmallFormStore[]).map(row => row.getData());

/** Validates the form of each row, which also marks the invalid field. */
export async function checkRows(rows: unknown, options: ValidationOptions): Promise<void> {
  for (const row of (rows ?? []) as readonly SmallFormStore[]) await row.validateFields([], options);
}
