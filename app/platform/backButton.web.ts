import type { onBackButton as OnBackButton } from './backButton';

type Listener = () => boolean;

const screens = new Set<Listener>();
const above = new Set<Listener>();

/** One closes what the press has opened, one what that has opened by itself, and one is for the warning at home. */
const PER_PRESS = 3;
const MOST = 15;
/** For how long browsers take a press to be under way, whatever has come after it. */
const UNDER_WAY = 5000;

const storedPosition = () => ((window.history.state ?? {}) as { held?: number }).held ?? 0;

let position = storedPosition();
let steppedAt = -UNDER_WAY;

/**
 * The page is one entry of the browser's history. Others behind it make the back button the app's own: each press of it
 * takes one or more. Browsers pass over those that come without the user's doing, so they come with each press in the
 * page. A page that was loaded anew still has them.
 */
function addEntries(): void {
  for (let more = PER_PRESS; more > 0 && position < MOST; more--)
    window.history.pushState({ held: ++position }, '');
}

window.addEventListener('click', addEntries, { capture: true });

// Of presses in a frame only its messages tell. One from before the last step back doesn't count: Chromium would pass
// over all entries.
window.addEventListener('message', ({ timeStamp }) => {
  if (navigator.userActivation.isActive && timeStamp - steppedAt > UNDER_WAY) addEntries();
});

window.addEventListener('popstate', ({ timeStamp }) => {
  steppedAt = timeStamp;
  const isForward = storedPosition() > position;
  position = storedPosition();
  // Or the next one would leave the app unasked. Only Firefox heeds these long after the last press in the page.
  if (position === 0) addEntries();
  if (!isForward) [...screens, ...above].findLast(listener => listener());
});

export const onBackButton: typeof OnBackButton = (listener, isAbove = false) => {
  const own = () => listener();
  const listeners = isAbove ? above : screens;
  listeners.add(own);
  return () => void listeners.delete(own);
};
