import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { px2dp } from './metrics';

/** The row whose buttons are open. */
const OpenRow = createContext<{ current: SwipeableMethods | null }>({ current: null });

/** Among the rows inside, at most one shows its buttons. */
export function VySwipeableProvider({ children }: { children?: ReactNode }) {
  const open = useRef<SwipeableMethods>(null);
  return (
    <GestureHandlerRootView style={styles.fill}>
      <OpenRow value={open}>{children}</OpenRow>
    </GestureHandlerRootView>
  );
}

interface VySwipeableProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  rightButtons?: ReactNode[];
  /** Design units. */
  rightButtonWidth?: number;
}

/** A row that shows buttons when it is swiped to the left. */
export function VySwipeable({ style, children, rightButtons = [], rightButtonWidth = 60 }: VySwipeableProps) {
  const row = useRef<SwipeableMethods>(null);
  const open = useContext(OpenRow);
  // What is drawn anew may no longer be what its buttons were opened for.
  useEffect(() => open.current?.close());

  const take = () => {
    if (open.current !== row.current) open.current?.close();
    open.current = row.current;
  };
  return (
    <ReanimatedSwipeable
      ref={row}
      containerStyle={style}
      overshootRight={false}
      onSwipeableWillOpen={take}
      renderRightActions={() => (
        <View style={styles.buttons}>
          {rightButtons.map((button, index) => (
            <View key={index} style={{ width: px2dp(rightButtonWidth) }}>
              {button}
            </View>
          ))}
        </View>
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  buttons: { flexDirection: 'row' },
});
