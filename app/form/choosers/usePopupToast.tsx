import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color } from '@/VyComponent/base/theme';
import { useCountdown } from '@/VyComponent/base/useCountdown';
import { VyText } from '@/VyComponent/base/VyText';

/** A toast inside a sheet: place `ToastView` in it. */
export function usePopupToast() {
  const [text, setText] = useState('');
  const { countdown, startTimeout } = useCountdown();

  const showToast = (message = 'tips', seconds = 2) => {
    setText(message);
    startTimeout(seconds);
  };
  const ToastView = countdown > 0 && (
    <View style={styles.layer} accessibilityRole="alert">
      <View style={styles.box}>
        <VyText style={styles.text}>{text}</VyText>
      </View>
    </View>
  );
  return { ToastView, showToast };
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: px2dp(20), width: '100%', alignItems: 'center', pointerEvents: 'none' },
  box: {
    paddingHorizontal: px2dp(12),
    paddingVertical: px2dp(2),
    borderRadius: px2dp(12),
    backgroundColor: color.modalColor,
  },
  text: { color: color.white },
});
