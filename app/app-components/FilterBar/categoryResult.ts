import { childrenOf, type Option, read, textOf } from '@/form/choosers/Option';
import { pathOf } from '@/services/trees/path';

export interface CategoryPanelResult {
  /** The chosen categories from the top, each with its label and id. */
  data: Record<string, unknown>[];
  ids: readonly unknown[];
  /** The id of the deepest chosen category, or an empty text if there is none. */
  id: unknown;
  filterSelectName: string;
}

export function categoryResult(
  options: readonly Option[],
  ids: readonly unknown[],
  { itemKey = 'name', childrenKey }: { itemKey?: string; childrenKey?: string },
): CategoryPanelResult {
  const tree = { roots: options, childrenOf: (option: Option) => childrenOf(option, { childrenKey }) };
  const path = pathOf(tree, ids, node => read(node, 'id'));
  const data = path.map(node => ({ [itemKey]: textOf(node, itemKey), id: read(node, 'id') }));
  return { data, ids, id: data.at(-1)?.id ?? '', filterSelectName: textOf(path.at(-1), itemKey) };
}
