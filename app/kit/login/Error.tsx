import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';

const FONT = { small: px2dp(10), middle: px2dp(12), large: px2dp(14) };

interface ErrorProps {
  text: string;
  size?: keyof typeof FONT;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The line under a field. An error slides into view there, and out again. */
function ErrorLine({ text, size = 'small', style, children }: ErrorProps) {
  const [shown, setShown] = useState(text);
  const height = FONT[size] + 1;

  // While the line slides out, it still shows the former error.
  if (text && text !== shown) setShown(text);

  return (
    <View style={[styles.box, { height }, style]} accessibilityLiveRegion="polite">
      {shown !== '' && (
        <Sliding visible={text !== ''} height={height} onGone={setShown}>
          <VyImageView name="icon_tip_warning" style={{ width: FONT[size], height: FONT[size] }} />
          {children ?? (
            <VyText style={[styles.text, { fontSize: FONT[size], lineHeight: height }]}>{shown}</VyText>
          )}
        </Sliding>
      )}
    </View>
  );
}

interface SlidingProps {
  visible: boolean;
  height: number;
  /** Removes the text: even out of sight, screen readers would read it aloud. */
  onGone: (text: '') => void;
  children: ReactNode;
}

function Sliding({ visible, height, onGone, children }: SlidingProps) {
  const slide = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(slide, { toValue: visible ? 1 : 0, duration: 200, useNativeDriver: false }).start(
      ({ finished }) => finished && !visible && onGone(''),
    );
  }, [slide, visible, onGone]);

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <Animated.View style={[styles.line, { transform: [{ translateY }], opacity: slide }]}>
      {children}
    </Animated.View>
  );
}

export { ErrorLine as Error };

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  line: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: px2dp(4), color: color.primary },
});
