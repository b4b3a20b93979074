import { useEffect, useRef, useState } from 'react';

/**
 * Counts whole seconds down to 0. It reads the clock, because timers are paused while the user reads a text message in
 * another app.
 */
export function useCountdown() {
  const [countdown, setCountdown] = useState(0);
  const end = useRef(0);

  const startTimeout = (seconds: number) => {
    end.current = performance.now() + seconds * 1000;
    setCountdown(seconds);
  };

  const isCounting = countdown > 0;
  useEffect(() => {
    if (!isCounting) return;
    const tick = () => setCountdown(Math.max(0, Math.round((end.current - performance.now()) / 1000)));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  return { countdown, startTimeout };
}
