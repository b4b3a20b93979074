import { useEffect, useState } from 'react';

/** Counts whole seconds down to 0. */
export function useCountdown() {
  const [countdown, startTimeout] = useState(0);
  useEffect(() => {
    if (countdown <= 0) return;
    const timer = setTimeout(() => startTimeout(countdown - 1), 1000);
    return () => clearTimeout(timer);
  }, [countdown]);
  return { countdown, startTimeout };
}
