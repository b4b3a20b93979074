import { omit } from 'es-toolkit';
import { type DictCode, dictStore, type OptionItem } from '@/stores/dictStore';
import type { ListFilter } from './ListFilter';

type Options = readonly OptionItem<unknown>[];

/** A table of codes, a list, or where the list comes from. */
type Source = Record<string, OptionItem<unknown>> | Options | (() => Promise<Options>);

const isList = (source: Source): source is Options => Array.isArray(source);

/**
 * Narrows a list down by one of several options: `optionFilter('status', '合同状态', SIGN_STATUS)`.
 * `key` is the field of the request that the chosen value goes to.
 */
export const optionFilter = (
  key: string,
  name: string,
  source: Source,
  look: Pick<ListFilter, 'filterType' | 'column' | 'start'> = {},
): ListFilter => ({
  ...look,
  key,
  name,
  ...(typeof source === 'function'
    ? { load: source }
    : // The panel brings its own "全部".
      { options: isList(source) ? source : Object.values(omit(source, ['ALL'])) }),
  query: (option?: OptionItem<unknown>) => ({ [key]: option?.value }),
});

/** A dictionary of the server as options of a filter. */
export const dictionary = (code: DictCode) => async (): Promise<Options> =>
  (await dictStore.getData(code)).map(({ code: value, name: label }) => ({ value, label }));
