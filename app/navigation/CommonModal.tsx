import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type EasingFunction,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { windowSize } from '@/platform/window';
import { useDoubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { useCloseOnBack } from '@/VyComponent/base/useCloseOnBack';
import { windows } from '@/VyComponent/base/windows';

export interface CommonModalOptions {
  renderContentView: () => ReactNode;
  animationType?: 'bottom' | 'top' | 'left' | 'right' | 'popover' | 'fade';
  /** Distance of a bottom sheet from the screen's bottom; that strip is not dimmed. */
  bottomAnimHeight?: number;
  popoverTop?: number;
  popoverHeight?: number;
  coverViewOpacity?: number;
  /** False doesn't dim the screen behind the modal. */
  translucent?: boolean | null;
  /** False keeps the modal open when the user taps beside the content. */
  cancelOutSide?: boolean | null;
}

const DURATION = 350;

type Motion = Animated.AnimatedInterpolation<number>;

/** The options for layout and animation. They can't change while the modal is open. */
const layoutOptions = ({
  animationType = 'bottom',
  bottomAnimHeight = 0,
  popoverTop = 0,
  popoverHeight = 0,
}: CommonModalOptions) => ({ animationType, bottomAnimHeight, popoverTop, popoverHeight });

type Place = ReturnType<typeof layoutOptions>;
type Slide = Exclude<Place['animationType'], 'fade' | 'popover'>;

/** The edges that sliding content is attached to, and how far outside it starts, as a fraction of the window's size. */
const SLIDES: Record<Slide, { edges: ViewStyle; axis: 'translateX' | 'translateY'; from: number }> = {
  bottom: { edges: { left: 0, right: 0, bottom: 0 }, axis: 'translateY', from: 2 / 3 },
  top: { edges: { left: 0, right: 0, top: 0 }, axis: 'translateY', from: -2 / 3 },
  left: { edges: { top: 0, bottom: 0, left: 0 }, axis: 'translateX', from: -1 },
  right: { edges: { top: 0, bottom: 0, right: 0 }, axis: 'translateX', from: 1 },
};

interface ModalControls {
  hide: (callback?: () => void) => void;
  remove: () => void;
}

/** The modal that is on screen, if any. */
let currentModal: ModalControls | undefined;

/** Shows any content above the screens, and closes the modal that was open before. */
export function showCommonModal(options: CommonModalOptions): void {
  removeCommonModal();
  const remove = windows.addPortal(<CommonModal {...options} remove={() => remove()} />);
}

/** Closes the modal, then calls the callback. */
export const hideCommonModal = (callback?: () => void): void => currentModal?.hide(callback);

/** Removes the modal without an animation, because something else opens. Returns false if there was none. */
export function removeCommonModal(): boolean {
  currentModal?.remove();
  return currentModal !== undefined;
}

function CommonModal({ remove, ...options }: CommonModalOptions & Pick<ModalControls, 'remove'>) {
  const [place] = useState(() => layoutOptions(options));
  const fade = place.animationType === 'fade';
  const popover = place.animationType === 'popover';
  const progress = useRef(new Animated.Value(0)).current;
  const busy = useRef(false);

  const animate = useCallback(
    (toValue: 0 | 1, easing: EasingFunction, then?: () => void) => {
      busy.current = true;
      Animated.timing(progress, {
        toValue,
        easing: fade ? Easing.linear : easing,
        duration: DURATION,
        // The native driver can't animate heights.
        useNativeDriver: useNativeDriver && !popover,
      }).start(() => {
        busy.current = false;
        then?.();
      });
    },
    [progress, fade, popover],
  );

  const hide = useCallback(
    (callback?: () => void) => {
      if (busy.current) return;
      animate(0, Easing.in(Easing.poly(4)), () => {
        remove();
        callback?.();
      });
    },
    [animate, remove],
  );

  useEffect(() => {
    const own = { hide, remove };
    currentModal = own;
    animate(1, Easing.out(Easing.cubic));
    return () => {
      if (currentModal === own) currentModal = undefined;
    };
  }, [animate, hide, remove]);
  useCloseOnBack(true, hide);
  useDoubleTapGuard();

  const { renderContentView, coverViewOpacity, translucent, cancelOutSide } = options;
  const dim = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, 0.5, coverViewOpacity || 0.5],
  });
  const press = () => {
    if (cancelOutSide ?? true) hide();
  };
  const content = renderContentView();

  return (
    <Animated.View aria-modal style={[styles.screen, fade && { opacity: progress }]}>
      <Pressable style={StyleSheet.absoluteFill} onPress={press} accessibilityLabel="关闭">
        <View style={{ height: popover ? place.popoverTop : 0 }} />
        <Animated.View style={[styles.cover, (translucent ?? true) && styles.dark, { opacity: dim }]} />
        <View style={{ height: place.bottomAnimHeight }} />
      </Pressable>
      {fade ? (
        content
      ) : (
        <Animated.View style={[styles.content, contentStyle(place, progress)]}>{content}</Animated.View>
      )}
    </Animated.View>
  );
}

function contentStyle(
  { animationType, bottomAnimHeight, popoverTop, popoverHeight }: Place,
  progress: Animated.Value,
) {
  const interpolate = (from: number, to: number): Motion =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  if (animationType === 'popover') {
    return { left: 0, right: 0, top: popoverTop, height: interpolate(0, popoverHeight) };
  }
  const { edges, axis, from } = SLIDES[animationType as Slide] ?? SLIDES.right;
  const { width, height } = windowSize();
  const distance = from * (axis === 'translateX' ? width : height);
  const offset = { [axis]: interpolate(distance, 0) } as { translateX: Motion } | { translateY: Motion };
  return [edges, animationType === 'bottom' && { bottom: bottomAnimHeight }, { transform: [offset] }];
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cover: { flex: 1 },
  dark: { backgroundColor: 'black' },
  content: { position: 'absolute', overflow: 'hidden' },
});
