import type { onBackButton as OnBackButton } from './backButton';

type Listener = () => boolean;

const screens = new Set<Listener>();
const above = new Set<Listener>();

/** History entries added per press: for what it opens, for what that opens by itself, and for the exit warning. */
const PER_PRESS = 3;
const MOST = 15;
/** For how many milliseconds browsers report a press as active, whatever has happened since. */
const UNDER_WAY = 5000;

const storedPosition = () => ((window.history.state ?? {}) as { held?: number }).held ?? 0;

let position = storedPosition();
let steppedAt = -UNDER_WAY;

/**
 * Adds entries to the browser's history, so that the back button doesn't leave the page: each press of it uses up one
 * or more. Browsers skip entries that were added without a user action, so each press in the page adds some. They
 * survive a reload of the page.
 */
function addEntries(): void {
  for (let more = PER_PRESS; more > 0 && position < MOST; more--)
    window.history.pushState({ held: ++position }, '');
}

window.addEventListener('click', addEntries, { capture: true });

// Presses inside a frame can only be inferred from its messages. Those from before the last step back don't count, as
// Chromium would skip all entries.
window.addEventListener('message', ({ timeStamp }) => {
  if (navigator.userActivation.isActive && timeStamp - steppedAt > UNDER_WAY) addEntries();
});

window.addEventListener('popstate', ({ timeStamp }) => {
  steppedAt = timeStamp;
  const isForward = storedPosition() > position;
  position = storedPosition();
  // Otherwise the next step back would leave the app without a warning. Long after the last press in the page, only
  // Firefox still respects these entries.
  if (position === 0) addEntries();
  if (!isForward) [...screens, ...above].findLast(listener => listener());
});

export const onBackButton: typeof OnBackButton = (listener, isAbove = false) => {
  const own = () => listener();
  const listeners = isAbove ? above : screens;
  listeners.add(own);
  return () => void listeners.delete(own);
};
