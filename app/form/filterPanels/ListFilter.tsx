import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { Column } from '../choosers/Column';
import { FilterItem, type FilterMark, ITEM_HEIGHT } from './FilterItem';
import { type FilterNode, type FilterPath, labelAt } from './filterModel';
import { type FilterPanelProps, useFilterSelection } from './useFilterSelection';

export interface ListFilterProps extends FilterPanelProps {
  shortcutTitle?: string;
  /** Entries that are often chosen, such as large cities. A press opens the lists at that entry. */
  shortcuts?: readonly { label: string; value: FilterPath }[];
  style?: StyleProp<ViewStyle>;
}

/** One to three lists side by side. Each has the children of the entry that is open in the list before. */
export function ListFilter({ shortcutTitle, shortcuts = [], style, ...panel }: ListFilterProps) {
  const selection = useFilterSelection(panel);
  const { levels, open, columns, isOpen, isChosen, isLast } = selection;
  const isTree = columns.length > 1;
  const [jumps, setJumps] = useState(0);

  const jump = (path: FilterPath) => {
    selection.setOpen(path);
    setJumps(jumps + 1);
  };

  const markOf = (node: FilterNode, level: number): FilterMark | undefined => {
    if (!isChosen(node, level)) return undefined;
    if (!isLast(node, level)) return 'within';
    return panel.multiple ? 'multiple' : 'single';
  };

  return (
    <View style={[styles.panel, isTree && styles.tree, style]}>
      {shortcuts.length > 0 && (
        <View style={styles.shortcuts}>
          <VyText style={styles.title}>{shortcutTitle}</VyText>
          <View style={styles.pills}>
            {shortcuts.map(({ label, value }) => (
              <TouchableOpacity
                key={label}
                accessibilityRole="button"
                style={styles.pill}
                onPress={() => jump(value)}
              >
                <VyText selectable={false}>{label}</VyText>
              </TouchableOpacity>
            ))}
          </View>
        </View>
      )}
      <View style={styles.columns}>
        {columns.map((nodes, level) => (
          <Column
            // The key changes with the entry that is open in the column before, and after a shortcut. The column is
            // then mounted again and scrolls to its open entry.
            key={open
              .slice(0, level)
              .reduce((key, node, above) => `${key}/${labelAt(levels, node, above)}`, `${jumps}/${level}`)}
            rows={nodes}
            rowHeight={ITEM_HEIGHT}
            startRow={nodes.findIndex(node => isOpen(node, level)) + 1}
            style={[
              styles.column,
              isTree && level === 0 && styles.first,
              level === 2 && open.length > 0 && styles.third,
            ]}
          >
            {(node, index) => (
              <FilterItem
                key={index}
                label={labelAt(levels, node, level)}
                active={isOpen(node, level)}
                mark={markOf(node, level)}
                line={!isTree && index > 0}
                onPress={() => selection.press(node, level)}
              />
            )}
          </Column>
        ))}
      </View>
      {panel.multiple && (
        <View style={styles.bar}>
          <BarButton label="重置" onPress={selection.reset} />
          <BarButton main label="确定" onPress={selection.confirm} />
        </View>
      )}
    </View>
  );
}

const BarButton = ({ label, main, onPress }: { label: string; main?: boolean; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[styles.button, main && styles.mainButton]}
    onPress={onPress}
  >
    <VyText selectable={false} style={[styles.buttonText, main && styles.mainText]}>
      {label}
    </VyText>
  </TouchableOpacity>
);

const LINE = '#F1F3F5';

const styles = StyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: color.white },
  // The fixed height keeps the panel from jumping between lists of different lengths.
  tree: { height: 400 },
  shortcuts: {
    paddingHorizontal: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: LINE,
  },
  title: { marginHorizontal: 8, marginBottom: 8, color: '#999', lineHeight: 22 },
  pills: { flexDirection: 'row' },
  pill: {
    flex: 1,
    alignItems: 'center',
    marginHorizontal: 8,
    paddingVertical: 7,
    borderRadius: 16,
    backgroundColor: '#F2F3F7',
  },
  columns: { flexShrink: 1, flexGrow: 1, flexDirection: 'row' },
  column: { flex: 1 },
  first: { backgroundColor: '#F8F9FA' },
  third: { borderLeftWidth: 1, borderLeftColor: LINE },
  bar: {
    height: 56,
    flexDirection: 'row',
    padding: 8,
    backgroundColor: color.white,
    boxShadow: '0 -4px 10px rgba(51,51,51,0.12)',
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 8,
    borderWidth: 1,
    borderColor: '#ccc',
    borderRadius: 20,
  },
  mainButton: { borderColor: color.red, backgroundColor: color.red },
  buttonText: { fontSize: 16 },
  mainText: { color: color.white },
});
