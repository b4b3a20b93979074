import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DialogPanel } from './DialogPanel';
import { px2dp } from './metrics';
import { Overlay, type OverlayProps } from './Overlay';

export interface ConfirmModalProps extends Pick<OverlayProps, 'isPersistent'> {
  visible?: boolean;
  title?: ReactNode;
  content?: ReactNode;
  /** Drawn above `content`. */
  children?: ReactNode;
  footerTips?: string;
  /** An empty text hides the button. */
  cancelText?: string;
  confirmText?: string;
  onCancel?: () => void;
  /** For the close icon and the back button, if closing must not count as cancelling. Defaults to `onCancel`. */
  onClose?: () => void;
  onConfirm?: (flag: false) => unknown;
  confirmLoading?: boolean;
  confirmDisabled?: boolean;
  /** Shows a wide confirm button and nothing else to press. */
  noCancel?: boolean;
  /** Called after the dialog has closed. */
  onDismiss?: () => void;
}

const ignore = () => undefined;

/** A centred dialog that asks for a confirmation. The parent shows and hides it through `visible`. */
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
  isPersistent,
}: ConfirmModalProps) {
  return (
    <Overlay
      visible={visible}
      animatesOut
      label={typeof title === 'string' ? title : undefined}
      maskStyle={styles.mask}
      onRequestClose={onClose}
      onDismiss={onDismiss}
      isPersistent={isPersistent}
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
