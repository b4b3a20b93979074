import type { FilterLevels, FilterNode } from '@/form/filterPanels/filterModel';
import { serverRegions } from '@/services/places/regions';

/** One filter of a list: the button that opens it, and what its panel offers. */
export interface FilterConfig extends Omit<
  FilterLevels,
  'labelKey' | 'valueKey' | 'childrenLabelKey' | 'childrenValueKey'
> {
  /** The button's text while nothing is chosen. */
  name: string;
  /** "multiple" is a list with two levels, "fold" is the tree of device categories. The default is a list. */
  filterType?: 'normal' | 'multiple' | 'grid' | 'address' | 'fold';
  /** Fetches the options; used instead of `options`. */
  load?: () => Promise<readonly FilterNode[] | undefined>;
  /** The name of a list in `dictStore.dictData`, which is used instead of `options`. */
  type?: string;
  /** The field that holds both label and value of the first level. `itemLabel` and `itemValue` override it. */
  itemKey?: string;
  itemLabel?: string;
  itemValue?: string;
  /** The same below the first level. */
  itemChildrenKey?: string;
  itemChildrenValue?: string;
  /** Cells per row of a grid. */
  column?: 1 | 2 | 3 | 4 | 6;
  multiple?: boolean;
  /** The entry of a list that is chosen initially. */
  start?: FilterNode;
  /** The ids that are chosen initially in the category tree. */
  defaultValue?: readonly unknown[];
  /** False hides the arrows on categories that have others below them. */
  multi?: boolean;
}

export type FilterConfigs = Record<string, FilterConfig>;

type PanelKind = 'fold' | 'address' | 'grid' | 'list';

/** The kind of a filter's panel. Filters without a `filterType` may be named "address" or "grid" instead. */
export function panelKind(key: string, { filterType }: FilterConfig): PanelKind {
  const named = (kind: string) => kind === 'fold' || kind === 'address' || kind === 'grid';
  if (filterType && named(filterType)) return filterType;
  return key === 'address' || key === 'grid' ? key : 'list';
}

/** Converts the configuration of a filter to the properties of its panel. */
export const panelProps = ({
  itemKey,
  itemLabel = itemKey,
  itemValue = itemKey,
  itemChildrenKey,
  itemChildrenValue = itemChildrenKey,
  level,
  ...panel
}: FilterConfig) => ({
  ...panel,
  labelKey: itemLabel,
  valueKey: itemValue,
  childrenLabelKey: itemChildrenKey,
  childrenValueKey: itemChildrenValue,
  level: level ?? (panel.filterType === 'multiple' ? 2 : undefined),
});

/** The function that fetches a filter's options. Undefined if they are given. */
export const optionsLoaderOf = (key: string, config: FilterConfig) =>
  config.load ?? (panelKind(key, config) === 'address' ? serverRegions : undefined);
