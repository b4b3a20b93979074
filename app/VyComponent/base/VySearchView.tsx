import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { px2dp } from './metrics';
import { Overlay } from './Overlay';
import { VyInput } from './VyInput';
import { VyText } from './VyText';
import { VyTouch } from './VyTouch';

interface VySearchViewProps {
  visible?: boolean;
  onClose?: () => void;
  /** Called with the text to search for. */
  onSearch?: (text: string) => void;
  topViewStyle?: StyleProp<ViewStyle>;
}

/**
 * A search field at the top of the screen, over everything else.
 * @deprecated Use `SearchBox`.
 */
export function VySearchView({ visible = false, onClose, onSearch, topViewStyle }: VySearchViewProps) {
  const { top } = useSafeAreaInsets();
  const close = () => onClose?.();
  return (
    <Overlay visible={visible} animatesOut style={styles.place} onPressMask={close} onRequestClose={close}>
      <View style={[styles.strip, { paddingTop: top + px2dp(8) }, topViewStyle]}>
        <VyInput
          autoFocus
          clearButtonMode
          placeholder="search"
          returnKeyType="search"
          style={styles.input}
          onSubmitEditing={text => {
            close();
            onSearch?.(text);
          }}
        />
        <VyTouch onPress={close}>
          <VyText style={styles.cancel}>cancel</VyText>
        </VyTouch>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'stretch', justifyContent: 'flex-start' },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: px2dp(12),
    paddingHorizontal: px2dp(15),
    paddingBottom: px2dp(8),
    backgroundColor: '#333',
  },
  input: { flex: 1, height: px2dp(36), paddingHorizontal: px2dp(10), borderRadius: px2dp(4) },
  cancel: { color: 'white' },
});
