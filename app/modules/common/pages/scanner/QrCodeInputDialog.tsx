import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, TextInput } from 'react-native';
import { useNativeDriver } from '@/platform/nativeDriver';
import { DialogPanel } from '@/VyComponent/base/DialogPanel';
import { px2dp } from '@/VyComponent/base/metrics';
import { Overlay, type OverlayHandle } from '@/VyComponent/base/Overlay';
import { color } from '@/VyComponent/base/theme';
import { useAutoFocus } from '@/VyComponent/base/useAutoFocus';
import { VyText } from '@/VyComponent/base/VyText';

export interface QrCodeInputDialogHandle extends OverlayHandle {
  /** Shakes the digits and marks them as wrong. */
  shakeInputError: () => void;
}

interface QrCodeInputDialogProps {
  ref?: Ref<QrCodeInputDialogHandle>;
  visible: boolean;
  onConfirm: (digits: string) => unknown;
  /** Called when the dialog has closed, whether the user has confirmed or not. */
  onClose: () => void;
}

/** Asks for the digits that are printed below a label. */
export function QrCodeInputDialog({ ref, visible, onConfirm, onClose }: QrCodeInputDialogProps) {
  const overlay = useRef<OverlayHandle>(null);
  const input = useRef<TextInput>(null);
  useAutoFocus(input, visible);
  const [digits, setDigits] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const [shake] = useState(() => new Animated.Value(0));

  const close = async () => {
    await overlay.current?.close();
    shake.stopAnimation();
    setIsWrong(false);
    setDigits('');
    onClose();
  };
  const shakeInputError = () => {
    const swing = Animated.timing(shake, { toValue: 1, duration: 600, useNativeDriver });
    swing.start(({ finished }) => {
      shake.setValue(0);
      setIsWrong(finished);
    });
  };
  useImperativeHandle(ref, () => ({ close, shakeInputError }));

  return (
    <Overlay ref={overlay} visible={visible} label={TITLE} onRequestClose={close}>
      <DialogPanel
        look={look}
        title={TITLE}
        buttons={[
          { title: '取消', onPress: close },
          { title: '确认', onPress: () => onConfirm(digits), main: true },
        ]}
      >
        <Animated.View style={{ transform: [{ translateX: shake.interpolate(SWINGS) }] }}>
          <TextInput
            ref={input}
            value={digits}
            onChangeText={text => {
              setDigits(text.replace(/\D/g, ''));
              setIsWrong(false);
            }}
            onBlur={() => setIsWrong(false)}
            // With eight digits, the input is full: selecting them lets the user replace them.
            selectTextOnFocus
            maxLength={8}
            keyboardType="number-pad"
            placeholder="请手动输入二维码"
            placeholderTextColor={color.input_placeholder_color}
            allowFontScaling={false}
            style={[styles.input, isWrong && styles.wrong]}
          />
        </Animated.View>
        {isWrong && <VyText style={styles.hint}>码ID输入错误，请校验后重新输入</VyText>}
      </DialogPanel>
    </Overlay>
  );
}

const TITLE = '输入二维码';

const SWINGS = {
  inputRange: [0, 0.1, 0.3, 0.5, 0.7, 0.9, 1],
  outputRange: [0, -10, 10, -10, 10, -10, 0],
};

const styles = StyleSheet.create({
  input: {
    height: px2dp(60),
    padding: 0,
    fontSize: px2dp(24),
    color: color.text_primary,
    borderBottomWidth: 1,
    borderBottomColor: '#EBEDF0',
  },
  wrong: { borderBottomColor: '#E60000' },
  hint: { marginTop: px2dp(8), color: '#E60000', fontSize: px2dp(12) },
});

const look = StyleSheet.create({
  panel: { width: px2dp(299), padding: px2dp(24) },
  title: { fontSize: px2dp(20), lineHeight: px2dp(28) },
  body: { marginVertical: px2dp(16) },
  buttons: { gap: px2dp(10) },
  button: { flex: 1, height: px2dp(40), borderRadius: px2dp(20) },
  buttonText: { fontSize: px2dp(15) },
});
