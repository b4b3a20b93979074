import { ScrollView, StyleSheet, View } from 'react-native';
import { color } from '@/VyComponent/base/theme';
import { FilterItem } from './FilterItem';
import { labelAt } from './filterModel';
import { type FilterPanelProps, useFilterSelection } from './useFilterSelection';

interface GridFilterProps extends FilterPanelProps {
  /** Cells per row. */
  column?: 1 | 2 | 3 | 4 | 6;
}

/** Shows the entries of a filter in a grid, for long lists of short names. */
export function GridFilter({ column = 1, ...panel }: GridFilterProps) {
  const { levels, columns, isOpen, isChosen, isLast, press } = useFilterSelection(panel);
  return (
    <View style={styles.panel}>
      {columns.map((nodes, level) => (
        <ScrollView key={level} style={styles.level} contentContainerStyle={styles.cells}>
          {nodes.map((node, index) => (
            <FilterItem
              key={index}
              label={labelAt(levels, node, level)}
              active={isOpen(node, level)}
              mark={isChosen(node, level) && isLast(node, level) ? 'single' : undefined}
              width={`${(100 / column).toFixed(2)}%` as `${number}%`}
              onPress={() => press(node, level)}
            />
          ))}
        </ScrollView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1, flexDirection: 'row', backgroundColor: color.white },
  level: { flex: 1 },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
});
