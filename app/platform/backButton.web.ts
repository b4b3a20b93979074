import type { onBackButton as OnBackButton } from './backButton';

type Listener = () => boolean;

const screens = new Set<Listener>();
const above = new Set<Listener>();

/** One closes what the press has opened, one what that has opened by itself, and one is for the warning at home. */
const PER_PRESS = 3;
const MOST = 15;

const held = () => ((window.history.state ?? {}) as { held?: number }).held ?? 0;

let at = held();

/**
 * The page is one entry of the browser's history. Others behind it make the back button the app's own: each press of it
 * takes one. Browsers pass over those that come without the user's doing, so they come with each press in the page. One
 * that was loaded anew still has them.
 */
function hold(): void {
  for (let more = PER_PRESS; more > 0 && at < MOST; more--) window.history.pushState({ held: ++at }, '');
}

// Of presses in a frame only its messages tell.
for (const event of ['click', 'keydown', 'message']) {
  window.addEventListener(event, () => navigator.userActivation.isActive && hold(), { capture: true });
}

window.addEventListener('popstate', () => {
  const isForward = held() > at;
  at = held();
  // Or the next one would leave the app unasked. Only Firefox heeds these long after the last press in the page.
  if (at === 0) hold();
  if (!isForward) [...screens, ...above].findLast(listener => listener());
});

export const onBackButton: typeof OnBackButton = (listener, isAbove = false) => {
  const own = () => listener();
  const listeners = isAbove ? above : screens;
  listeners.add(own);
  return () => void listeners.delete(own);
};
