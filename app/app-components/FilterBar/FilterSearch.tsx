import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { Icons } from '../icons/Icons';
import { SearchModal, type SearchModalHandle, type SearchModalProps } from '../SearchModal';

/** A button that opens a full-screen search box. */
export function FilterSearch(props: Pick<SearchModalProps, 'onChange' | 'placeholder'>) {
  const modal = useRef<SearchModalHandle>(null);
  return (
    <>
      <VyTouch activeOpacity={1} style={styles.button} onPress={() => modal.current?.show()}>
        <VyText selectable={false} style={styles.text}>
          搜索
        </VyText>
        <Image source={Icons.search} style={styles.icon} />
      </VyTouch>
      <SearchModal {...props} ref={modal} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    marginRight: 12,
    paddingVertical: 5,
    paddingLeft: 12,
    borderLeftWidth: 1,
    borderLeftColor: '#F1F3F5',
  },
  text: { marginRight: 8, color: '#333', lineHeight: 22 },
  icon: { width: 14, height: 14 },
});
