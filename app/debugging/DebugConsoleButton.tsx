import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import { px2dp, screenH, screenW } from '@/VyComponent/base/metrics';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { DebugConsolePanel } from './DebugConsolePanel';

const SIZE = px2dp(44);
const START = { x: screenW - px2dp(64), y: screenH - px2dp(108) };
/** A finger that rests is never quite still. */
const SLOP = 6;

const within = (place: number, room: number) => Math.min(Math.max(place, 0), room - SIZE);

/** Floats over a test build, out of the way wherever it is dragged. A long press shows what the app has been doing. */
export function DebugConsoleButton() {
  const [isOpen, setIsOpen] = useState(false);
  const place = useRef(START);
  const [position] = useState(() => new Animated.ValueXY(START));
  const [drag] = useState(() => {
    const to = ({ dx, dy }: { dx: number; dy: number }) => ({
      x: within(place.current.x + dx, screenW),
      y: within(place.current.y + dy, screenH),
    });
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > SLOP,
      onPanResponderMove: (_, moved) => position.setValue(to(moved)),
      onPanResponderRelease: (_, moved) => void (place.current = to(moved)),
    });
  });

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
  place: { position: 'absolute', top: 0, left: 0, width: SIZE, height: SIZE },
  // A mouse would take hold of the picture itself.
  logo: { width: SIZE, height: SIZE, pointerEvents: 'none' },
});
