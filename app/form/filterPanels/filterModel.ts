import type { Path } from '@/services/trees/path';
import { childrenOf, read, textOf } from '../choosers/Option';

/** Any record that a filter offers. Choices contain the records themselves, not their ids. */
export type FilterNode = object;

/** The nodes from the first level down to a chosen one. It may end early with "全部", which includes everything below. */
export type FilterPath = Path<FilterNode>;

export interface FilterResult {
  data: FilterPath[];
  /** The text for the button that opened the panel, or null if the filter is off. */
  label: string | null;
  value: unknown;
}

/** What the levels of a filter offer, and which fields of the records hold their labels and values. */
export interface FilterLevels {
  options?: readonly FilterNode[];
  /** Returns the children of a node, instead of `options`. The first level is 1, and its parent is an empty object. */
  getOptions?: (parent: FilterNode, level: number) => readonly FilterNode[] | undefined;
  /** How many levels there are. */
  level?: number;
  childrenKey?: string;
  labelKey?: string;
  valueKey?: string;
  /** The same fields below the first level. */
  childrenLabelKey?: string;
  childrenValueKey?: string;
  /** Offers "全部" on the first level, and with `unrestricted` on the others as well. */
  deselectable?: boolean;
  unrestricted?: boolean;
  deselectionText?: string;
  /** The texts for "全部" by level. */
  deselectionTexts?: readonly (string | undefined)[];
}

const labelKeyAt = ({ labelKey = 'label', childrenLabelKey = 'label' }: FilterLevels, level: number) =>
  level === 0 ? labelKey : childrenLabelKey;

const valueKeyAt = ({ valueKey = 'value', childrenValueKey = 'value' }: FilterLevels, level: number) =>
  level === 0 ? valueKey : childrenValueKey;

const allText = ({ deselectionTexts, deselectionText = '全部' }: FilterLevels, level: number) =>
  deselectionTexts?.[level] ?? deselectionText;

export const labelAt = (levels: FilterLevels, node: FilterNode, level: number): string =>
  textOf(node, labelKeyAt(levels, level));

const valueAt = (levels: FilterLevels, node: FilterNode | undefined, level: number): unknown =>
  node && read(node, valueKeyAt(levels, level));

/** Whether a node is the "全部" of its level. */
export function isAll(levels: FilterLevels, node: FilterNode | undefined, level: number): boolean {
  const value = valueAt(levels, node, level);
  return node !== undefined && (value === null || value === allText(levels, level));
}

/** Whether a path begins with all nodes of another one. */
export const startsWithPath = (levels: FilterLevels, path: FilterPath, start: FilterPath): boolean =>
  start.length <= path.length &&
  start.every((node, level) => valueAt(levels, node, level) === valueAt(levels, path[level], level));

/** The lists that are shown side by side while a path is open. */
export function filterColumns(levels: FilterLevels, open: FilterPath): FilterNode[][] {
  const { level: depth = 1, options, getOptions, deselectable = true, unrestricted = false } = levels;
  const columns: FilterNode[][] = [];
  let parent: FilterNode | undefined = {};
  let nodes = options ?? [];
  for (let level = 0; level < depth; level++) {
    const offered: readonly FilterNode[] = getOptions
      ? ((parent && getOptions(parent, level + 1)) ?? [])
      : nodes;
    const hasAll = deselectable && parent !== undefined && (level === 0 || unrestricted);
    // If label and value are the same field, the text replaces the null. `isAll` recognises both.
    const all = {
      [valueKeyAt(levels, level)]: null,
      [labelKeyAt(levels, level)]: allText(levels, level),
    };
    columns.push(hasAll ? [all, ...offered] : [...offered]);

    const value = valueAt(levels, open[level], level);
    parent = open[level] && offered.find(node => valueAt(levels, node, level) === value);
    nodes = parent ? (childrenOf(parent, levels) as FilterNode[]) : [];
  }
  return columns;
}

/** The result of a single choice. Undefined while there is a further level to choose from. */
export function singleChoice(
  levels: FilterLevels,
  path: FilterPath,
): Omit<FilterResult, 'value'> | undefined {
  const level = path.length - 1;
  const node = path[level];
  if (!node) return undefined;
  if (isAll(levels, node, level)) {
    const parent = path[level - 1];
    return parent ? { data: [path], label: labelAt(levels, parent, level - 1) } : { data: [], label: null };
  }
  return path.length === (levels.level ?? 1)
    ? { data: [path], label: labelAt(levels, node, level) }
    : undefined;
}

/** Whether a path ends with "全部" and thereby includes the other one. */
const includesPath = (levels: FilterLevels, path: FilterPath, other: FilterPath): boolean =>
  isAll(levels, path.at(-1), path.length - 1) && startsWithPath(levels, other, path.slice(0, -1));

/** Adds a path to a multiple choice, or removes it. "全部" and the paths that it includes exclude each other. */
export function togglePath(
  levels: FilterLevels,
  selection: readonly FilterPath[],
  path: FilterPath,
): FilterPath[] {
  const isChosen = selection.some(other => startsWithPath(levels, other, path));
  const rest = selection.filter(
    other =>
      !startsWithPath(levels, other, path) &&
      !includesPath(levels, path, other) &&
      !includesPath(levels, other, path),
  );
  return isChosen ? rest : [...rest, path];
}
