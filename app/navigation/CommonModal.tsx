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
import { useKeepsOffSecondTap } from '@/VyComponent/base/doubleTapGuard';
import { useBackButton } from '@/VyComponent/base/useBackButton';
import { windows } from '@/VyComponent/base/windows';

export interface CommonModalOptions {
  /** Draws what the modal shows. */
  renderContentView: () => ReactNode;
  animationType?: 'bottom' | 'top' | 'left' | 'right' | 'popover' | 'fade';
  /** Distance of a bottom sheet from the screen's bottom; that strip is not dimmed. */
  bottomAnimHeight?: number;
  popoverTop?: number;
  popoverHeight?: number;
  coverViewOpacity?: number;
  /** False: nothing is dimmed. */
  translucent?: boolean | null;
  /** False: a tap beside the content does not close it. */
  cancelOutSide?: boolean | null;
}

const DURATION = 350;

type Motion = Animated.AnimatedInterpolation<number>;

/** Layout and motion: they stay those that the modal opened with. */
const readPlace = ({
  animationType = 'bottom',
  bottomAnimHeight = 0,
  popoverTop = 0,
  popoverHeight = 0,
}: CommonModalOptions) => ({ animationType, bottomAnimHeight, popoverTop, popoverHeight });

type Place = ReturnType<typeof readPlace>;
type Slide = Exclude<Place['animationType'], 'fade' | 'popover'>;

/** Where a sliding content stands, and how many windows outside it starts. */
const SLIDES: Record<Slide, { edges: ViewStyle; axis: 'translateX' | 'translateY'; from: number }> = {
  bottom: { edges: { left: 0, right: 0, bottom: 0 }, axis: 'translateY', from: 2 / 3 },
  top: { edges: { left: 0, right: 0, top: 0 }, axis: 'translateY', from: -2 / 3 },
  left: { edges: { top: 0, bottom: 0, left: 0 }, axis: 'translateX', from: -1 },
  right: { edges: { top: 0, bottom: 0, right: 0 }, axis: 'translateX', from: 1 },
};

interface Shown {
  hide: (callback?: () => void) => void;
  leave: () => void;
}

/** The modal that is on screen, if any. */
let shown: Shown | undefined;

/** Shows any content above the screens. */
export function showCommonModal(options: CommonModalOptions): void {
  leaveCommonModal();
  const leave = windows.receive(<CommonModal {...options} leave={() => leave()} />);
}

/** Closes the modal, then calls back. */
export const hideCommonModal = (callback?: () => void): void => shown?.hide(callback);

/** Takes the modal away at once, for whatever comes in its place; false when there is none. */
export function leaveCommonModal(): boolean {
  shown?.leave();
  return shown !== undefined;
}

function CommonModal({ leave, ...options }: CommonModalOptions & Pick<Shown, 'leave'>) {
  const [place] = useState(() => readPlace(options));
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
        // A height can't be animated off the logic thread.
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
        leave();
        callback?.();
      });
    },
    [animate, leave],
  );

  useEffect(() => {
    const own = { hide, leave };
    shown = own;
    animate(1, Easing.out(Easing.cubic));
    return () => {
      if (shown === own) shown = undefined;
    };
  }, [animate, hide, leave]);
  useBackButton(true, hide);
  useKeepsOffSecondTap();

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
  const move = (from: number, to: number): Motion =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  if (animationType === 'popover') {
    return { left: 0, right: 0, top: popoverTop, height: move(0, popoverHeight) };
  }
  const { edges, axis, from } = SLIDES[animationType as Slide] ?? SLIDES.right;
  const { width, height } = windowSize();
  const way = from * (axis === 'translateX' ? width : height);
  const offset = { [axis]: move(way, 0) } as { translateX: Motion } | { translateY: Motion };
  return [edges, animationType === 'bottom' && { bottom: bottomAnimHeight }, { transform: [offset] }];
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  cover: { flex: 1 },
  dark: { backgroundColor: 'black' },
  content: { position: 'absolute', overflow: 'hidden' },
});
