import {
  FlatList,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import type { RegionEntry } from '@/config/regions/regionTable';
import type { CheckState } from '@/services/trees/checks';
import { px2dp } from '../../base/metrics';
import { VyHomeIndicatorPlaceholder } from '../../base/VyHomeIndicatorPlaceholder';
import { VyImageView } from '../../base/VyImageView';
import { VyText } from '../../base/VyText';

export interface RegionListStyle {
  content?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
}

interface RegionListProps {
  regions: readonly RegionEntry[];
  chosen?: RegionEntry;
  activeColor: string;
  listStyle?: RegionListStyle;
  onPress: (region: RegionEntry) => void;
  /** If given, each region has a checkbox, which shows this state. */
  stateOf?: (region: RegionEntry) => CheckState;
  onCheck: (region: RegionEntry) => void;
}

const BOXES = { full: 'icon_checked', part: 'icon_checked_indeterminate', none: 'icon_unchecked' } as const;

/** The regions of one level. */
export const RegionList = ({
  regions,
  chosen,
  activeColor,
  listStyle,
  onPress,
  stateOf,
  onCheck,
}: RegionListProps) => (
  <FlatList
    data={regions}
    keyExtractor={({ code }) => code}
    showsVerticalScrollIndicator={false}
    style={styles.list}
    ListEmptyComponent={<VyText style={styles.none}>没有下级地区</VyText>}
    ListFooterComponent={VyHomeIndicatorPlaceholder}
    renderItem={({ item }) => (
      <View style={[styles.row, listStyle?.content]}>
        {stateOf && (
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel={item.name}
            accessibilityState={{ checked: stateOf(item) === 'part' ? 'mixed' : stateOf(item) === 'full' }}
            style={styles.check}
            onPress={() => onCheck(item)}
          >
            <VyImageView name={BOXES[stateOf(item)]} style={styles.box} />
          </TouchableOpacity>
        )}
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.name}
          activeOpacity={1}
          onPress={() => onPress(item)}
        >
          <VyText selectable={false} style={[listStyle?.text, item === chosen && { color: activeColor }]}>
            {item.name}
          </VyText>
        </TouchableOpacity>
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  list: { flex: 1, marginVertical: px2dp(4), paddingHorizontal: px2dp(16) },
  none: { marginTop: px2dp(24), textAlign: 'center', color: '#999' },
  row: { flexDirection: 'row', alignItems: 'center' },
  check: { paddingVertical: px2dp(14), paddingRight: px2dp(4) },
  box: { width: px2dp(18), height: px2dp(18) },
  name: { flex: 1, paddingVertical: px2dp(16) },
});
