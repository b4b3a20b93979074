import { useRef } from 'react';
import type { RegionTreeNode } from '@/services/regions';
import { ChosenRow } from '../ChosenRow';
import type { PopupHandle } from '../choosers/usePopup';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';
import { RegionTagPanel } from './RegionTagPanel';
import { RegionTreeModal } from './RegionTreeModal';
import { useServerRegions } from './useServerRegions';

interface FormMultipleAddressProps
  extends WidgetProps<RegionTreeNode[]>, Omit<FieldRowProps, 'right' | 'children'> {}

const NONE: RegionTreeNode[] = [];

/** A field for any number of regions. */
export function FormMultipleAddress({ value, onChange, ...row }: FormMultipleAddressProps) {
  const popup = useRef<PopupHandle>(null);
  const { tree, load } = useServerRegions();
  const regions = value ?? NONE;

  const open = async () => {
    try {
      await load();
      popup.current?.show();
    } catch (failure) {
      $toast((failure as Error).message);
    }
  };
  return (
    <FieldRow
      {...row}
      right={
        <ChosenRow
          text=""
          placeholder={regions.length > 0 ? '' : `请选择${row.title ?? ''}`}
          disabled={row.disabled}
          onPress={open}
        />
      }
    >
      <RegionTagPanel dataSource={regions} />
      <RegionTreeModal ref={popup} options={tree} value={regions} onChange={onChange} />
    </FieldRow>
  );
}
