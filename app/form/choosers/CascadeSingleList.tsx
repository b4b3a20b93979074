import { type CascadeFields, type CascadePosition } from './cascade';
import { CascadeColumns } from './CascadeColumns';
import { childrenOf, type Option, textOf } from './Option';

interface CascadeSingleListProps extends CascadeFields {
  options: readonly Option[];
  position: CascadePosition;
  onChange: (position: CascadePosition) => void;
}

/** Two columns for choosing a single child. */
export function CascadeSingleList({
  options,
  position: { parentIndex, childrenIndex },
  onChange,
  itemKey = 'label',
  itemChildrenKey = 'label',
  childrenKey,
}: CascadeSingleListProps) {
  return (
    <CascadeColumns
      parents={options.map(option => textOf(option, itemKey))}
      parentIndex={parentIndex}
      onParent={index => index !== parentIndex && onChange({ parentIndex: index })}
      isChosen={index => index === childrenIndex}
      onChild={index => onChange({ parentIndex, childrenIndex: index })}
    >
      {childrenOf(options[parentIndex ?? -1], { childrenKey }).map(child => textOf(child, itemChildrenKey))}
    </CascadeColumns>
  );
}
