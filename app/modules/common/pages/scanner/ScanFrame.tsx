import { Image } from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icons } from '@/app-components/icons/Icons';
import { useNativeDriver } from '@/platform/nativeDriver';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

/** Dims everything except the frame for the code. `children` are the buttons at the bottom. */
export const ScanFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.screen}>
    <View style={[styles.dim, styles.top]} />
    <View style={styles.middle}>
      <View style={[styles.dim, styles.side]} />
      <View style={styles.frame}>
        {corners.map((corner, index) => (
          <View key={index} style={[styles.corner, corner]} />
        ))}
      </View>
      <View style={[styles.dim, styles.side]} />
    </View>
    <View style={[styles.dim, styles.foot]}>
      <VyText style={styles.hint}>对准二维码到框内，即可识别</VyText>
      <View style={styles.buttons}>{children}</View>
    </View>
  </View>
);

/** A bar of light that moves down through the frame while the camera is scanning. */
export function ScanBar() {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = Animated.timing(way, { toValue: 1, duration: 1600, useNativeDriver });
    const loop = Animated.loop(sweep);
    loop.start();
    return () => loop.stop();
  }, [way]);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [px2dp(20), px2dp(260)] });
  return (
    <Animated.View style={[styles.bar, { transform: [{ translateY }] }]}>
      <Image source={Icons.qrCodeScan} style={styles.light} contentFit="contain" />
    </Animated.View>
  );
}

interface FrameButtonProps {
  icon: number;
  title: string;
  isOn?: boolean;
  onPress: () => void;
}

export const FrameButton = ({ icon, title, isOn, onPress }: FrameButtonProps) => (
  <VyTouch style={styles.button} aria-pressed={isOn} onPress={onPress}>
    <View style={[styles.pill, isOn && styles.on]}>
      <Image source={icon} style={styles.icon} contentFit="contain" />
    </View>
    <VyText selectable={false} style={styles.caption}>
      {title}
    </VyText>
  </VyTouch>
);

const WIDTH = px2dp(251);
const MARK = 4;

const corners: ViewStyle[] = [
  { top: 0, left: 0, borderTopWidth: MARK, borderLeftWidth: MARK },
  { top: 0, right: 0, borderTopWidth: MARK, borderRightWidth: MARK },
  { bottom: 0, left: 0, borderBottomWidth: MARK, borderLeftWidth: MARK },
  { bottom: 0, right: 0, borderBottomWidth: MARK, borderRightWidth: MARK },
];

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  // In a low window, these parts shrink, so that the buttons stay visible.
  top: { height: px2dp(168), flexShrink: 1 },
  middle: { height: px2dp(270), flexShrink: 1, flexDirection: 'row' },
  side: { flex: 1 },
  frame: { width: WIDTH, borderWidth: 1, borderColor: '#F1F3F526' },
  corner: { position: 'absolute', width: px2dp(22), height: px2dp(22), borderColor: 'white' },
  foot: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', paddingVertical: px2dp(18) },
  hint: { color: 'white', fontSize: px2dp(16) },
  buttons: { width: '100%', flexDirection: 'row', paddingBottom: px2dp(50) },
  button: { flex: 1, alignItems: 'center', gap: px2dp(8) },
  pill: {
    width: px2dp(64),
    height: px2dp(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px2dp(20),
    backgroundColor: 'rgba(245, 245, 245, 0.15)',
  },
  on: { backgroundColor: 'rgba(241, 243, 245, 0.9)' },
  icon: { width: px2dp(20), height: px2dp(20) },
  caption: { color: 'rgba(255, 255, 255, 0.8)', fontSize: px2dp(12) },
  bar: { position: 'absolute', width: '100%', alignItems: 'center' },
  light: { width: px2dp(248), height: px2dp(166) },
});
