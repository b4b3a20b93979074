import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { DialogPanel } from '@/VyComponent/base/DialogPanel';
import { px2dp } from '@/VyComponent/base/metrics';
import { Overlay } from '@/VyComponent/base/Overlay';

export interface CommonConfirmModalProps {
  visible: boolean;
  title?: ReactNode;
  message?: ReactNode;
  /** Shown instead of the message. */
  children?: ReactNode;
  /** Shown instead of the two buttons. */
  footer?: ReactNode;
  cancelText?: string;
  okText?: string;
  onCancel?: () => void;
  onOk?: () => unknown;
  /** Called by the close icon. The back button calls `onCancel`. */
  onClose?: () => void;
  maskStyle?: StyleProp<ViewStyle>;
}

/** A dialog whose close icon and cancel button do different things. Screens keep its props in their state. */
export function CommonConfirmModal({
  visible,
  title,
  message,
  children,
  footer,
  cancelText = '取消',
  okText = '确认',
  onCancel,
  onOk,
  onClose,
  maskStyle,
}: CommonConfirmModalProps) {
  return (
    <Overlay
      visible={visible}
      animatesOut
      label={typeof title === 'string' ? title : undefined}
      maskStyle={[styles.mask, maskStyle]}
      onRequestClose={() => onCancel?.()}
    >
      <DialogPanel
        look={look}
        title={title}
        text={children ? undefined : message}
        footer={footer}
        onClose={() => onClose?.()}
        buttons={[
          { title: cancelText, onPress: onCancel },
          { title: okText, onPress: onOk, main: true },
        ]}
      >
        {children}
      </DialogPanel>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: '#000000', opacity: 0.5 },
});

const look = StyleSheet.create({
  panel: { width: '84%', paddingHorizontal: px2dp(30), paddingVertical: px2dp(24) },
  title: { fontWeight: '600' },
  body: { marginTop: px2dp(16) },
  text: { lineHeight: px2dp(22) },
  buttons: { marginTop: px2dp(24), justifyContent: 'space-between' },
  button: { width: px2dp(104) },
});
