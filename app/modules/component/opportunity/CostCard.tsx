import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { InfoCard } from '@/kit/InfoCard/InfoCard';
import { type CostItem, costRows, costTotal } from './costs';

interface CostCardProps {
  dataSource?: readonly CostItem[];
  style?: StyleProp<ViewStyle>;
}

/** Who bears which cost of an order. */
export const CostCard = ({ dataSource = [], style }: CostCardProps) => (
  <View style={style}>
    <VyText style={styles.total}>{`费用小计：${costTotal(dataSource)} 元`}</VyText>
    {dataSource.map((cost, index) => (
      <InfoCard key={index} footerLine linearTitle={cost.costName} content={costRows(cost)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  total: {
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(8),
    color: color.link_color,
    fontSize: FontSize.fs_15,
  },
});
