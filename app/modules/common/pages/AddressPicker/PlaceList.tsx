import { ScrollView, StyleSheet, View } from 'react-native';
import type { Poi } from '@/services/places/mapServices';
import { Placeholder } from '@/VyComponent/base/list/Placeholder';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface PlaceListProps {
  places: Poi[];
  /** The error message if the search has failed. */
  failure: string;
  onRetry: () => unknown;
  onPick: (place: Poi) => void;
  /** Shows a place on the map behind the list. */
  onShow: (place: Poi) => void;
}

/** The search results, which cover the map. It stays visible while there are none. */
export const PlaceList = ({ places, failure, onRetry, onPick, onShow }: PlaceListProps) => (
  <ScrollView
    style={[StyleSheet.absoluteFill, places.length || failure ? styles.list : styles.cover]}
    keyboardShouldPersistTaps="handled"
  >
    {!!failure && <Placeholder text={failure} onRetry={onRetry} />}
    {places.map((place, index) => (
      <View key={`${place.location}${index}`} style={styles.row}>
        <VyTouch style={styles.place} onPress={() => onPick(place)}>
          <VyText style={styles.name} selectable={false}>
            {place.name}
          </VyText>
          <VyText style={styles.address} selectable={false}>
            {place.address}
          </VyText>
        </VyTouch>
        <VyImageView
          name="icon_other_position"
          accessibilityLabel="在地图上查看"
          onPress={() => onShow(place)}
          style={styles.icon}
        />
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { backgroundColor: 'white' },
  cover: { backgroundColor: 'rgba(0,0,0,0.5)' },
  row: {
    minHeight: px2dp(60),
    marginHorizontal: px2dp(15),
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line_secondary,
  },
  place: { flex: 1, paddingVertical: px2dp(10), gap: px2dp(4) },
  name: { fontSize: FontSize.fs_16 },
  address: { fontSize: FontSize.fs_13, color: color.text_tertiary },
  icon: { width: px2dp(20), height: px2dp(20), tintColor: color.text_secondary },
});
