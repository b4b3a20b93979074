import { type Ref, useRef, useState } from 'react';
import { messageOf } from '@/api/messageOf';
import { px2dp } from '@/VyComponent/base/metrics';
import { Wheel } from '@/VyComponent/base/wheel/Wheel';
import { Wheels } from '@/VyComponent/base/wheel/Wheels';
import { VySlideModal } from '@/VyComponent/base/VySlideModal';
import { latest } from '@/services/latest';
import { type Option, textOf } from './Option';
import { type SheetHandle, usePopup } from './usePopup';

export interface RequestPickerParams {
  /** The property that holds the labels of the first wheel. */
  itemKey?: string;
  /** The property that holds the labels of the second wheel. */
  childrenItemKey?: string;
  /** Loads the second wheel for an entry of the first one. */
  request: (entry: Option) => Promise<readonly Option[]>;
  rightButtonText?: string;
}

interface RequestPickerModalProps extends Partial<RequestPickerParams> {
  ref?: Ref<SheetHandle>;
  data?: readonly Option[];
  submit?: (chosen: Option) => void;
}

/** Two wheels. The second one is loaded for the entry that is selected in the first. */
export function RequestPickerModal({
  ref,
  data = [],
  itemKey,
  childrenItemKey,
  request,
  rightButtonText,
  submit,
}: RequestPickerModalProps) {
  const [rows, setRows] = useState({ parent: 0, child: 0 });
  const [children, setChildren] = useState<readonly Option[]>([]);
  const startRequest = useRef(latest()).current;

  const turnParent = async (parent: number) => {
    const isNewest = startRequest();
    setRows({ parent, child: 0 });
    setChildren([]);
    const entry = data[parent];
    if (entry === undefined || !request) return;
    try {
      const loaded = await request(entry);
      if (isNewest()) setChildren(loaded);
    } catch (failure) {
      if (isNewest()) $toast(messageOf(failure));
    }
  };
  const { isUsed, close, sheet } = usePopup(ref, () => void turnParent(0));
  if (!isUsed) return null;

  const confirm = () => {
    const chosen = request ? children[rows.child] : data[rows.parent];
    if (chosen === undefined) return;
    close();
    submit?.(chosen);
  };

  return (
    <VySlideModal {...sheet} viewHeight={px2dp(260)} confirmText={rightButtonText} onConfirm={confirm}>
      <Wheels>
        <Wheel labels={data.map(entry => textOf(entry, itemKey))} index={rows.parent} onTurn={turnParent} />
        <Wheel
          labels={children.map(entry => textOf(entry, childrenItemKey))}
          index={rows.child}
          onTurn={child => setRows({ ...rows, child })}
        />
      </Wheels>
    </VySlideModal>
  );
}
