import { type ComponentType, startTransition, useEffect, useState } from 'react';
import { codeAhead } from './codePrefetch';
import type { Rehearsal as OnPhones } from './WarmUp';

/** By then it has been drawn, also where that is slow. */
const LONG_ENOUGH = 1000;

let isPlayed = false;

/**
 * A warm-up. A browser is slow at code that it runs for the first time, so what `load` brings is drawn once, in slices
 * and where nobody sees it, before the user opens something of the kind.
 */
export const Rehearsal: typeof OnPhones = ({ load }) => {
  const [Play, setPlay] = useState<ComponentType>();

  useEffect(() => {
    const show = (next?: ComponentType) => startTransition(() => setPlay(() => next));
    codeAhead.addFirst(async () => {
      const loaded = await load();
      if (isPlayed) return;
      isPlayed = true;
      show(loaded);
      setTimeout(() => show(), LONG_ENOUGH);
    });
  }, [load]);

  return (
    Play && (
      <div aria-hidden inert style={UNSEEN}>
        <Play />
      </div>
    )
  );
};

const UNSEEN = { position: 'absolute', inset: 0, zIndex: -1, display: 'flex', visibility: 'hidden' } as const;
