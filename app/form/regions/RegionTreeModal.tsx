import { type Ref, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AddressFilter } from '@/app-components/Filter/AddressFilter';
import { statusBarHeight } from '@/VyComponent/base/metrics';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import type { RegionTreeNode } from '@/services/places/regions';
import { type SheetHandle, usePopup } from '../choosers/usePopup';
import { pathsOf, regionsOfPaths } from './regionPaths';

interface RegionTreeModalProps {
  ref?: Ref<SheetHandle>;
  /** All regions. */
  options: readonly RegionTreeNode[];
  value: readonly RegionTreeNode[];
  onChange?: (regions: RegionTreeNode[]) => void;
}

/** Any regions of the country, on the whole screen. */
export function RegionTreeModal({ ref, options, value, onChange }: RegionTreeModalProps) {
  const { isUsed, close, sheet } = usePopup(ref);
  const { top } = useSafeAreaInsets();
  const paths = useMemo(() => (isUsed ? pathsOf(options, value) : []), [isUsed, options, value]);
  if (!isUsed) return null;
  return (
    <VySimpleModal {...sheet} offsetY={0} maskClosable={false} label="选择地区">
      <View style={{ height: Math.max(top, statusBarHeight) }} />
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
