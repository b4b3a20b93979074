import { StyleSheet, View } from 'react-native';
import { px2dp } from '@/VyComponent/base/metrics';
import { color, FontSize } from '@/VyComponent/base/theme';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';

interface FieldErrorProps {
  message: string;
  /** For content that is placed directly on the page background, not in a white row. */
  apart?: boolean;
  /** Adds a 重试 button. */
  onRetry?: () => void;
}

/** The error message of a field. */
export const FieldError = ({ message, apart, onRetry }: FieldErrorProps) => (
  <View style={[styles.line, apart && styles.apart]}>
    <VyText style={styles.message} accessibilityRole="alert">
      {message}
    </VyText>
    {onRetry && (
      <VyTouch accessibilityRole="button" style={styles.retry} onPress={onRetry}>
        <VyText style={styles.retryText} selectable={false}>
          重试
        </VyText>
      </VyTouch>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: {
    marginTop: -px2dp(6),
    marginLeft: px2dp(18),
    flexDirection: 'row',
    alignItems: 'flex-start',
  },
  apart: { marginTop: px2dp(8) },
  message: {
    flexShrink: 1,
    paddingBottom: px2dp(8),
    fontSize: FontSize.fs_12,
    color: color.message_error,
  },
  // Enlarges the hit area without taking up more space.
  retry: {
    marginVertical: -px2dp(12),
    paddingTop: px2dp(12),
    paddingBottom: px2dp(20),
    paddingHorizontal: px2dp(12),
  },
  retryText: { fontSize: FontSize.fs_12, color: color.text_tip_blue },
});
