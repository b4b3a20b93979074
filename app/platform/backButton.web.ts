import type { onBackButton as OnBackButton } from './backButton';

type Listener = () => boolean;

const screens = new Set<Listener>();
const above = new Set<Listener>();

/** The page is one entry of the browser's history. A second one before it makes the back button the app's own. */
const hold = () => window.history.pushState(null, '');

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
