import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { px2dp } from '../metrics';
import { color } from '../theme';
import { VyHomeIndicatorPlaceholder } from '../VyHomeIndicatorPlaceholder';
import { VyText } from '../VyText';
import type { PagedRows } from './PagedRows';
import { RetryButton } from './RetryButton';

/** Shown below the last row: a spinner, an error with a retry button, or the end of the list. */
export const ListEnd = observer(function ListEnd({
  list,
}: {
  list: Pick<PagedRows<object>, 'reloading' | 'loadingMore' | 'loadMore' | 'status' | 'error'>;
}) {
  if (list.status === 'loadErr') {
    const isLoading = list.reloading || list.loadingMore;
    const retry = () => {
      list.loadMore();
      return when(() => !list.loadingMore);
    };
    return (
      <View style={styles.more}>
        <VyText style={[styles.text, styles.error, isLoading && styles.over]}>{list.error}</VyText>
        <RetryButton title="重试" theme="secondary" onRetry={retry} />
      </View>
    );
  }
  if (list.loadingMore) {
    return (
      <View style={styles.more}>
        <ActivityIndicator size="small" color={GREY} />
        <VyText style={styles.text}>loading</VyText>
      </View>
    );
  }
  if (list.status !== 'loadEnd') return null;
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
  error: { marginBottom: px2dp(8), color: color.text_tertiary },
  over: { opacity: 0 },
  end: { marginVertical: 20 },
  clear: { backgroundColor: 'transparent' },
});
