import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Node } from './Node';
import { Style } from './Style';

interface Column<Row> {
  title: string;
  /** The name of a field, or a function that renders the cell. */
  render: keyof Row | ((row: Row) => ReactNode);
  align?: 'right';
  width?: number;
}

interface TableProps<Row> {
  columns?: readonly Column<Row>[];
  data?: readonly Row[];
}

export function Table<Row extends object>({ columns = [], data = [] }: TableProps<Row>) {
  const line = (key: number | string, isHead: boolean, cellOf: (column: Column<Row>) => ReactNode) => (
    <View key={key} style={[styles.row, isHead && styles.head]}>
      {columns.map((column, index) => {
        const cell = cellOf(column);
        return (
          <View key={index} style={column.width === undefined ? styles.wide : { width: column.width }}>
            {typeof cell === 'object' ? (
              cell
            ) : (
              <Node style={[isHead && styles.title, { textAlign: column.align ?? 'left' }]}>{cell}</Node>
            )}
          </View>
        );
      })}
    </View>
  );
  return (
    <View>
      {line('head', true, column => column.title)}
      {data.map((row, index) =>
        line(index, false, ({ render }) =>
          typeof render === 'function' ? render(row) : (row[render] as ReactNode),
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 10, gap: 8 },
  head: { borderBottomWidth: 1, borderBottomColor: Style.colors.LINE },
  title: { color: Style.colors.TEXT_DISABLED },
  wide: { flex: 1 },
});
