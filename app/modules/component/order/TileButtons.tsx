import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton } from '@/VyComponent/base/VyButton';

interface TileButtonsProps {
  buttons: readonly { name: string; onPress: () => void }[];
}

/** The buttons at the bottom right of a tile. */
export const TileButtons = ({ buttons }: TileButtonsProps) =>
  buttons.length > 0 && (
    <View style={styles.buttons}>
      {buttons.map(({ name, onPress }) => (
        <VyButton
          key={name}
          size="option_d_btn"
          theme="tertiary"
          title={name}
          style={styles.button}
          onPress={onPress}
        />
      ))}
    </View>
  );

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: px2dp(8), marginTop: px2dp(8) },
  button: { width: 'auto', minWidth: px2dp(72), paddingHorizontal: px2dp(12) },
});
