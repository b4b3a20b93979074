import type { AnyField, FormValues, SmallFormStore, CreateSmallForm, ValidationOptions } from '../fields';

/** The small form of a row, by the row's values and its number from 1. A function may name the types of the values. */
export type RowFields<Declared> = Declared | { by(row: FormValues, number: number): Declared }['by'];

interface RowsField extends AnyField {
  fields?: RowFields<Record<string, AnyField>>;
}

export const fieldsOfRow = ({ fields = {} }: RowsField, row: FormValues, number: number) =>
  typeof fields === 'function' ? fields(row, number) : fields;

/** Filled in before the field was there, rows become forms when it is. */
export const isForm = (row: object): row is SmallFormStore => 'validateFields' in row;

/** Each row is a form's values, which begin with what they are given. */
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

/** The field that fails is marked in its row. */
export async function checkRows(rows: unknown, options: ValidationOptions): Promise<void> {
  for (const row of (rows ?? []) as readonly SmallFormStore[]) await row.validateFields([], options);
}
