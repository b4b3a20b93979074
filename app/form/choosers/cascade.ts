import { childrenOf, read, textOf, type Option, type OptionFields } from './Option';
import { toggled } from './chosenOptions';

/** In a two-column list, parents and children may have their labels and values in different properties. */
export interface CascadeFields extends OptionFields {
  itemChildrenKey?: string;
  itemChildrenValue?: string;
}

/** The indexes of the chosen entries, so that the list reopens at the same place. */
export interface CascadePosition {
  parentIndex?: number;
  childrenIndex?: number;
}

/** The result of a choice: the fields of the chosen entry, and where in the list it was chosen. */
export interface CascadeData extends CascadePosition {
  label: unknown;
  value: unknown;
  filterSelectName: unknown;
  children?: Option;
  parent?: Option;
  [field: string]: unknown;
}

/** The position at which the list opens. If there is only one parent, it is already open. */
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

/** The values of the chosen children, in the order chosen, by the value of their parent. */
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

/** Restores the chosen children from a former result. */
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

/** Returns undefined if no child is chosen. */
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
