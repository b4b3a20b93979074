import { type Ref, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyTitleBar } from '@/VyComponent/base/VyTitleBar';
import type { RegionTreeNode } from '@/services/places/regions';
import { type SheetHandle, usePopup } from '../choosers/usePopup';
import { AddressFilter } from '../filterPanels/AddressFilter';
import { pathsOf, regionsOfPaths } from './regionPaths';

interface RegionTreeModalProps {
  ref?: Ref<SheetHandle>;
  /** Says what the regions are for. */
  title?: string;
  /** All regions. */
  options: readonly RegionTreeNode[];
  value: readonly RegionTreeNode[];
  onChange?: (regions: RegionTreeNode[]) => void;
}

/** A full-screen popup for choosing any number of regions. */
export function RegionTreeModal({ ref, title, options, value, onChange }: RegionTreeModalProps) {
  const { isUsed, close, sheet } = usePopup(ref);
  const paths = useMemo(() => (isUsed ? pathsOf(options, value) : []), [isUsed, options, value]);
  if (!isUsed) return null;
  return (
    <VySimpleModal {...sheet} offsetY={0} maskClosable={false} label={title}>
      <VyTitleBar title={title} leftIcon="icon_close_black" leftOnPress={close} />
      <AddressFilter
        multiple
        style={styles.panel}
        options={options}
        value={paths}
        onChange={({ data }) => {
          onChange?.(regionsOfPaths(options, data));
          close();
        }}
      />
      <VyHomeIndicatorPlaceholder />
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, height: 'auto' },
});
