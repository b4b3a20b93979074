import { useState } from 'react';
import { PdfPages } from '@/platform/PdfPages';
import { StandIn } from './list/StandIn';

/** A PDF to read. One that can't be had says so and can be asked for again. */
export function PdfDocument({ uri }: { uri: string }) {
  const [isFailed, setIsFailed] = useState(false);
  return isFailed ? (
    <StandIn text="文件加载失败" onRetry={() => setIsFailed(false)} />
  ) : (
    <PdfPages uri={uri} onFailed={() => setIsFailed(true)} />
  );
}
