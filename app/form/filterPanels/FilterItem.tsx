import { Image } from 'expo-image';
import { type DimensionValue, StyleSheet, TouchableOpacity } from 'react-native';
import { Icons } from '@/app-components/icons/Icons';
import { color } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';

const MARKS = {
  /** The entry is chosen, where only one can be. */
  single: Icons.checked,
  /** The entry is chosen, where several can be. */
  multiple: Icons.checkCircleFilled,
  /** Something below this entry is chosen. */
  within: Icons.dot,
};

export type FilterMark = keyof typeof MARKS;

interface FilterItemProps {
  label: string;
  active: boolean;
  mark?: FilterMark;
  width?: DimensionValue;
  line?: boolean;
  onPress: () => void;
}

export const FilterItem = ({ label, active, mark, width, line, onPress }: FilterItemProps) => (
  <TouchableOpacity
    accessibilityRole="menuitem"
    aria-selected={mark !== undefined}
    style={[styles.row, line && styles.line, active && styles.activeRow, width !== undefined && { width }]}
    onPress={onPress}
  >
    <VyText selectable={false} numberOfLines={2} style={[styles.label, active && styles.active]}>
      {label}
    </VyText>
    {mark && <Image source={MARKS[mark]} style={styles.mark} />}
  </TouchableOpacity>
);

export const ITEM_HEIGHT = 48;

const styles = StyleSheet.create({
  row: {
    minHeight: ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(39,39,34,0.09)' },
  activeRow: { backgroundColor: color.white },
  label: { flex: 1, color: '#333', fontSize: 16, lineHeight: 24 },
  active: { color: color.red },
  mark: { width: 16, height: 16, marginLeft: 4 },
});
