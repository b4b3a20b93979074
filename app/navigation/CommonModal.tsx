import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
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
import { screenH, screenW } from '@/VyComponent/base/metrics';
import { useBackButton } from '@/VyComponent/base/useBackButton';
import { type CommonModalOptions, commonModal } from './NavigationService';

const DURATION = 350;

type Motion = Animated.AnimatedInterpolation<number>;

/** Layout and motion: they stay those that the modal opened with. */
const readPlace = ({
  animationType = 'bottom',
  bottomAnimHeight = 0,
  popoverTop = 0,
  popoverHeight = 0,
}: Partial<CommonModalOptions>) => ({ animationType, bottomAnimHeight, popoverTop, popoverHeight });

type Place = ReturnType<typeof readPlace>;
type Slide = Exclude<Place['animationType'], 'fade' | 'popover'>;

/** Where a sliding content stands, and how far outside it starts. */
const SLIDES: Record<Slide, { edges: ViewStyle; axis: 'translateX' | 'translateY'; from: number }> = {
  bottom: { edges: { left: 0, right: 0, bottom: 0 }, axis: 'translateY', from: (screenH * 2) / 3 },
  top: { edges: { left: 0, right: 0, top: 0 }, axis: 'translateY', from: (-screenH * 2) / 3 },
  left: { edges: { top: 0, bottom: 0, left: 0 }, axis: 'translateX', from: -screenW },
  right: { edges: { top: 0, bottom: 0, right: 0 }, axis: 'translateX', from: screenW },
};

/** Shows any content above the current screen: `$showCommonModal` opens it, `$hideCommonModal` closes it. */
export function CommonModal() {
  const options = (useRoute().params ?? {}) as Partial<CommonModalOptions>;
  const navigation = useNavigation();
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
        // Whatever asked for this may have opened another screen already.
        if (navigation.isFocused()) navigation.goBack();
        callback?.();
      });
    },
    [animate, navigation],
  );

  useEffect(() => {
    const handle = { hide };
    commonModal.current = handle;
    animate(1, Easing.out(Easing.cubic));
    return () => {
      if (commonModal.current === handle) commonModal.current = null;
    };
  }, [animate, hide]);
  useBackButton(true, hide);

  const { renderContentView, coverViewOpacity, translucent, cancelOutSide } = options;
  const dim = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [0, 0.5, coverViewOpacity || 0.5],
  });
  const press = () => {
    if (cancelOutSide ?? true) hide();
  };
  const content = renderContentView?.();

  return (
    <Animated.View style={[styles.screen, fade && { opacity: progress }]}>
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
  const offset = { [axis]: move(from, 0) } as { translateX: Motion } | { translateY: Motion };
  return [edges, animationType === 'bottom' && { bottom: bottomAnimHeight }, { transform: [offset] }];
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  cover: { flex: 1 },
  dark: { backgroundColor: 'black' },
  content: { position: 'absolute', overflow: 'hidden' },
});
