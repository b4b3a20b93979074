import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { SentenceText } from '@/kit/sentence/SentenceText';
import type { ClauseLine } from './valuationCards';
import { valuationClauses } from './valuationClauses';

export const ValuationClause = ({ type, ...facts }: ClauseLine) => (
  <View style={styles.line}>
    <View style={styles.dot} />
    <SentenceText pieces={valuationClauses[type](facts)} style={styles.text} />
  </View>
);

const DOT = px2dp(4);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    paddingVertical: px2dp(12),
    borderBottomWidth: 1,
    borderBottomColor: color.line_tertiary,
  },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: px2dp(9),
    marginRight: px2dp(8),
    borderRadius: DOT / 2,
    backgroundColor: color.text_quaternary,
  },
  text: { flex: 1 },
});
