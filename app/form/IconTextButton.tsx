import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { doubleTapGuard } from '@/VyComponent/base/doubleTapGuard';
import { DelayedSpinner } from '@/VyComponent/base/DelayedSpinner';
import { color } from '@/VyComponent/base/theme';
import { VyImageView } from '@/VyComponent/base/VyImageView';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import type { PictureName } from '@/VyComponent/common/images/images';

interface IconTextButtonProps {
  text: string;
  iconName?: PictureName;
  /** Shows a spinner and ignores presses while the action is running. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A button that takes up a whole row, to add or delete an entry. */
export const IconTextButton = ({
  text,
  iconName = 'other_add_device',
  busy = false,
  style,
  onPress,
}: IconTextButtonProps) => (
  <VyTouch
    style={[styles.row, style]}
    disabled={busy}
    onPress={() => {
      doubleTapGuard.block();
      onPress();
    }}
  >
    {busy ? <DelayedSpinner /> : <VyImageView name={iconName} style={styles.icon} />}
    <VyText style={styles.text} selectable={false}>
      {text}
    </VyText>
  </VyTouch>
);

const styles = StyleSheet.create({
  row: {
    height: px2dp(52),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  icon: { width: px2dp(15), height: px2dp(15) },
  text: { marginLeft: px2dp(8), color: color.red, fontWeight: '500' },
});
