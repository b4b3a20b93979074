import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  type PanResponderGestureState,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useWindowSize } from '@/platform/window';
import { CloseIcon } from './CloseIcon';
import { afterDrag, followsDrag, SHEET, sheetHeights, type SheetState } from './sheetMoves';
import { VyTouch } from './VyTouch';

interface VyBottomSheetsProps {
  isActive?: boolean;
  openLarge?: boolean;
  /** Has no small state: the panel opens large, and a drag down closes it. */
  onlyLarge?: boolean;
  /** In percent of the window's height. */
  panelLargeHeightPercentage?: number | null;
  panelSmallHeightPercentage?: number | null;
  /** The minimum distance of a drag. */
  gestureTreshold?: number;
  fullWidth?: boolean;
  noBar?: boolean;
  barStyle?: StyleProp<ViewStyle>;
  /** The button only calls `onClose`. The parent has to close the panel. */
  showCloseButton?: boolean;
  closeRootStyle?: StyleProp<ViewStyle>;
  closeIconStyle?: StyleProp<ViewStyle>;
  onClose?: () => void;
  onStatusChange?: (state: SheetState) => void;
  scrollEnabled?: boolean;
  /** While the panel is small, all of it can be dragged, and its content gets no touches. */
  fullViewResponder?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Drawn behind the panel. */
  topView?: ReactNode;
  children?: ReactNode;
}

/** A bottom sheet that the user drags between a small and a large state. */
export function VyBottomSheets({
  isActive = true,
  openLarge = false,
  onlyLarge = false,
  panelLargeHeightPercentage,
  panelSmallHeightPercentage,
  gestureTreshold = 100,
  fullWidth = true,
  noBar = false,
  barStyle,
  showCloseButton = false,
  closeRootStyle,
  closeIconStyle,
  onClose,
  onStatusChange,
  scrollEnabled = false,
  fullViewResponder = true,
  style,
  topView,
  children,
}: VyBottomSheetsProps) {
  const { height } = useWindowSize();
  const { large, smallOffset } = sheetHeights(height, {
    panelLargeHeightPercentage,
    panelSmallHeightPercentage,
  });
  const [translateY] = useState(() => new Animated.Value(height));
  const [state, setState] = useState<SheetState>(SHEET.CLOSED);

  const moveTo = (next: SheetState) => {
    const toValue = { [SHEET.CLOSED]: large, [SHEET.SMALL]: smallOffset, [SHEET.LARGE]: 0 }[next];
    setState(next);
    // A drag may start during the animation and needs the current value, so the native driver can't be used.
    Animated.spring(translateY, { toValue, friction: 25, tension: 80, useNativeDriver: false }).start();
    if (next === SHEET.CLOSED) onClose?.();
    onStatusChange?.(next);
  };
  const opening = openLarge || onlyLarge ? SHEET.LARGE : SHEET.SMALL;

  const latest = useRef({ state, moveTo, opening, onlyLarge, gestureTreshold });
  latest.current = { state, moveTo, opening, onlyLarge, gestureTreshold };

  const mounted = useRef(false);
  useEffect(() => {
    const moveToCurrent = () => latest.current.moveTo(isActive ? latest.current.opening : SHEET.CLOSED);
    if (mounted.current) return moveToCurrent();
    const timer = setTimeout(() => {
      mounted.current = true;
      if (isActive) moveToCurrent();
    }, 100);
    return () => clearTimeout(timer);
  }, [isActive, children, height]);

  const [drag] = useState(() => {
    let base = 0;
    let offset = 0;
    const endDrag = (_: unknown, gesture: PanResponderGestureState) => {
      const { state: from, onlyLarge: closes, gestureTreshold: threshold } = latest.current;
      latest.current.moveTo(afterDrag(from, gesture, { threshold, onlyLarge: closes }));
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        offset = 0;
        translateY.stopAnimation(value => (base = value));
      },
      onPanResponderMove: (_, { dy }) => {
        if (!followsDrag(latest.current.state, offset, base)) return;
        offset = dy;
        translateY.setValue(base + dy);
      },
      onPanResponderRelease: endDrag,
      // The surrounding scroll view has taken over the gesture.
      onPanResponderTerminate: endDrag,
    });
  });

  return (
    <View style={styles.layer}>
      {topView}
      <Animated.View
        {...drag.panHandlers}
        style={[
          styles.panel,
          {
            height: large,
            right: fullWidth ? 0 : 50,
            transform: [{ translateY }],
          },
          style,
        ]}
      >
        {!noBar && <View style={[styles.bar, barStyle]} />}
        {scrollEnabled ? (
          <ScrollView style={styles.content} scrollEnabled={state === SHEET.LARGE}>
            {/* A drag on the content of a large panel scrolls. Only a drag beside it moves the panel. */}
            <View onStartShouldSetResponder={() => state === SHEET.LARGE}>{children}</View>
          </ScrollView>
        ) : (
          children
        )}
        {/* Catches touches on the content. Phones remove views that draw nothing, unless `collapsable` is false. */}
        {fullViewResponder && state === SHEET.SMALL && (
          <View collapsable={false} style={StyleSheet.absoluteFill} />
        )}
        {showCloseButton && (
          <VyTouch
            accessibilityLabel="关闭"
            activeOpacity={0.5}
            style={[styles.close, closeRootStyle]}
            onPress={() => onClose?.()}
          >
            <CloseIcon size={18} thickness={2} color="white" barStyle={closeIconStyle} />
          </VyTouch>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    backgroundColor: 'white',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.18,
    shadowRadius: 1,
    elevation: 1,
  },
  bar: {
    alignSelf: 'center',
    width: '40%',
    height: 6,
    marginVertical: 10,
    borderRadius: 5,
    backgroundColor: '#e2e2e2',
  },
  content: { width: '100%' },
  close: {
    position: 'absolute',
    top: 20,
    right: 20,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e2e2e2',
  },
});
