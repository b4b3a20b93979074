import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { px2dp } from '../metrics';
import { VyHomeIndicatorPlaceholder } from '../VyHomeIndicatorPlaceholder';
import { VyText } from '../VyText';
import type { PagedRows } from './PagedRows';

/** Under the last row: the next page is on its way, or there is none. */
export const ListEnd = observer(function ListEnd({
  list,
}: {
  list: Pick<PagedRows<object>, 'loadingMore' | 'status' | 'rows'>;
}) {
  if (list.loadingMore) {
    return (
      <View style={styles.more}>
        <ActivityIndicator size="small" color={GREY} />
        <VyText style={styles.text}>loading</VyText>
      </View>
    );
  }
  if (list.status !== 'loadEnd' || !list.rows.length) return null;
  return (
    <>
      <VyText style={[styles.text, styles.end]}>加载完成</VyText>
      <VyHomeIndicatorPlaceholder style={styles.clear} />
    </>
  );
});

const GREY = '#d9d9d9';
const styles = StyleSheet.create({
  more: { marginVertical: px2dp(20), alignItems: 'center' },
  text: { color: GREY, fontSize: px2dp(12), textAlign: 'center' },
  end: { marginVertical: 20 },
  clear: { backgroundColor: 'transparent' },
});
