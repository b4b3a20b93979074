import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { Column } from './Column';

interface CascadeColumnsProps {
  parents: readonly string[];
  /** The parent whose children are shown. */
  parentIndex?: number;
  onParent: (index: number) => void;
  /** The number of chosen children of a parent, shown as a badge. */
  countOf?: (index: number) => number;
  children: readonly string[];
  isChosen: (index: number) => boolean;
  onChild: (index: number) => void;
}

/** Two lists side by side: the parents, and the children of the open one. */
export function CascadeColumns({
  parents,
  parentIndex,
  onParent,
  countOf,
  children,
  isChosen,
  onChild,
}: CascadeColumnsProps) {
  return (
    <View style={styles.columns}>
      <Column rows={parents} rowHeight={ROW} startRow={parentIndex} style={styles.parents}>
        {(label, index) => (
          <Row
            key={index}
            label={label}
            active={index === parentIndex}
            bar={index === parentIndex}
            count={countOf?.(index)}
            onPress={() => onParent(index)}
          />
        )}
      </Column>
      <Column
        key={parentIndex}
        rows={children}
        rowHeight={ROW}
        startRow={children.findIndex((_, index) => isChosen(index))}
        style={styles.children}
      >
        {(label, index) => (
          <Row key={index} label={label} active={isChosen(index)} onPress={() => onChild(index)} />
        )}
      </Column>
    </View>
  );
}

interface RowProps {
  label: string;
  active: boolean;
  bar?: boolean;
  count?: number;
  onPress: () => void;
}

function Row({ label, active, bar, count = 0, onPress }: RowProps) {
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      aria-selected={active}
      style={[styles.row, active && styles.activeRow]}
      onPress={onPress}
    >
      {bar && <View style={styles.bar} />}
      <VyText style={[styles.label, active && styles.active]} numberOfLines={1} selectable={false}>
        {label}
      </VyText>
      {count > 0 && (
        <View style={styles.badge}>
          <VyText style={styles.count}>{count}</VyText>
        </View>
      )}
    </TouchableOpacity>
  );
}

const ROW = px2dp(48);
const BADGE = px2dp(14);

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  parents: { width: '45%', flexGrow: 0, flexShrink: 0, backgroundColor: '#F1F3F5' },
  children: { width: '55%', flexGrow: 0, flexShrink: 0 },
  row: { height: ROW, paddingVertical: px2dp(4), paddingHorizontal: px2dp(10), justifyContent: 'center' },
  activeRow: { backgroundColor: color.white },
  label: {},
  active: { color: color.red, fontWeight: 'bold' },
  bar: { position: 'absolute', left: 0, width: px2dp(4), height: px2dp(16), backgroundColor: color.red },
  badge: {
    position: 'absolute',
    top: px2dp(2),
    right: px2dp(2),
    minWidth: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.red,
  },
  count: { color: color.white, fontSize: FontSize.fs_11, lineHeight: BADGE },
});
