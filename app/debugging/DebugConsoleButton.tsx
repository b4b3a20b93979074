import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { useWindowSize, windowSize } from '@/platform/window';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { DebugConsolePanel } from './DebugConsolePanel';

const SIZE = px2dp(44);
/** Positions are relative to the lower right corner. */
const START = { x: -px2dp(20), y: -px2dp(64) };
/** Shorter movements don't count as a drag, because a resting finger is never quite still. */
const SLOP = 6;

const within = (place: number, room: number) => Math.min(Math.max(place, SIZE - room), 0);

function moved({ x, y }: typeof START, dx: number, dy: number) {
  const { width, height } = windowSize();
  return { x: within(x + dx, width), y: within(y + dy, height) };
}

/** A button that floats over test builds and can be dragged out of the way. A long press opens the debug console. */
export function DebugConsoleButton() {
  const [isOpen, setIsOpen] = useState(false);
  const place = useRef(START);
  const [position] = useState(() => new Animated.ValueXY(START));
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > SLOP,
      onPanResponderMove: (_, { dx, dy }) => position.setValue(moved(place.current, dx, dy)),
      onPanResponderRelease: (_, { dx, dy }) => void (place.current = moved(place.current, dx, dy)),
    }),
  );

  const { width, height } = useWindowSize();
  // Folding a phone may leave the button outside the window, so this moves it back.
  useEffect(() => {
    place.current = moved(place.current, 0, 0);
    position.setValue(place.current);
  }, [width, height, position]);

  const open = () => {
    $log('long press');
    setIsOpen(true);
  };
  return (
    <>
      <Animated.View
        {...drag.panHandlers}
        style={[styles.place, { transform: position.getTranslateTransform() }]}
      >
        <VyTouch accessibilityLabel="调试信息" onLongPress={open}>
          <Image source={require('./pictures/debug_logo.svg') as number} style={styles.logo} />
        </VyTouch>
      </Animated.View>
      <DebugConsolePanel visible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, bottom: 0, width: SIZE, height: SIZE },
  // Otherwise a mouse would drag the picture instead of the button.
  logo: { width: SIZE, height: SIZE, pointerEvents: 'none' },
});
