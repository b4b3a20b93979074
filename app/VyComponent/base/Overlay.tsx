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
import { useBackButton } from './useBackButton';
import { KeyboardAvoided } from './useKeyboardCover';
import { type ModalAnimation, useModalAnimate } from './useModalAnimate';
import { ShownRow } from './useRowState';
import { windows } from './windows';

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
  maskStyle?: StyleProp<ViewStyle>;
  onPressMask?: () => void;
  /** The back key, and Escape in the browser. Only the topmost overlay hears them. */
  onRequestClose: () => void;
  /** Called when the window is gone. */
  onDismiss?: () => void;
  /** Places the content in the window; it stands in the middle otherwise. */
  style?: StyleProp<ViewStyle>;
  /** Has nothing to do with who is signed in, and outlives them. */
  isPersistent?: boolean;
  children?: ReactNode;
}

/** An iPhone that could not show a window never tells that it is gone, and nothing else would open any more. */
const LONGEST = 1000;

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
  /** Ends the time in which the window is still there, though nothing shows it. */
  const endLinger = useRef<() => void>(undefined);
  // An overlay that leaves still shows what it held: its owner has often dropped the data by then. So does an open one
  // when its list has loaded anew and put another record here: what it offers is about the one it was opened for.
  const row = useContext(ShownRow);
  const shownContent = useRef({ row, children });
  if (visible && (phase !== 'open' || shownContent.current.row === row))
    shownContent.current = { row, children };

  const linger = async () => {
    const end = new Promise<void>(resolve => (endLinger.current = resolve));
    // From below another window none can be taken away.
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
    // It was opened again meanwhile.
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

  // On phones the window itself is told, before anybody else.
  useBackButton(phase === 'open', onRequestClose, isPersistent);

  useLayoutEffect(() => {
    if (visible || phase !== 'open') return;
    void exit(animatesOut);
  });

  useEffect(() => {
    if (!visible) return;
    return when(
      () => windows.closing.every(other => other === id && !endLinger.current),
      () => {
        // The user has left what they were typing. An iPhone would also bring the keyboard back after the window.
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
          // What stands at the bottom keeps clear of the home indicator, which the keyboard covers.
          keyboardVerticalOffset={-bottom}
          style={[styles.window, phase === 'leaving' && styles.still]}
          onAccessibilityEscape={onRequestClose}
          // A browser puts the focus on the window instead of its first button, often the one that declines.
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
