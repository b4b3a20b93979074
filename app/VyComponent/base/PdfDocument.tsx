import { delay } from 'es-toolkit';
import { useState } from 'react';
import { PdfPages } from '@/platform/PdfPages';
import { Placeholder } from './list/Placeholder';
import { px2dp } from './metrics';
import { DelayedSpinner } from './DelayedSpinner';

/** A PDF to read. One that can't be had says so and can be asked for again. */
export function PdfDocument({ uri }: { uri: string }) {
  const [isFailed, setIsFailed] = useState(false);
  // Without a connection the next try fails as soon as it is made, and would not be seen.
  const retry = () => delay(400).then(() => setIsFailed(false));
  return isFailed ? (
    <Placeholder text="文件加载失败" onRetry={retry} />
  ) : (
    <PdfPages uri={uri} placeholder={<DelayedSpinner style={LOW} />} onFailed={() => setIsFailed(true)} />
  );
}

const LOW = { marginTop: px2dp(40) };
