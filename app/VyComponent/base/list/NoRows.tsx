import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PictureName } from '../../common/images/images';
import { px2dp } from '../metrics';
import { DelayedSpinner } from '../DelayedSpinner';
import type { PagedRows } from './PagedRows';
import { Placeholder } from './Placeholder';

export interface EmptyListProps {
  emptyLabel?: string;
  emptyIcon?: PictureName;
}

type NoRowsProps = EmptyListProps & {
  list: Pick<PagedRows<object>, 'status' | 'reloading' | 'loadingMore' | 'error' | 'reload'>;
};

/** Shown while there are no rows: a spinner, an error with a retry button, or the empty state. */
export const NoRows = observer(function NoRows({
  list,
  emptyLabel = '暂无数据',
  emptyIcon = 'empty',
}: NoRowsProps) {
  /** The retry button here started the reload. It stays visible and shows its spinner. */
  const isRetried = useRef(false);
  if (list.status === 'loadEnd') return <Placeholder icon={emptyIcon} text={emptyLabel} />;
  if (list.status === 'loadErr' && (isRetried.current || !list.reloading)) {
    const retry = async () => {
      isRetried.current = true;
      list.reload(false);
      await when(() => !list.reloading);
      isRetried.current = false;
    };
    return <Placeholder text={list.error} isOver={list.reloading} onRetry={retry} />;
  }
  return list.reloading || list.loadingMore ? <DelayedSpinner style={styles.spinner} /> : null;
});

const styles = StyleSheet.create({ spinner: { marginTop: px2dp(40) } });
