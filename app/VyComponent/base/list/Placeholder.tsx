import { StyleSheet, View } from 'react-native';
import type { PictureName } from '../../common/images/images';
import { px2dp } from '../metrics';
import { color } from '../theme';
import { VyImageView } from '../VyImageView';
import { VyText } from '../VyText';
import { RetryButton } from './RetryButton';

interface PlaceholderProps {
  text: string;
  icon?: PictureName;
  /** Hides the text and the picture, but keeps their space, while a retry is pending. */
  isOver?: boolean;
  /** Shows a retry button. */
  onRetry?: () => unknown;
  /** The label of the retry button. */
  retry?: string;
}

/** Shown instead of content that is empty or failed to load. It says why. */
export const Placeholder = ({
  text,
  icon = 'NoNetwork',
  isOver,
  onRetry,
  retry = '刷新',
}: PlaceholderProps) => (
  <View style={styles.block}>
    <View style={[styles.reason, isOver && styles.over]}>
      <VyImageView name={icon} style={styles.picture} />
      <VyText style={styles.text}>{text}</VyText>
    </View>
    {onRetry && <RetryButton title={retry} onRetry={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: px2dp(40) },
  reason: { width: '100%', alignItems: 'center' },
  over: { opacity: 0 },
  picture: { width: px2dp(120), height: px2dp(120) },
  text: { width: '50%', margin: px2dp(20), textAlign: 'center', color: color.text_tertiary },
});
