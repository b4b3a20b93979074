import { useRef } from 'react';
import { type RegionTreeNode, serverRegions } from '@/services/places/regions';
import { ChosenRow } from '../ChosenRow';
import type { SheetHandle } from '../choosers/usePopup';
import { useServerList } from '../choosers/useServerList';
import { FieldRow, type FieldRowProps } from '../FieldRow';
import type { WidgetProps } from '../fields';
import { RegionTagPanel } from './RegionTagPanel';
import { RegionTreeModal } from './RegionTreeModal';

interface FormMultipleAddressProps
  extends WidgetProps<RegionTreeNode[]>, Omit<FieldRowProps, 'right' | 'children'> {
  placeholder?: string;
}

const NONE: RegionTreeNode[] = [];

/** A field for any number of regions. */
export function FormMultipleAddress({ value, onChange, placeholder, ...row }: FormMultipleAddressProps) {
  const popup = useRef<SheetHandle>(null);
  const { list: tree = NONE, loadList } = useServerList(serverRegions);
  const regions = value ?? NONE;
  return (
    <FieldRow
      {...row}
      right={
        <ChosenRow
          title={row.title}
          text=""
          placeholder={regions.length > 0 ? '' : (placeholder ?? `请选择${row.title ?? ''}`)}
          disabled={row.disabled}
          onPress={async () => (await loadList()) && popup.current?.show()}
        />
      }
    >
      <RegionTagPanel dataSource={regions} />
      <RegionTreeModal ref={popup} title={row.title} options={tree} value={regions} onChange={onChange} />
    </FieldRow>
  );
}
