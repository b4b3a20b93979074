import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Overlay } from '@/VyComponent/base/Overlay';
import { color } from '@/VyComponent/base/theme';

export interface DialogHandle {
  show: () => void;
  hide: () => void;
}

interface DialogProps {
  ref?: Ref<DialogHandle>;
  /** "bottom" is for action menus; otherwise the content is centred. */
  position?: 'center' | 'bottom';
  /** A press beside the dialog closes it. */
  maskClosable?: boolean;
  /** Called after the dialog closes, for whatever reason. */
  onHide?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A dialog that is opened and closed through its ref. New dialogs use `ConfirmModal` or `Overlay`. */
export function Dialog({
  ref,
  position = 'center',
  maskClosable = true,
  onHide,
  style,
  children,
}: DialogProps) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }), []);

  const bottom = position === 'bottom';
  return (
    <Overlay
      visible={visible}
      animation={bottom ? 'slide' : 'fade'}
      animatesOut
      style={bottom ? styles.atBottom : styles.inMiddle}
      onPressMask={maskClosable ? hide : undefined}
      onRequestClose={hide}
      onDismiss={onHide}
    >
      <View style={[styles.content, bottom ? styles.sheet : styles.box, style]}>{children}</View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  atBottom: { justifyContent: 'flex-end', alignItems: 'stretch' },
  inMiddle: { justifyContent: 'center', alignItems: 'center' },
  content: { backgroundColor: color.white, overflow: 'hidden' },
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  box: { width: 311, maxWidth: '92%', borderRadius: 8 },
});
