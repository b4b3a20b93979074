/*
 * Fills the app's common modal with a title, a message or custom content, and one or two buttons.
 * It holds no state of its own: both buttons end in `$hideCommonModal`, and they differ in when
 * the caller's callback runs. `DialogPanel` does the drawing, based on the measurements in `look`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { DialogPanel } from '@/VyComponent/base/DialogPanel';
import { px2dp } from '@/VyComponent/base/metrics';

interface CommonModalBodyProps {
  title?: ReactNode;
  msg?: ReactNode;
  /** Shown instead of the message. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  /** Shows only the confirm button. */
  isAlert?: boolean;
  confirmButtonText?: string;
  cancelButtonText?: string;
  /** Called once the dialog has closed. */
  confirmCallback?: () => void;
  /** Called before the dialog closes. */
  cancelCallback?: () => void;
  confirmButtonStyle?: StyleProp<ViewStyle>;
  cancelButtonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The usual content of `$showCommonModal`, with the animation "fade". */
export function CommonModalBody({
  title,
  msg,
  children,
  textStyle,
  isAlert = false,
  confirmButtonText = '确定',
  cancelButtonText = '取消',
  confirmCallback,
  cancelCallback,
  confirmButtonStyle,
  cancelButtonStyle,
  style,
}: CommonModalBodyProps) {
  // If `cancelCallback` throws, the hiding call is never reached and the dialog stays open.
  const cancel = () => {
    cancelCallback?.();
    $hideCommonModal();
  };
  // With `isAlert`, the first entry of `buttons` is `false` instead of a button.
  return (
    <DialogPanel
      look={look}
      style={style}
      title={title}
      text={children ? undefined : msg}
      textStyle={textStyle}
      buttons={[
        !isAlert && { title: cancelButtonText, onPress: cancel, style: cancelButtonStyle },
        {
          title: confirmButtonText,
          // The callback is handed over rather than called here, so that it can wait for the
          // closing. Calling it directly would run it while the dialog is still up.
          onPress: () => $hideCommonModal(confirmCallback),
          main: true,
          style: confirmButtonStyle,
        },
      ]}
    >
      {children}
    </DialogPanel>
  );
}

/**
 * The button's radius of 18 is half its height of 36, which makes its ends round; change both
 * together. The last two digits of the border colour are its opacity: 0x66 of 0xFF is 40%.
 */
const look = StyleSheet.create({
  panel: {
    width: px2dp(299),
    minHeight: px2dp(172),
    paddingVertical: px2dp(20),
    paddingHorizontal: px2dp(24),
  },
  title: { lineHeight: px2dp(20) },
  body: { marginTop: px2dp(16) },
  text: { lineHeight: px2dp(24) },
  buttons: { marginTop: px2dp(20), justifyContent: 'flex-end', gap: px2dp(11) },
  button: { width: px2dp(120), height: px2dp(36), borderRadius: px2dp(18), borderColor: '#D9250066' },
  buttonText: { fontSize: px2dp(14) },
});
