import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyInput } from '@/VyComponent/base/VyInput';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface SearchRowProps {
  city?: string;
  onPressCity: () => void;
  text: string;
  isSearching: boolean;
  onFocus: () => void;
  onChange: (text: string) => void;
  onCancel: () => void;
}

/** The city to search in, and the search input. */
export const SearchRow = ({
  city,
  onPressCity,
  text,
  isSearching,
  onFocus,
  onChange,
  onCancel,
}: SearchRowProps) => (
  <View style={styles.row}>
    <VyTouch style={styles.city} accessibilityLabel={`城市 ${city ?? ''}`} onPress={onPressCity}>
      <VyText style={styles.cityName} numberOfLines={1} selectable={false}>
        {city || '城市'}
      </VyText>
      <VyImageView name="icon_other_solid_down" style={styles.arrow} />
    </VyTouch>
    <View style={styles.separator} />
    <VyInput
      value={text}
      placeholder="搜索地点，异地请先切换城市"
      clearButtonMode
      style={styles.input}
      textStyle={styles.inputText}
      onFocus={onFocus}
      onChangeText={onChange}
    />
    {isSearching && (
      <VyTouch onPress={onCancel}>
        <VyText selectable={false}>取消</VyText>
      </VyTouch>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: px2dp(52),
    paddingHorizontal: px2dp(15),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(10),
  },
  city: { flexDirection: 'row', alignItems: 'center', gap: px2dp(4) },
  cityName: { maxWidth: px2dp(50) },
  arrow: { width: px2dp(10), height: px2dp(10) },
  separator: { width: StyleSheet.hairlineWidth, height: px2dp(18), backgroundColor: color.line_primary },
  input: {
    flex: 1,
    width: 'auto',
    height: px2dp(36),
    paddingHorizontal: px2dp(14),
    borderRadius: px2dp(18),
    backgroundColor: color.bg_secondary,
  },
  inputText: { fontSize: FontSize.fs_13 },
});
