import { StyleSheet, View } from 'react-native';
import type { RequestFunction } from '@/api/fetchFactory';
import { px2dp } from '@/VyComponent/base/metrics';
import { CardList } from './CardList';
import type { RecordListProps } from './RecordList';
import { useRecordId } from './useRecordId';

/** A page of a detail screen that lists what hangs off the record. It loads again whenever it comes into view. */
export const recordTab = <Row extends object>(
  load: RequestFunction,
  queryOf: (id: string) => object,
  card: RecordListProps<Row>['card'],
) =>
  function RecordTab() {
    const id = useRecordId();
    return (
      <View style={styles.page}>
        <CardList focusRefresh load={load} query={queryOf(id)} card={card} />
      </View>
    );
  };

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: px2dp(8) } });
