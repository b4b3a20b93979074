import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { PictureName } from '../../common/images/images';
import { px2dp } from '../metrics';
import { SlowSpinner } from '../SlowSpinner';
import { color } from '../theme';
import { VyButton } from '../VyButton';
import { VyImageView } from '../VyImageView';
import { VyText } from '../VyText';
import type { PagedRows } from './PagedRows';

export interface EmptyLook {
  emptyLabel?: string;
  emptyIcon?: PictureName;
}

type NoRowsProps = EmptyLook & { list: Pick<PagedRows<object>, 'status' | 'reloading' | 'error' | 'reload'> };

/** What stands in the place of the rows while there are none. */
export const NoRows = observer(function NoRows({
  list,
  emptyLabel = '暂无数据',
  emptyIcon = 'empty',
}: NoRowsProps) {
  if (list.status === 'loadEnd') {
    return (
      <View style={styles.block}>
        <VyImageView name={emptyIcon} style={styles.picture} />
        <VyText style={styles.text}>{emptyLabel}</VyText>
      </View>
    );
  }
  if (list.status === 'loadErr') {
    return (
      <View style={styles.block}>
        <VyImageView name="NoNetwork" style={styles.picture} />
        <VyText style={styles.text}>{list.error}</VyText>
        <VyButton title="刷新" size="medium" onPress={() => list.reload()} />
      </View>
    );
  }
  return list.reloading ? <SlowSpinner style={styles.block} /> : null;
});

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: px2dp(40) },
  picture: { width: px2dp(120), height: px2dp(120) },
  text: { width: '50%', margin: px2dp(20), textAlign: 'center', color: color.text_tertiary },
});
