import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { px2dp } from '../metrics';
import type { OverlayHandle } from '../Overlay';
import { color, FontSize } from '../theme';
import { VySimpleModal } from '../VySimpleModal';
import { VyText } from '../VyText';
import { VyTouch } from '../VyTouch';

interface WheelSheetProps {
  visible: boolean;
  title: string;
  cancelText?: string;
  confirmText?: string;
  confirmColor?: string;
  onConfirm: () => void;
  /** Called whenever the sheet closes, confirmed or not. */
  onClose: () => void;
  children: ReactNode;
}

/** The sheet around a set of wheels. Both of its buttons close it. */
export function WheelSheet({
  visible,
  title,
  cancelText = '取消',
  confirmText = '确定',
  confirmColor = color.pdf_blue,
  onConfirm,
  onClose,
  children,
}: WheelSheetProps) {
  const modal = useRef<OverlayHandle>(null);
  const close = () => void modal.current?.close();

  return (
    <VySimpleModal ref={modal} visible={visible} viewHeight={px2dp(270)} label={title} onClose={onClose}>
      <View style={styles.header}>
        <VyTouch onPress={close}>
          <VyText style={styles.cancel}>{cancelText}</VyText>
        </VyTouch>
        <VyText style={styles.title} accessibilityRole="header">
          {title}
        </VyText>
        <VyTouch
          onPress={() => {
            onConfirm();
            close();
          }}
        >
          <VyText style={[styles.confirm, { color: confirmColor }]}>{confirmText}</VyText>
        </VyTouch>
      </View>
      <View style={styles.wheels}>{children}</View>
    </VySimpleModal>
  );
}

const styles = StyleSheet.create({
  header: {
    height: px2dp(48),
    paddingHorizontal: px2dp(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ccc',
  },
  cancel: { fontSize: FontSize.fs_16, color: color.text_secondary },
  title: { fontSize: FontSize.fs_16, fontWeight: '500' },
  confirm: { fontSize: FontSize.fs_16 },
  wheels: { flex: 1, justifyContent: 'center' },
});
