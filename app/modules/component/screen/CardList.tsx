import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { RecordList, type RecordListProps } from './RecordList';

/** Records with a card each. Cards fill their place; a list keeps them off the edges of the screen. */
export const CardList = <Row extends object>({ card, ...list }: RecordListProps<Row>) => (
  <RecordList<Row> {...list} card={(row, place) => <View style={styles.place}>{card(row, place)}</View>} />
);

const styles = StyleSheet.create({ place: { marginHorizontal: px2dp(8) } });
