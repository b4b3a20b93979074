import { delay } from 'es-toolkit';
import { neverStale, RecordIsStale } from '../recordIsStale';
import { VyButton, type VyButtonProps } from '../VyButton';

interface RetryButtonProps extends Pick<VyButtonProps, 'title' | 'theme'> {
  onRetry: () => unknown;
}

/** The minimum milliseconds for which the spinner shows, so that users notice a retry that fails at once. */
const SEEN = 400;

export const RetryButton = ({ onRetry, ...button }: RetryButtonProps) => (
  <RecordIsStale value={neverStale}>
    <VyButton {...button} size="medium" onPress={() => Promise.all([onRetry(), delay(SEEN)])} />
  </RecordIsStale>
);
