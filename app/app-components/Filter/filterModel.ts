import { childrenOf, read, textOf } from '@/form/choosers/Option';
import type { Path } from '@/form/choosers/path';

/** Any record that a filter offers. Choices hold the records themselves. */
export type FilterNode = object;

/** The way from the first level down to a chosen node. It may end early with "全部", which stands for all below. */
export type FilterPath = Path<FilterNode>;

export interface FilterResult {
  data: FilterPath[];
  /** The text for the button that opened the panel; nothing when the filter is off. */
  label: string | null;
  value: unknown;
}

/** What the levels of a filter offer, and which fields of the records name them. */
export interface FilterLevels {
  options?: readonly FilterNode[];
  /** In place of the options: what lies under a node; the first level is 1 and has an empty parent. */
  getOptions?: (parent: FilterNode, level: number) => readonly FilterNode[] | undefined;
  /** How many levels there are. */
  level?: number;
  childrenKey?: string;
  labelKey?: string;
  valueKey?: string;
  /** Below the first level. */
  childrenLabelKey?: string;
  childrenValueKey?: string;
  /** Offers "全部": on the first level, and below it too when unrestricted. */
  deselectable?: boolean;
  unrestricted?: boolean;
  deselectionText?: string;
  /** Text by level. */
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

/** Whether a node stands for everything on its level. */
export function isAll(levels: FilterLevels, node: FilterNode | undefined, level: number): boolean {
  const value = valueAt(levels, node, level);
  return node !== undefined && (value === null || value === allText(levels, level));
}

/** Whether a path leads through all nodes of another one. */
export const startsWithPath = (levels: FilterLevels, path: FilterPath, start: FilterPath): boolean =>
  start.length <= path.length &&
  start.every((node, level) => valueAt(levels, node, level) === valueAt(levels, path[level], level));

/** The lists that stand side by side while a path is open. */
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
    // Where label and value are one field, the text stays.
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

/** What a single choice reports; nothing while a level is left to choose from. */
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

/** Whether a path ends with "全部" and the other one lies in what it stands for. */
const includesPath = (levels: FilterLevels, path: FilterPath, other: FilterPath): boolean =>
  isAll(levels, path.at(-1), path.length - 1) && startsWithPath(levels, other, path.slice(0, -1));

/** Adds a path to a multiple choice, or takes it out. "全部" and what it stands for exclude each other. */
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
