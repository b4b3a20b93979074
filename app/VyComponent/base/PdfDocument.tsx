import { delay } from 'es-toolkit';
import { useState } from 'react';
import { PdfPages } from '@/platform/PdfPages';
import { Placeholder } from './list/Placeholder';
import { px2dp } from './metrics';
import { DelayedSpinner } from './DelayedSpinner';

/** Shows a PDF, or a retry button if it can't be loaded. */
export function PdfDocument({ uri }: { uri: string }) {
  const [isFailed, setIsFailed] = useState(false);
  // While offline, a retry fails at once. The delay lets the user see that it was made.
  const retry = () => delay(400).then(() => setIsFailed(false));
  return isFailed ? (
    <Placeholder text="文件加载失败" onRetry={retry} />
  ) : (
    <PdfPages uri={uri} placeholder={<DelayedSpinner style={LOW} />} onFailed={() => setIsFailed(true)} />
  );
}

const LOW = { marginTop: px2dp(40) };
