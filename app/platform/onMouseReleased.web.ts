import type { onMouseReleased as OnPhones } from './onMouseReleased';

/** Calls `then` wherever the mouse button is released, even outside the page. A view only gets releases inside it. */
export const onMouseReleased: typeof OnPhones = then => {
  const seen = new AbortController();
  const end = () => {
    seen.abort();
    then();
  };
  for (const event of ['pointerup', 'pointercancel'])
    window.addEventListener(event, end, { capture: true, signal: seen.signal });
};
