import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DialogPanel } from './DialogPanel';
import { px2dp } from './metrics';
import { Overlay, type OverlayProps } from './Overlay';

export interface ConfirmModalProps extends Pick<OverlayProps, 'stays'> {
  visible?: boolean;
  title?: ReactNode;
  content?: ReactNode;
  /** Stands above the content. */
  children?: ReactNode;
  footerTips?: string;
  /** Empty: no such button. */
  cancelText?: string;
  confirmText?: string;
  onCancel?: () => void;
  /** The closing icon and the back key, where closing is no answer; they cancel otherwise. */
  onClose?: () => void;
  onConfirm?: (flag: false) => unknown;
  confirmLoading?: boolean;
  confirmDisabled?: boolean;
  /** Nothing but a wide confirm button. */
  noCancel?: boolean;
  /** Called when the dialog is gone from the screen. */
  onDismiss?: () => void;
}

const ignore = () => undefined;

/** The centred yes-or-no dialog; its owner shows and hides it. */
export function ConfirmModal({
  visible = false,
  title,
  content,
  children,
  footerTips,
  cancelText = '取消',
  confirmText = '确定',
  onCancel = ignore,
  onClose = onCancel,
  onConfirm = ignore,
  confirmLoading,
  confirmDisabled,
  noCancel = false,
  onDismiss,
  stays,
}: ConfirmModalProps) {
  return (
    <Overlay
      visible={visible}
      animatesOut
      label={typeof title === 'string' ? title : undefined}
      maskStyle={styles.mask}
      onRequestClose={onClose}
      onDismiss={onDismiss}
      stays={stays}
    >
      <DialogPanel
        look={look}
        title={title}
        text={content}
        tips={footerTips}
        onClose={noCancel ? undefined : onClose}
        buttons={[
          !noCancel && cancelText !== '' && { title: cancelText, onPress: onCancel },
          confirmText !== '' && {
            title: confirmText,
            onPress: () => onConfirm(false),
            main: true,
            busy: confirmLoading,
            disabled: confirmDisabled,
            ...(noCancel && { style: styles.wide, textStyle: styles.wideText }),
          },
        ]}
      >
        {children}
      </DialogPanel>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0,0,0,0.65)' },
  wide: { width: px2dp(184), height: px2dp(40), borderRadius: px2dp(20) },
  wideText: { fontSize: px2dp(15), fontWeight: '500' },
});

const look = StyleSheet.create({
  panel: {
    width: px2dp(300),
    padding: px2dp(26),
    shadowColor: '#000',
    shadowOffset: { width: 0, height: px2dp(2) },
    shadowOpacity: 0.25,
    shadowRadius: px2dp(4),
    elevation: 5,
  },
  body: { marginTop: px2dp(16), maxHeight: px2dp(320) },
  text: { lineHeight: px2dp(20) },
  buttons: { marginTop: px2dp(24), justifyContent: 'space-evenly' },
  button: { width: 'auto', minWidth: px2dp(104), paddingHorizontal: px2dp(24) },
});
