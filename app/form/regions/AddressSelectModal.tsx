import { type Ref, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VySlideModal } from '@/VyComponent/base/VySlideModal';
import { VyText } from '@/VyComponent/base/VyText';
import type { RegionEntry } from '@/config/regions/regionTable';
import { builtInRegions } from '@/services/places/regions';
import { treeColumns, isComplete, type Path, selectNode } from '@/services/trees/path';
import { Column } from '../choosers/Column';
import { type SheetHandle, usePopup } from '../choosers/usePopup';
import { lineStyle } from '../listStyles';
import {
  type AddressLevel,
  type AddressParts,
  addressSelection,
  type AddressSelection,
  LEVELS,
  regionsOf,
} from './addressSelection';

interface AddressSelectModalProps {
  ref?: Ref<SheetHandle>;
  level?: AddressLevel;
  /** The region at which the sheet opens. By default, it opens where it was left. */
  value?: AddressParts | null;
  confirm?: (address: AddressSelection) => void;
}

const START = { provinceCode: '110000', cityCode: '110100', districtCode: '110101' };

/** A sheet for choosing one region, in columns. */
export function AddressSelectModal({ ref, level = 'districts', value, confirm }: AddressSelectModalProps) {
  const [path, setPath] = useState<Path<RegionEntry>>([]);
  const { isUsed, close, sheet } = usePopup(ref, isFirst => {
    if (value || isFirst) setPath(regionsOf(builtInRegions(), value ?? START));
  });
  if (!isUsed) return null;

  const regions = builtInRegions();
  const { depth, word } = LEVELS[level];
  const chosen = path.slice(0, depth);

  const finish = () => {
    const address = isComplete(regions, chosen, depth) && addressSelection(chosen);
    if (!address) return;
    confirm?.(address);
    close();
  };

  return (
    <VySlideModal {...sheet} title={`地址选择（到${word}级）`} onConfirm={finish}>
      <View style={styles.columns}>
        {treeColumns(regions, chosen, depth).map((list, at) => (
          <Column
            key={`${at} ${chosen[at - 1]?.code}`}
            rows={list}
            rowHeight={ROW}
            startRow={chosen[at] && list.indexOf(chosen[at])}
            style={styles.column}
          >
            {(region, index) => {
              const active = region === chosen[at];
              return (
                <TouchableOpacity
                  key={region.code}
                  accessibilityRole="menuitem"
                  aria-selected={active}
                  style={[styles.row, index < list.length - 1 && lineStyle.bottom]}
                  onPress={() => setPath(selectNode(chosen, at, region))}
                >
                  <VyText style={active && styles.active} numberOfLines={1} selectable={false}>
                    {region.name}
                  </VyText>
                </TouchableOpacity>
              );
            }}
          </Column>
        ))}
      </View>
    </VySlideModal>
  );
}

const ROW = px2dp(30);

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
  row: { height: ROW, paddingHorizontal: px2dp(5), justifyContent: 'center' },
  active: { color: color.red, fontWeight: '500', fontSize: FontSize.fs_16 },
});
