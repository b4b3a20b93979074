import { type Ref, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { px2dp, statusBarHeight } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { type GradientColors, VyGradients } from '@/VyComponent/base/VyGradients';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VySimpleModal } from '@/VyComponent/base/VySimpleModal';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { RegionEntry } from '@/config/regions/regionTable';
import { checkedRegions, DEPTH } from '@/services/places/checkedRegions';
import { builtInRegions, type RegionTreeNode } from '@/services/places/regions';
import { check, type Checks, type CheckState, stateOf } from '@/services/trees/checks';
import { treeColumns, type Path, selectNode } from '@/services/trees/path';
import { Column } from '../choosers/Column';
import { type SheetHandle, usePopup } from '../choosers/usePopup';
import { lineStyle } from '../listStyles';

interface AddressMultiSelectModalProps {
  ref?: Ref<SheetHandle>;
  confirm?: (regions: RegionTreeNode[]) => void;
}

/** Opening a province also opens its first city, which is usually the capital. */
function openAt(path: Path<RegionEntry>, level: number, region: RegionEntry): Path<RegionEntry> {
  const [capital] = level === 0 ? builtInRegions().childrenOf(region) : [];
  return path[level] === region ? path : [...selectNode(path, level, region), ...(capital ? [capital] : [])];
}

/** A popup for choosing any number of regions. The check marks are kept for the next time. */
export function AddressMultiSelectModal({ ref, confirm }: AddressMultiSelectModalProps) {
  const [checks, setChecks] = useState<Checks>(new Set());
  const [path, setPath] = useState<Path<RegionEntry>>([]);
  const { isUsed, close, sheet } = usePopup(ref, isFirst => {
    const [beijing] = builtInRegions().roots;
    if (isFirst && beijing) setPath(openAt([], 0, beijing));
  });
  const { top } = useSafeAreaInsets();
  if (!isUsed) return null;

  const regions = builtInRegions();
  const finish = () => {
    confirm?.(checkedRegions(checks));
    close();
  };

  return (
    <VySimpleModal {...sheet} offsetY={0} maskClosable={false} label="选择地区">
      <View style={[styles.header, { paddingTop: Math.max(top, statusBarHeight) }]}>
        <VyTouch onPress={close}>
          <VyText style={styles.button}>关闭</VyText>
        </VyTouch>
        <VyTouch onPress={finish}>
          <VyText style={[styles.button, styles.confirm]}>确认</VyText>
        </VyTouch>
      </View>
      <View style={styles.columns}>
        {treeColumns(regions, path, DEPTH).map((list, level) => (
          <Column key={`${level} ${path[level - 1]?.code}`} rows={list} rowHeight={ROW} style={styles.column}>
            {(region, index) => {
              const state = stateOf(regions, checks, region);
              const toggle = () => setChecks(check(regions, checks, region, state !== 'full'));
              const hasColumn = level < DEPTH - 1;
              return (
                <RegionRow
                  key={region.code}
                  name={region.name}
                  state={state}
                  isOpen={hasColumn && region === path[level]}
                  isLast={index === list.length - 1}
                  onCheck={toggle}
                  onPress={hasColumn ? () => setPath(openAt(path, level, region)) : toggle}
                />
              );
            }}
          </Column>
        ))}
      </View>
    </VySimpleModal>
  );
}

interface RegionRowProps {
  name: string;
  state: CheckState;
  /** The regions under this one are shown in the next column. */
  isOpen: boolean;
  isLast: boolean;
  onCheck: () => void;
  /** Called when the name is pressed, not the checkbox. */
  onPress: () => void;
}

function RegionRow({ name, state, isOpen, isLast, onCheck, onPress }: RegionRowProps) {
  return (
    <VyGradients colors={isOpen ? OPEN : CLOSED} style={[styles.row, !isLast && lineStyle.bottom]}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={name}
        aria-checked={state === 'part' ? 'mixed' : state === 'full'}
        style={styles.check}
        onPress={onCheck}
      >
        <View style={styles.box}>
          {state === 'full' && <VyImageView name="icon_other_check" style={styles.tick} />}
          {state === 'part' && <View style={styles.part} />}
        </View>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.name} onPress={onPress}>
        <VyText numberOfLines={1} selectable={false}>
          {name}
        </VyText>
      </TouchableOpacity>
    </VyGradients>
  );
}

const OPEN: GradientColors = ['#ebedf1', '#ffeee6'];
const CLOSED: GradientColors = [color.white, color.white];
const ROW = px2dp(40);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: px2dp(10),
    paddingBottom: px2dp(10),
  },
  button: { fontSize: FontSize.fs_20 },
  confirm: { color: color.red },
  columns: { flex: 1, flexDirection: 'row' },
  column: { flex: 1 },
  row: { height: ROW, flexDirection: 'row' },
  check: { paddingLeft: px2dp(5), paddingRight: px2dp(2), justifyContent: 'center' },
  box: {
    width: px2dp(16),
    height: px2dp(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.red,
  },
  tick: { width: px2dp(9), height: px2dp(7) },
  part: { width: px2dp(8), height: px2dp(8), backgroundColor: color.red },
  name: { flex: 1, paddingRight: px2dp(5), justifyContent: 'center' },
});
