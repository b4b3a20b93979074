import { type CascadeFields, type ChosenChildren, toggleChild } from './cascade';
import { CascadeColumns } from './CascadeColumns';
import { childrenOf, type Option, read, textOf } from './Option';

interface CascadeMultiListProps extends CascadeFields {
  options: readonly Option[];
  /** The parent whose children are shown. */
  parentIndex?: number;
  onParent: (index: number) => void;
  chosen: ChosenChildren;
  onChange: (chosen: ChosenChildren) => void;
}

/** Two columns for choosing any number of children, from any parents. */
export function CascadeMultiList({
  options,
  parentIndex = 0,
  onParent,
  chosen,
  onChange,
  itemKey = 'label',
  itemChildrenKey = 'label',
}: CascadeMultiListProps) {
  const parent = options[parentIndex];
  const children = childrenOf(parent, {});
  const chosenOf = (option: Option | undefined) => chosen.get(read(option, 'value')) ?? [];

  return (
    <CascadeColumns
      parents={options.map(option => textOf(option, itemKey))}
      parentIndex={parentIndex}
      onParent={onParent}
      countOf={index => chosenOf(options[index]).length}
      isChosen={index => chosenOf(parent).includes(read(children[index], 'value'))}
      onChild={index => onChange(toggleChild(chosen, parent!, children[index]!))}
    >
      {children.map(child => textOf(child, itemChildrenKey))}
    </CascadeColumns>
  );
}
