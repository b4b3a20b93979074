import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { permitted } from '@/stores/permitted';
import { px2dp } from '@/VyComponent/base/metrics';
import { VyButton, type VyButtonProps } from '@/VyComponent/base/VyButton';

export interface InfoCardButton extends Pick<
  VyButtonProps,
  'title' | 'theme' | 'size' | 'onPress' | 'onPressLoading'
> {
  /** The permission that the user needs. */
  code?: string;
}

interface CardFooterProps {
  buttons: readonly InfoCardButton[];
  style?: StyleProp<ViewStyle>;
}

/** The buttons at the bottom of a card, without those that the user has no permission for. */
export const CardFooter = observer(function CardFooter({ buttons, style }: CardFooterProps) {
  const allowed = permitted(buttons);
  if (allowed.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {allowed.map(({ code, ...button }) => (
        <VyButton key={`${code}${button.title}`} size="card_option" {...button} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    marginTop: px2dp(16),
    paddingTop: px2dp(8),
    paddingHorizontal: px2dp(12),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: px2dp(8),
  },
});
