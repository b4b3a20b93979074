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
  /** "multi" lets the user choose several children. */
  type?: string;
  options?: readonly Option[];
  /** With "multi": the former result, which is shown as chosen. */
  value?: unknown;
  /** The position at which the popup opens, such as the former result for a single child. */
  defaultValue?: unknown;
  onPress?: (data: CascadeData | CascadeMultiData) => void;
}

/** A popup with two columns, such as people by region, or purposes by group. */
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
