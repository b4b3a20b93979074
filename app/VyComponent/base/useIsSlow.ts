import { useEffect, useState } from 'react';

/** Becomes true when something takes so long that the user should see a spinner. */
export function useIsSlow(): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return isSlow;
}
