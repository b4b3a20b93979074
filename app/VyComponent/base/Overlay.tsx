import { observable, when } from 'mobx';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Notices } from './Notices';
import { color } from './theme';
import { type ModalAnimation, useModalAnimate } from './useModalAnimate';

export interface OverlayHandle {
  /** Plays the exit, then takes the window away. */
  close: () => Promise<void>;
}

export interface OverlayProps {
  ref?: Ref<OverlayHandle>;
  visible: boolean;
  animation?: ModalAnimation;
  /** Plays the exit also when `visible` turns false; without it the overlay is then gone at once. */
  animatesOut?: boolean;
  /** What a screen reader calls the window. */
  label?: string;
  maskColor?: string;
  onPressMask?: () => void;
  /** The back key, and Escape in the browser. Only the topmost overlay hears them. */
  onRequestClose: () => void;
  /** Called when the window is gone. */
  onDismiss?: () => void;
  /** Places the content in the window. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Windows on their way out. An iPhone opens no modal window while another one is closing, so the next one waits. */
const leaving = observable.set<string>();

/**
 * The window that every dialog, sheet and menu stands in: mask, movement, back key, keyboard, notices on top.
 * What opens over an open overlay belongs inside it, or an iPhone does not show it.
 */
export function Overlay({
  ref,
  visible,
  animation = 'fade',
  animatesOut = false,
  label,
  maskColor = color.modalColor,
  onPressMask,
  onRequestClose,
  onDismiss,
  style,
  children,
}: OverlayProps) {
  const id = useId();
  const [phase, setPhase] = useState<'gone' | 'open' | 'leaving'>('gone');
  const { maskFadeAnim, maskFadeOut, contentAnimStyle } = useModalAnimate(animation, phase === 'open');
  const exit = useRef<Promise<void>>(undefined);
  // An overlay that leaves still shows what it held: its owner has often dropped the data by then.
  const held = useRef(children);
  if (visible) held.current = children;

  const vanish = () => {
    maskFadeAnim.setValue(0);
    setPhase('gone');
    onDismiss?.();
  };

  const close = () => {
    if (phase === 'gone') return Promise.resolve();
    exit.current ??= new Promise(resolve => {
      leaving.add(id);
      setPhase('leaving');
      maskFadeOut(finished => {
        exit.current = undefined;
        if (finished) vanish();
        resolve();
      });
    });
    return exit.current;
  };
  useImperativeHandle(ref, () => ({ close }));

  useLayoutEffect(() => {
    if (visible || phase !== 'open') return;
    if (animatesOut) void close();
    else vanish();
  });

  useEffect(() => {
    if (!visible) return;
    return when(
      () => [...leaving].every(other => other === id),
      () => setPhase('open'),
    );
  }, [visible, id]);

  useEffect(() => {
    if (phase === 'leaving') return () => void leaving.delete(id);
  }, [phase, id]);

  if (phase === 'gone') return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={label}
      onRequestClose={onRequestClose}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.window, phase === 'leaving' && styles.still]}
        onAccessibilityEscape={onRequestClose}
      >
        <Animated.View style={[styles.layer, { backgroundColor: maskColor, opacity: maskFadeAnim }]}>
          <View
            testID="mask"
            style={styles.window}
            onStartShouldSetResponder={() => true}
            onResponderRelease={onPressMask}
          />
        </Animated.View>
        <Animated.View style={[styles.window, styles.content, style, contentAnimStyle]}>
          {held.current}
        </Animated.View>
      </KeyboardAvoidingView>
      <Notices />
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  still: { pointerEvents: 'none' },
  layer: StyleSheet.absoluteFill,
  content: { pointerEvents: 'box-none' },
});
