import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from './metrics';
import { VyImageView } from './VyImageView';

interface SelectRow<Row> {
  item: Row;
  index: number;
  selected: boolean;
}

interface VySelectProps<Row, Key> {
  dataSource?: Row[];
  selectedRowKeys?: Key[];
  /** The field that identifies a row. */
  rowKey?: keyof Row;
  onSelectionsChange?: (keys: Key[], rows: Row[]) => void;
  /** Renders the content to the right of the checkbox. */
  renderItem?: (row: SelectRow<Row>) => ReactNode;
  /** Renders more content below the row. */
  renderSubView?: (row: SelectRow<Row>) => ReactNode;
}

/** A list with checkboxes. The parent keeps the selection. */
export function VySelect<Row extends object, Key = string>({
  dataSource = [],
  selectedRowKeys = [],
  rowKey = 'id' as keyof Row,
  onSelectionsChange,
  renderItem,
  renderSubView,
}: VySelectProps<Row, Key>) {
  const keyOf = (row: Row) => row[rowKey] as Key;
  const toggle = (key: Key) => {
    const others = selectedRowKeys.filter(other => other !== key);
    const keys = others.length < selectedRowKeys.length ? others : [...others, key];
    onSelectionsChange?.(
      keys,
      dataSource.filter(row => keys.includes(keyOf(row))),
    );
  };

  return dataSource.map((item, index) => {
    const key = keyOf(item);
    const selected = selectedRowKeys.includes(key);
    return (
      <Fragment key={String(key)}>
        <View style={styles.row}>
          <VyImageView
            name={selected ? 'icon_checked' : 'icon_unchecked'}
            accessibilityLabel={selected ? '取消选择' : '选择'}
            onPress={() => toggle(key)}
            style={styles.box}
          />
          <View style={styles.content}>{renderItem?.({ item, index, selected })}</View>
        </View>
        {renderSubView?.({ item, index, selected })}
      </Fragment>
    );
  });
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'white',
    borderBottomWidth: 1,
    borderBottomColor: '#f1f3f5',
  },
  box: { width: px2dp(24), height: px2dp(24), marginRight: px2dp(4) },
  content: { flex: 1 },
});
