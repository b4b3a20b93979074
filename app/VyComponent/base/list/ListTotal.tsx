import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { px2dp } from '../metrics';
import { color, FontSize } from '../theme';
import { VyText } from '../VyText';
import type { PagedRows } from './PagedRows';

interface ListTotalProps {
  list: Pick<PagedRows<object>, 'total' | 'status'>;
  showsZeroTotal?: boolean;
  lead?: string;
  /** The text after the number, which says what is counted. */
  title: string;
}

export const ListTotal = observer(function ListTotal({
  list,
  showsZeroTotal,
  lead = '共',
  title,
}: ListTotalProps) {
  if (!list.total && !(showsZeroTotal && list.status === 'loadEnd')) return null;
  return (
    <VyText style={styles.line}>
      {lead}
      <VyText style={styles.count}>{list.total}</VyText>
      {title}
    </VyText>
  );
});

const styles = StyleSheet.create({
  line: { paddingTop: px2dp(12), paddingLeft: px2dp(12), paddingBottom: px2dp(6), fontSize: FontSize.fs_12 },
  count: { color: color.red, fontSize: FontSize.fs_12 },
});
