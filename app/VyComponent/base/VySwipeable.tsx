import {
  type ComponentRef,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from './metrics';

type Row = ComponentRef<typeof ScrollView>;

/** The row that is showing its buttons. */
const OpenRow = createContext<{ current: Row | null }>({ current: null });

const close = (row: Row | null) => row?.scrollTo({ x: 0, animated: true });

/** Makes sure that only one of the rows inside shows its buttons. */
export function VySwipeableProvider({ children }: { children?: ReactNode }) {
  const open = useRef<Row>(null);
  return <OpenRow value={open}>{children}</OpenRow>;
}

interface VySwipeableProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  rightButtons?: ReactNode[];
  /** In units of the 375-wide design. */
  rightButtonWidth?: number;
}

/** A row that shows buttons when it is swiped to the left. */
export function VySwipeable({ style, children, rightButtons = [], rightButtonWidth = 60 }: VySwipeableProps) {
  const row = useRef<Row>(null);
  const open = useContext(OpenRow);
  const [width, setWidth] = useState<number>();
  const buttons = rightButtons.length * px2dp(rightButtonWidth);
  // After a re-render, the row may show another record than the one that its buttons were opened for.
  useEffect(() => close(open.current));

  const shown = useRef(0);
  const handleScroll = (offset: number) => {
    // A row that is closing reports its offsets as well, and must not count as opened.
    const isOpening = offset > shown.current;
    shown.current = offset;
    if (!isOpening || offset < buttons / 2 || open.current === row.current) return;
    close(open.current);
    open.current = row.current;
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      pagingEnabled
      snapToOffsets={[0, buttons]}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      style={style}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.x)}
    >
      <View style={{ width }}>{children}</View>
      <View style={styles.buttons}>
        {rightButtons.map((button, index) => (
          <View key={index} style={{ width: px2dp(rightButtonWidth) }}>
            {button}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ buttons: { flexGrow: 1, flexDirection: 'row' } });
