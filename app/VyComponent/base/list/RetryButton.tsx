import { delay } from 'es-toolkit';
import { neverStale, RecordIsStale } from '../recordIsStale';
import { VyButton, type VyButtonProps } from '../VyButton';

interface RetryButtonProps extends Pick<VyButtonProps, 'title' | 'theme'> {
  onRetry: () => unknown;
}

/** Milliseconds for which it can be seen that another try is made, however soon that fails. */
const SEEN = 400;

export const RetryButton = ({ onRetry, ...button }: RetryButtonProps) => (
  <RecordIsStale value={neverStale}>
    <VyButton {...button} size="medium" onPress={() => Promise.all([onRetry(), delay(SEEN)])} />
  </RecordIsStale>
);
