import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { useWindowSize } from '@/platform/window';
import { px2dp } from './metrics';
import { color } from './theme';

interface PopupContent {
  render: () => ReactNode;
  /** The view below which the popup opens. */
  anchorRef?: RefObject<View | null>;
  /** The position of that view in the popup's parent, if it is known already. */
  anchorLayout?: LayoutRectangle;
}

export interface PopupHandle {
  /** Opens the popup. If it is open already, it gets the new anchor and content. */
  show: (content: PopupContent) => void;
  hide: () => void;
}

interface PopupProps {
  ref?: Ref<PopupHandle>;
  /** The view that the popup is placed in; anchors are measured against it. */
  relativeRef?: RefObject<View | null>;
  /** A small pointer towards the anchor. */
  triangle?: boolean;
  /** "scroll" rolls the panel down; otherwise it fades in. */
  animationType?: 'fade' | 'scroll';
  /** Shrinks a panel that would extend beyond the popup's parent. Its content then has to scroll. */
  shrinksToFit?: boolean;
  /** Dims everything below the anchor. A press there closes the popup. */
  backdrop?: boolean;
  /** Called after the panel's layout, with the position of its lower edge in the popup's parent. */
  onPanelLayout?: (bottom: number, panel: View) => void;
  /** Called after the panel closes, for whatever reason. */
  onHide?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A panel that opens below a view. Unlike a modal, it doesn't close the keyboard. */
export function Popup({
  ref,
  relativeRef,
  triangle = false,
  animationType = 'fade',
  shrinksToFit = false,
  backdrop = false,
  onPanelLayout,
  onHide,
  style,
}: PopupProps) {
  const [open, setOpen] = useState<{ place: LayoutRectangle; render: () => ReactNode }>();
  const [progress] = useState(() => new Animated.Value(0));
  const isOpen = open !== undefined;
  const { height: windowHeight } = useWindowSize();
  const panel = useRef<View>(null);

  const hidden = useRef(onHide);
  hidden.current = onHide;
  useEffect(() => {
    if (!isOpen) return;
    Animated.timing(progress, { toValue: 1, duration: 160, useNativeDriver }).start();
    return () => {
      progress.setValue(0);
      hidden.current?.();
    };
  }, [isOpen, progress]);

  const hide = () => setOpen(undefined);
  useImperativeHandle(ref, () => ({
    show: ({ anchorRef, anchorLayout, render }) => {
      if (anchorLayout) setOpen({ place: anchorLayout, render });
      else if (relativeRef?.current) {
        anchorRef?.current?.measureLayout(relativeRef.current, (x, y, width, height) =>
          setOpen({ place: { x, y, width, height }, render }),
        );
      }
    },
    hide,
  }));

  if (!open) return null;
  const { x, y, width, height } = open.place;
  return (
    <View style={[styles.layer, { top: y + height }, shrinksToFit && styles.fitting]}>
      {backdrop && (
        <View
          testID="backdrop"
          style={[styles.backdrop, { height: windowHeight }]}
          onStartShouldSetResponder={() => true}
          onResponderRelease={hide}
        />
      )}
      {triangle && <View style={[styles.triangle, { left: x + width / 2 - TIP / 2 }]} />}
      <Animated.View
        ref={panel}
        onLayout={({ nativeEvent }) => {
          const { layout } = nativeEvent;
          if (panel.current) onPanelLayout?.(y + height + layout.y + layout.height, panel.current);
        }}
        style={[
          styles.panel,
          triangle && styles.below,
          { opacity: progress, transform: animationType === 'scroll' ? [{ scaleY: progress }] : [] },
          style,
        ]}
      >
        {open.render()}
      </Animated.View>
    </View>
  );
}

const TIP = px2dp(10);

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, zIndex: 10, pointerEvents: 'box-none' },
  fitting: { bottom: 0 },
  backdrop: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: color.modalColor },
  panel: { flexShrink: 1, backgroundColor: color.white, transformOrigin: 'top' },
  below: {
    marginTop: TIP / 2,
    marginHorizontal: px2dp(12),
    borderRadius: px2dp(8),
    boxShadow: '0 2px 12px rgba(0,0,0,0.16)',
  },
  triangle: {
    position: 'absolute',
    top: 0,
    width: TIP,
    height: TIP,
    backgroundColor: color.white,
    transform: [{ rotate: '45deg' }],
    boxShadow: '0 0 6px rgba(0,0,0,0.16)',
  },
});
