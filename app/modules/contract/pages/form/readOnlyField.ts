import type { FieldRule } from '@/form/fields';
import type { FieldConfig } from '@/form/fieldTypes';

/** A read-only field about a party. It can only be corrected in the party's own record, but has to be valid here. */
export const readOnlyField = (title: string, type?: FieldRule['type']) =>
  ({ title, valueType: 'foldText', rules: type && [{ type }] }) satisfies FieldConfig;

export const readOnlyCityField = {
  title: '开户行所在省市',
  valueType: 'address',
  level: 'cities',
  disabled: true,
  placeholder: '-',
} as const;
