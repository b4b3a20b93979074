import { omit } from 'es-toolkit';
import type { dictionary } from '@/form/choosers/dictionary';
import type { OptionItem } from '@/stores/dictStore';
import type { QueryFilter } from './QueryFilter';

type Options = readonly OptionItem<unknown>[];

type Dictionary = ReturnType<typeof dictionary>;

const isDictionary = (source: object): source is Dictionary => 'load' in source;
const isList = (source: object): source is Options => Array.isArray(source);

/**
 * Narrows a list down by one of several options: `optionFilter('status', '合同状态', SIGN_STATUS)`. The options are a table
 * of codes, a list, or a dictionary of the server: `dictionary('constructionContent')`. `key` is the field of the
 * request that gets the chosen value.
 */
export const optionFilter = <Field extends string>(
  key: Field,
  name: string,
  source: Record<string, OptionItem<unknown>> | Options | Dictionary,
  look: Pick<QueryFilter, 'filterType' | 'column' | 'start'> = {},
): QueryFilter<Partial<Record<Field, unknown>>> => ({
  ...look,
  key,
  name,
  ...(isDictionary(source)
    ? source
    : // The panel adds its own "全部".
      { options: isList(source) ? source : Object.values(omit(source, ['ALL'])) }),
  query: (option?: Record<string, unknown>) =>
    ({ [key]: option?.[isDictionary(source) ? source.itemValue : 'value'] }) as Partial<
      Record<Field, unknown>
    >,
});
