import type { onBackButton as OnBackButton } from './backButton';

type Listener = () => boolean;

const screens = new Set<Listener>();
const above = new Set<Listener>();

/** As often as anybody presses while the page is too busy to hear of it. */
const PRESSES = 5;

/**
 * The page is one entry of the browser's history. Others before it make the back button the app's own: each press takes
 * one, and they are put back as soon as the page hears of it. A page that was loaded anew still has them.
 */
function hold(): void {
  const { held = 0 } = (window.history.state ?? {}) as { held?: number };
  for (let next = held + 1; next <= PRESSES; next++) window.history.pushState({ held: next }, '');
}

hold();
window.addEventListener('popstate', () => {
  hold();
  [...screens, ...above].findLast(listener => listener());
});

export const onBackButton: typeof OnBackButton = (listener, isAbove = false) => {
  const own = () => listener();
  const listeners = isAbove ? above : screens;
  listeners.add(own);
  return () => void listeners.delete(own);
};
