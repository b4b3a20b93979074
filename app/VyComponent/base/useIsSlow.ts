import { useEffect, useState } from 'react';

/** True once something takes so long that the user should see it is on its way. */
export function useIsSlow(): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return isSlow;
}
