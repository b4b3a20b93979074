import { useEffect, useRef } from 'react';
import type { SheetHandle } from '../choosers/usePopup';
import { AddressMultiSelectModal } from './AddressMultiSelectModal';
import { AddressSelectModal } from './AddressSelectModal';
import type { AddressRequest } from './AddressSelectorProvider';

export function AddressPopups({ request }: { request: AddressRequest }) {
  const single = useRef<SheetHandle>(null);
  const multiple = useRef<SheetHandle>(null);
  useEffect(() => (request.multiple ? multiple : single).current?.show(), [request]);
  return (
    <>
      <AddressSelectModal ref={single} confirm={request.callback} />
      <AddressMultiSelectModal ref={multiple} confirm={request.callback} />
    </>
  );
}
