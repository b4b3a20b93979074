import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CloseIcon } from '@/VyComponent/base/CloseIcon';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Dialog, type DialogHandle } from '../Dialog';
import { type CodeDialogOptions, SMSCodeInput } from './SMSCodeInput';

interface SMSDialogProps extends CodeDialogOptions {
  ref?: Ref<DialogHandle>;
  /** The phone number that the code is sent to. */
  phone: string;
  /** Requests a code. If that fails, the user sees the error message. */
  onRequestCode: () => Promise<unknown>;
  /** Checks the code. The caller closes the dialog. If it fails, the user sees the error message and can try again. */
  onConfirm: (code: string) => Promise<unknown>;
  onCancel?: () => void;
  /** Called after the dialog closes, for whatever reason. */
  onHide?: () => void;
}

/** A dialog that asks for a code from a text message. */
export function SMSDialog({ ref, onRequestCode, onConfirm, onCancel, onHide, ...input }: SMSDialogProps) {
  const dialog = useRef<DialogHandle>(null);
  useImperativeHandle(ref, () => dialog.current!, []);
  const close = () => {
    dialog.current?.hide();
    onCancel?.();
  };
  return (
    <Dialog ref={dialog} maskClosable={false} style={styles.box} onHide={onHide}>
      <SMSCodeInput {...input} requestCode={onRequestCode} confirm={onConfirm} />
      <VyTouch accessibilityLabel="关闭" style={styles.close} onPress={close}>
        <CloseIcon size={14} color="#999999" />
      </VyTouch>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  box: { width: 339, minHeight: 310, padding: 38 },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
