import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { codePrefetch } from './codePrefetch';
import type { WarmUp as OnPhones } from './WarmUp';

/** By then it has been drawn, also where that is slow. */
const LONG_ENOUGH = 1000;

let isDone = false;

/**
 * A warm-up. A browser is slow at code that it runs for the first time, so what `load` brings is drawn once, in slices
 * and where nobody sees it, before the user opens something of the kind.
 */
export const WarmUp: typeof OnPhones = ({ load }) => {
  const [Sample, setSample] = useState<ComponentType>();

  useEffect(() => {
    const show = (next?: ComponentType) => startTransition(() => setSample(() => next));
    codePrefetch.addFirst(async () => {
      const loaded = await load();
      if (isDone) return;
      isDone = true;
      show(loaded);
      setTimeout(() => show(), LONG_ENOUGH);
    });
  }, [load]);

  return (
    Sample && (
      <div aria-hidden inert style={UNSEEN}>
        <Sample />
      </div>
    )
  );
};

const UNSEEN = { position: 'absolute', inset: 0, zIndex: -1, display: 'flex', visibility: 'hidden' } as const;
