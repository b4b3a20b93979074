import { StyleSheet, View } from 'react-native';
import type { PictureName } from '../../common/images/images';
import { px2dp } from '../metrics';
import { color } from '../theme';
import { VyImageView } from '../VyImageView';
import { VyText } from '../VyText';
import { RetryButton } from './RetryButton';

interface StandInProps {
  text: string;
  icon?: PictureName;
  /** Offers another try. */
  onRetry?: () => unknown;
  /** What the button for it says. */
  retry?: string;
}

/** Stands in the place of content that there is none of, or that could not be loaded, and says why. */
export const StandIn = ({ text, icon = 'NoNetwork', onRetry, retry = '刷新' }: StandInProps) => (
  <View style={styles.block}>
    <VyImageView name={icon} style={styles.picture} />
    <VyText style={styles.text}>{text}</VyText>
    {onRetry && <RetryButton title={retry} onRetry={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: px2dp(40) },
  picture: { width: px2dp(120), height: px2dp(120) },
  text: { width: '50%', margin: px2dp(20), textAlign: 'center', color: color.text_tertiary },
});
