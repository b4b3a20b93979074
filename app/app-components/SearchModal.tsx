import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, type TextInput, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LoadingToastProvider } from '@/VyComponent/base/LoadingToastProvider';
import { color } from '@/VyComponent/base/theme';
import { useAutoFocus } from '@/VyComponent/base/useAutoFocus';
import { useCloseOnBack } from '@/VyComponent/base/useCloseOnBack';
import { VyText } from '@/VyComponent/base/VyText';
import { SearchBox, type SearchBoxProps } from './FilterBar/SearchBox';

export interface SearchModalHandle {
  show: () => void;
  hide: () => void;
}

export interface SearchModalProps extends Omit<ModalProps, 'visible' | 'onRequestClose'> {
  ref?: Ref<SearchModalHandle>;
  onChange: SearchBoxProps['onChange'];
  placeholder?: string;
  /** Called after the back button closes the modal. */
  onRequestClose?: () => void;
}

/** A full-screen search box. */
export function SearchModal({
  ref,
  animationType = 'slide',
  onChange,
  placeholder,
  onRequestClose,
  ...modal
}: SearchModalProps) {
  const [visible, setVisible] = useState(false);
  const input = useRef<TextInput>(null);
  useAutoFocus(input, visible);
  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show: () => setVisible(true), hide }));
  const close = () => {
    hide();
    onRequestClose?.();
  };
  useCloseOnBack(visible, close);

  return (
    <Modal {...modal} animationType={animationType} visible={visible} onRequestClose={close}>
      <LoadingToastProvider>
        <SafeAreaView style={styles.screen}>
          <View style={styles.row}>
            <SearchBox ref={input} placeholder={placeholder} onChange={onChange} />
            <VyText selectable={false} accessibilityRole="button" style={styles.cancel} onPress={hide}>
              取消
            </VyText>
          </View>
        </SafeAreaView>
      </LoadingToastProvider>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  cancel: { marginLeft: 16, color: '#333', lineHeight: 22 },
});
