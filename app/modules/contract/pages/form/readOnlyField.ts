import type { FieldRule } from '@/form/fields';
import type { FieldConfig } from '@/form/fieldTypes';

/** What is known of a party. It is corrected where the party is kept, yet has to be in order here. */
export const readOnlyField = (title: string, type?: FieldRule['type']) =>
  ({ title, valueType: 'foldText', rules: type && [{ type }] }) satisfies FieldConfig;

export const readOnlyCityField = {
  title: '开户行所在省市',
  valueType: 'address',
  level: 'cities',
  disabled: true,
  placeholder: '-',
} as const;
