import { childrenOf, read, textOf, type Option, type OptionFields } from './Option';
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

/** Opens at the given place; a single parent needs no tap. */
export function startAt(options: readonly Option[], at: CascadePosition = {}): CascadePosition {
  if (at.parentIndex !== undefined) return at;
  return options.length === 1 ? { parentIndex: 0 } : {};
}

/** The chosen child, or its parent while none is chosen. */
export function cascadeData(
  options: readonly Option[],
  { parentIndex, childrenIndex }: CascadePosition,
  fields: CascadeFields,
): CascadeData | undefined {
  const parent = options[parentIndex ?? -1];
  if (parent === undefined) return undefined;
  const child = childrenOf(parent, fields)[childrenIndex ?? -1];
  const chosen = child ?? parent;
  const {
    itemKey = 'label',
    itemValue = 'value',
    itemChildrenKey = 'label',
    itemChildrenValue = 'value',
  } = fields;
  const [labelKey, valueKey] =
    child === undefined ? [itemKey, itemValue] : [itemChildrenKey, itemChildrenValue];
  const label = read(chosen, labelKey);
  return {
    label,
    ...(typeof chosen === 'object' && chosen),
    filterSelectName: label,
    children: child,
    parent,
    value: read(chosen, valueKey),
    parentIndex,
    childrenIndex,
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

const valueOfOption = (option: Option) => read(option, 'value');

export const toggleChild = (chosen: ChosenChildren, parent: Option, child: Option): ChosenChildren => {
  const key = valueOfOption(parent);
  return new Map(chosen).set(key, toggled(chosen.get(key) ?? [], valueOfOption(child)));
};

/** Reads a former selection back. */
export function chosenChildren(options: readonly Option[], former: unknown): ChosenChildren {
  const { parentIdArr = [], childrenIdArr = [] } = (read(former, 'value') ?? {}) as Partial<ChosenIds>;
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

/** Nothing while no child is chosen. */
export function cascadeMultiData(
  options: readonly Option[],
  chosen: ChosenChildren,
): CascadeMultiData | undefined {
  const of = (parent: Option) => chosen.get(valueOfOption(parent)) ?? [];
  const parents = options.filter(parent => of(parent).length > 0);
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
