import type { Ref } from 'react';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import {
  cascadeData,
  type CascadeData,
  type CascadeFields,
  cascadeMultiData,
  type CascadeMultiData,
  chosenChildren,
  startAt,
} from './cascade';
import { CascadeMultiList } from './CascadeMultiList';
import { CascadeSingleList } from './CascadeSingleList';
import { ConfirmBar } from './ConfirmBar';
import type { Option } from './Option';
import { type SheetHandle, usePopup } from './usePopup';
import { useStateFrom } from './useStateFrom';

export interface CascadeSelectModalProps extends CascadeFields {
  ref?: Ref<SheetHandle>;
  /** "multi" for several children. */
  type?: string;
  options?: readonly Option[];
  /** A former result of several children. */
  value?: unknown;
  /** Where the popup opens for one child. */
  defaultValue?: unknown;
  onPress?: (data: CascadeData | CascadeMultiData) => void;
}

/** Two columns to choose from: people of a region, purposes of a group. */
export function CascadeSelectModal({
  ref,
  type,
  options = [],
  value,
  defaultValue,
  onPress,
  ...fields
}: CascadeSelectModalProps) {
  const { isUsed, close, sheet } = usePopup(ref);
  const [position, setPosition] = useStateFrom(options, () => startAt(options, defaultValue ?? undefined));
  const [chosen, setChosen] = useStateFrom([options, value] as const, ([from, former]) =>
    chosenChildren(from, former),
  );
  if (!isUsed) return null;

  const isMulti = type === 'multi';

  const confirm = () => {
    const data = isMulti ? cascadeMultiData(options, chosen) : cascadeData(options, position, fields);
    if (!data?.children) return;
    onPress?.(data);
    close();
  };

  return (
    <VySimpleModal {...sheet} offsetY={300}>
      {isMulti ? (
        <CascadeMultiList
          {...fields}
          options={options}
          parentIndex={position.parentIndex}
          onParent={parentIndex => setPosition({ parentIndex })}
          chosen={chosen}
          onChange={setChosen}
        />
      ) : (
        <CascadeSingleList {...fields} options={options} position={position} onChange={setPosition} />
      )}
      <ConfirmBar onPress={confirm} />
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}
