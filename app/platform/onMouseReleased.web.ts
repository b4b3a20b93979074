import type { onMouseReleased as OnPhones } from './onMouseReleased';

/** A mouse may be let go anywhere, also beside the page, and only what lies there would be told. */
export const onMouseReleased: typeof OnPhones = then => {
  const seen = new AbortController();
  const end = () => {
    seen.abort();
    then();
  };
  for (const event of ['pointerup', 'pointercancel'])
    window.addEventListener(event, end, { capture: true, signal: seen.signal });
};
