import { serverRegions } from '@/services/places/regions';
import type { FilterLevels, FilterNode } from '../Filter/filterModel';

/** One filter of a list: the button that opens it, and what its panel offers. */
export interface FilterConfig extends Omit<
  FilterLevels,
  'labelKey' | 'valueKey' | 'childrenLabelKey' | 'childrenValueKey'
> {
  /** The button's text while nothing is chosen. */
  name: string;
  /** "multiple" has two levels, "fold" is the category tree; anything else is a list. */
  filterType?: 'normal' | 'multiple' | 'grid' | 'address' | 'fold';
  /** Fetches the options; in place of `options`. */
  load?: () => Promise<readonly FilterNode[] | undefined>;
  /** The name of a list that the app brings itself, in place of the options. */
  type?: string;
  /** The field with label and value of first-level options, unless they have fields of their own. */
  itemKey?: string;
  itemLabel?: string;
  itemValue?: string;
  /** The same below the first level. */
  itemChildrenKey?: string;
  itemChildrenValue?: string;
  /** Cells in a row of a grid. */
  column?: 1 | 2 | 3 | 4 | 6;
  multiple?: boolean;
  /** The entry of a list that is chosen to begin with. */
  start?: FilterNode;
  /** The ids with which the category tree opens first. */
  defaultValue?: readonly unknown[];
  /** False: no arrows tell which categories open. */
  multi?: boolean;
}

export type FilterConfigs = Record<string, FilterConfig>;

type PanelKind = 'fold' | 'address' | 'grid' | 'list';

/** A filter that says nothing of its kind may be named after it. */
export function panelKind(key: string, { filterType }: FilterConfig): PanelKind {
  const named = (kind: string) => kind === 'fold' || kind === 'address' || kind === 'grid';
  if (filterType && named(filterType)) return filterType;
  return key === 'address' || key === 'grid' ? key : 'list';
}

/** What a filter declares, under the panel's own names. */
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

/** How the options come, where they have to be fetched. */
export const optionsLoaderOf = (key: string, config: FilterConfig) =>
  config.load ?? (panelKind(key, config) === 'address' ? serverRegions : undefined);
