import { type ReactNode, useRef } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { VyHomeIndicatorPlaceholder } from '@/VyComponent/base/VyHomeIndicatorPlaceholder';

interface ColumnProps<Row> {
  rows: readonly Row[];
  rowHeight: number;
  /** The column opens scrolled to this row, which is then the fourth from the top. */
  startRow?: number;
  style?: StyleProp<ViewStyle>;
  children: (row: Row, index: number) => ReactNode;
}

const ROWS_ABOVE = 3;

/** One of several lists side by side. To show another list, give it a new `key`: it only scrolls when it is mounted. */
export function Column<Row>({ rows, rowHeight, startRow = 0, style, children }: ColumnProps<Row>) {
  const scroll = useRef<ScrollView>(null);
  const placed = useRef(false);

  const place = () => {
    if (!placed.current && startRow > ROWS_ABOVE) {
      scroll.current?.scrollTo({ y: rowHeight * (startRow - ROWS_ABOVE), animated: false });
    }
    placed.current = true;
  };

  return (
    <ScrollView ref={scroll} style={style} showsVerticalScrollIndicator={false} onContentSizeChange={place}>
      {rows.map(children)}
      <VyHomeIndicatorPlaceholder style={TRANSPARENT} />
    </ScrollView>
  );
}

const TRANSPARENT = { backgroundColor: 'transparent' } as const;
