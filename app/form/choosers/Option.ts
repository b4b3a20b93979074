/** What pickers offer: any record, or a plain text or number that is its own label and value. */
export type Option = object | string | number;

/** The properties of an option that hold its label, its value and the options under it. */
export interface OptionFields {
  itemKey?: string;
  itemValue?: string;
  childrenKey?: string;
}

/** Reads a property of an option. Without a property name, it returns the option itself. */
export const read = (option: unknown, field?: string): unknown =>
  field && typeof option === 'object' && option !== null
    ? (option as Record<string, unknown>)[field]
    : option;

export function textOf(option: unknown, field?: string): string {
  const label = read(option, field);
  return typeof label === 'string' || typeof label === 'number' ? String(label) : '';
}

export function childrenOf(option: unknown, { childrenKey = 'children' }: OptionFields): Option[] {
  const children = typeof option === 'object' ? read(option, childrenKey) : undefined;
  return Array.isArray(children) ? (children as Option[]) : [];
}
