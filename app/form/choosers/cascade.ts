import { childrenOf, read, textOf, type Option, type OptionFields } from './Option';
import type { Path } from './path';
import { toggled } from './chosenOptions';

/** Parents and children of a two-column list may name their labels and values differently. */
export interface CascadeFields extends OptionFields {
  itemChildrenKey?: string;
  itemChildrenValue?: string;
}

/** Where the chosen entries stand, so that the list reopens at the same place. */
export interface CascadePosition {
  parentIndex?: number;
  childrenIndex?: number;
}

/** The chosen child's own fields, and around them what the choice was. */
export interface CascadeData extends CascadePosition {
  label: unknown;
  value: unknown;
  filterSelectName: unknown;
  children?: Option;
  parent?: Option;
  [field: string]: unknown;
}

export interface CascadeSelection {
  type?: string;
  data: CascadeData;
}

/** Opens at the given place; a single parent needs no tap. */
export function startPath(
  options: readonly Option[],
  at: CascadePosition | undefined,
  fields: CascadeFields,
): Path<Option> {
  const parent = options[at?.parentIndex ?? (options.length === 1 ? 0 : -1)];
  if (parent === undefined) return [];
  const child = childrenOf(parent, fields)[at?.childrenIndex ?? -1];
  return child === undefined ? [parent] : [parent, child];
}

export function cascadeData(
  options: readonly Option[],
  [parent, child]: Path<Option>,
  {
    itemKey = 'label',
    itemValue = 'value',
    itemChildrenKey = 'label',
    itemChildrenValue = 'value',
    ...fields
  }: CascadeFields,
): CascadeData | undefined {
  if (parent === undefined) return undefined;
  const chosen = child ?? parent;
  const label = read(chosen, child === undefined ? itemKey : itemChildrenKey);
  return {
    label,
    ...(typeof chosen === 'object' && chosen),
    filterSelectName: label,
    children: child,
    parent,
    value: read(chosen, child === undefined ? itemValue : itemChildrenValue),
    parentIndex: options.indexOf(parent),
    childrenIndex: child === undefined ? undefined : childrenOf(parent, fields).indexOf(child),
  };
}

/** Chosen child values by the value of their parent, in the order chosen. */
export type ChosenChildren = ReadonlyMap<unknown, readonly unknown[]>;

interface ChosenIds {
  parentIdArr: unknown[];
  childrenIdArr: unknown[];
}

export interface CascadeMultiData extends ChosenIds {
  parentLabelArr: string[];
  children: { childrenIdArr: unknown[]; childrenLabelArr: string[] };
  /** The labels of the chosen children, joined with "、". */
  label: string;
  value: ChosenIds;
}

export interface CascadeMultiSelection {
  data: CascadeMultiData;
}

const valueOfOption = (option: Option) => read(option, 'value');

export const toggleChild = (chosen: ChosenChildren, parent: Option, child: Option): ChosenChildren => {
  const key = valueOfOption(parent);
  return new Map(chosen).set(key, toggled(chosen.get(key) ?? [], valueOfOption(child)));
};

/** Reads a former selection back. */
export function chosenChildren(options: readonly Option[], held: unknown): ChosenChildren {
  const { parentIdArr = [], childrenIdArr = [] } = (read(held, 'value') ?? {}) as Partial<ChosenIds>;
  const parents = options.filter(parent => parentIdArr.includes(valueOfOption(parent)));
  return new Map(
    parents.map(parent => [
      valueOfOption(parent),
      childrenOf(parent, {})
        .map(valueOfOption)
        .filter(value => childrenIdArr.includes(value)),
    ]),
  );
}

/** Nothing while no child is chosen. A parent stays part of the selection when its last child is taken out again. */
export function cascadeMultiData(
  options: readonly Option[],
  chosen: ChosenChildren,
): CascadeMultiData | undefined {
  const parents = options.filter(parent => chosen.has(valueOfOption(parent)));
  const of = (parent: Option) => chosen.get(valueOfOption(parent)) ?? [];
  const parentIdArr = parents.map(valueOfOption);
  const childrenIdArr = parents.flatMap(of);
  if (childrenIdArr.length === 0) return undefined;

  const childrenLabelArr = parents.flatMap(parent =>
    childrenOf(parent, {})
      .filter(child => of(parent).includes(valueOfOption(child)))
      .map(child => textOf(child, 'label')),
  );
  return {
    parentIdArr,
    childrenIdArr,
    parentLabelArr: parents.map(parent => textOf(parent, 'label')),
    children: { childrenIdArr, childrenLabelArr },
    label: childrenLabelArr.join('、'),
    value: { parentIdArr, childrenIdArr },
  };
}
