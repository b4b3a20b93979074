import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { type RegionTreeNode, serverRegions } from '@/services/places/regions';
import { useServerList } from '../choosers/useServerList';
import { lineStyle } from '../listStyles';
import { isWholeCountry } from './regionPaths';

const NONE: readonly RegionTreeNode[] = [];

/** Chosen regions: each province with its cities. */
export function RegionTagPanel({ dataSource = NONE }: { dataSource?: readonly RegionTreeNode[] | null }) {
  const { list: tree = NONE } = useServerList(serverRegions);
  const provinces = dataSource ?? NONE;
  if (isWholeCountry(tree, provinces)) return <VyText style={styles.country}>全国</VyText>;
  return (
    <View style={styles.panel}>
      {provinces.map(({ code, name, children = [] }, index) => (
        <View key={code} style={[styles.province, index < provinces.length - 1 && lineStyle.bottom]}>
          <VyText style={styles.name}>{name}</VyText>
          <View style={styles.cities}>
            {children.map(city => (
              <VyText key={city.code} style={styles.city}>
                {city.name}
              </VyText>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: color.white },
  country: { width: px2dp(70), marginLeft: px2dp(16), marginVertical: px2dp(8), fontWeight: 'bold' },
  province: { flexDirection: 'row', marginLeft: px2dp(12), paddingVertical: px2dp(10) },
  name: { width: px2dp(70), marginTop: px2dp(8), marginHorizontal: px2dp(4), fontWeight: '500' },
  cities: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  city: {
    marginRight: px2dp(12),
    marginVertical: px2dp(6),
    paddingHorizontal: px2dp(8),
    paddingVertical: px2dp(4),
    borderRadius: px2dp(16),
    backgroundColor: '#f7f8fa',
    fontSize: FontSize.fs_12,
    fontWeight: '400',
  },
});
