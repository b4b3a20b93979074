import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { codePrefetch } from './codePrefetch';
import type { WarmUp as OnPhones } from './WarmUp';

/** After this many milliseconds, even slow browsers have rendered it. */
const LONG_ENOUGH = 1000;

let isDone = false;

/**
 * Browsers run code slowly the first time. So this renders the component from `load` once, invisibly and in small
 * steps, before the user opens a screen with similar content.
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
