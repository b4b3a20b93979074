import { useCallback } from 'react';
import type { RegionTreeNode } from '@/services/places/regions';
import { popupService } from '../choosers/popupService';
import type { AddressSelection } from './addressSelection';

type OnSelect = (result: AddressSelection | RegionTreeNode[]) => void;

export interface AddressRequest {
  callback: OnSelect;
  /** Lets the user choose several regions. */
  multiple?: boolean;
}

const service = popupService<AddressRequest>(async () => (await import('./AddressPopups')).AddressPopups);

export const AddressSelectorProvider = service.Provider;

/** Opens a region sheet from anywhere; the callback receives what is confirmed in it. */
export function useAddressSelector() {
  const open = service.useOpen();
  return useCallback(
    (callback: OnSelect, options: { multiple?: boolean } = {}) => open({ callback, ...options }),
    [open],
  );
}
