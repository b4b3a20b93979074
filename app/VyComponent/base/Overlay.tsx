import { delay } from 'es-toolkit';
import { when } from 'mobx';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Keyboard,
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { modalsCloseLate } from '@/platform/window';
import { LoadingToastProvider } from './LoadingToastProvider';
import { neverStale, RecordIsStale } from './recordIsStale';
import { color } from './theme';
import { useCloseOnBack } from './useCloseOnBack';
import { KeyboardAvoided } from './useKeyboardCover';
import { type ModalAnimation, useModalAnimate } from './useModalAnimate';
import { ShownRow } from './useRowState';
import { windows } from './windows';

export interface OverlayHandle {
  /** Plays the exit animation and removes the window, then resolves. */
  close: () => Promise<void>;
}

export interface OverlayProps {
  ref?: Ref<OverlayHandle>;
  visible: boolean;
  animation?: ModalAnimation;
  /** Plays the exit animation when `visible` becomes false. Without it, the overlay disappears at once. */
  animatesOut?: boolean;
  /** The window's name for screen readers. */
  label?: string;
  maskStyle?: StyleProp<ViewStyle>;
  onPressMask?: () => void;
  /** Called for the back button, and for Escape in the browser. Only the topmost overlay gets them. */
  onRequestClose: () => void;
  /** Called after the window has closed. */
  onDismiss?: () => void;
  /** Positions the content in the window. It is centred by default. */
  style?: StyleProp<ViewStyle>;
  /** Stays open when the user is signed out, because it doesn't depend on who is signed in. */
  isPersistent?: boolean;
  children?: ReactNode;
}

/**
 * Milliseconds to wait for `onDismiss`. An iPhone that fails to show the window never calls it, and without a limit no
 * other window could open.
 */
const LONGEST = 1000;

/**
 * The window around every dialog, sheet and menu. It handles the mask, the animation, the back button, the keyboard,
 * and the notices on top. An overlay that opens over another one has to be rendered inside it, or an iPhone doesn't
 * show it.
 */
export function Overlay({
  ref,
  visible,
  animation = 'fade',
  animatesOut = false,
  label,
  maskStyle,
  onPressMask,
  onRequestClose,
  onDismiss,
  style,
  isPersistent,
  children,
}: OverlayProps) {
  const id = useId();
  const { bottom } = useSafeAreaInsets();
  const [phase, setPhase] = useState<'gone' | 'open' | 'leaving' | 'lingering'>('gone');
  const { maskFadeAnim, maskFadeOut, contentAnimStyle } = useModalAnimate(animation, phase === 'open');
  const pendingExit = useRef<Promise<void>>(undefined);
  /** Ends the wait in `linger`: an iPhone removes a window only some time after it was hidden. */
  const endLinger = useRef<() => void>(undefined);
  // While closing, the overlay keeps showing its last children, because the parent has often cleared their data
  // already. An open overlay also keeps them if the list reloads and this row now shows another record: the actions
  // belong to the record that the overlay was opened for.
  const row = useContext(ShownRow);
  const shownContent = useRef({ row, children });
  if (visible && (phase !== 'open' || shownContent.current.row === row))
    shownContent.current = { row, children };

  const linger = async () => {
    const end = new Promise<void>(resolve => (endLinger.current = resolve));
    // An iPhone can't remove a window while another one covers it.
    await when(() => windows.top === id);
    setPhase('lingering');
    await Promise.race([end, delay(LONGEST)]);
    endLinger.current = undefined;
  };

  const runExit = async (isAnimated: boolean) => {
    if (isAnimated || modalsCloseLate) {
      windows.startClosing(id);
      setPhase('leaving');
    }
    const isFinished = !isAnimated || (await new Promise<boolean>(resolve => maskFadeOut(resolve)));
    // The overlay was opened again while it faded out.
    if (!isFinished) return;
    maskFadeAnim.setValue(0);
    if (modalsCloseLate) await linger();
    setPhase('gone');
    onDismiss?.();
  };
  const exit = (isAnimated: boolean) =>
    (pendingExit.current ??= runExit(isAnimated).finally(() => (pendingExit.current = undefined)));
  const close = () => (phase === 'gone' ? Promise.resolve() : exit(true));
  useImperativeHandle(ref, () => ({ close }));

  // For browsers, and for `closeLayers`. On phones, `Modal` gets the back button first and calls `onRequestClose`.
  useCloseOnBack(phase === 'open', onRequestClose, isPersistent);

  useLayoutEffect(() => {
    if (visible || phase !== 'open') return;
    void exit(animatesOut);
  });

  useEffect(() => {
    if (!visible) return;
    return when(
      () => windows.closing.every(other => other === id && !endLinger.current),
      () => {
        // Blurs the focused input. Otherwise an iPhone would bring the keyboard back when the window closes.
        Keyboard.dismiss();
        setPhase('open');
      },
    );
  }, [visible, id]);

  useEffect(() => {
    if (phase === 'open' || phase === 'gone') windows.finishClosing(id);
  }, [phase, id]);
  useEffect(() => () => windows.finishClosing(id), [id]);

  if (phase === 'gone') return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={phase !== 'lingering'}
      aria-label={label}
      onRequestClose={onRequestClose}
      onDismiss={() => endLinger.current?.()}
    >
      <LoadingToastProvider id={id} ignoresLoading={isPersistent}>
        <KeyboardAvoidingView
          behavior="padding"
          // Content at the bottom already leaves room for the home indicator, which the keyboard covers as well.
          keyboardVerticalOffset={-bottom}
          style={[styles.window, phase === 'leaving' && styles.still]}
          onAccessibilityEscape={onRequestClose}
          // Makes browsers focus the window. Otherwise they focus its first button, which is often the cancel button.
          tabIndex={-1}
        >
          <Animated.View style={[styles.layer, { opacity: maskFadeAnim }]}>
            <View
              testID="mask"
              style={[styles.mask, maskStyle]}
              onStartShouldSetResponder={() => true}
              onResponderRelease={onPressMask}
            />
          </Animated.View>
          <Animated.View style={[styles.window, styles.content, style, contentAnimStyle]}>
            <KeyboardAvoided value>
              <RecordIsStale value={neverStale}>{shownContent.current.children}</RecordIsStale>
            </KeyboardAvoided>
          </Animated.View>
        </KeyboardAvoidingView>
      </LoadingToastProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  still: { pointerEvents: 'none' },
  mask: { flex: 1, backgroundColor: color.modalColor },
  layer: StyleSheet.absoluteFill,
  content: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
});
