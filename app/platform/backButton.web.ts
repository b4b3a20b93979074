const listeners = new Set<() => boolean>();

/** The page is one entry of the browser's history. A second one before it makes the back button the app's own. */
const hold = () => window.history.pushState(null, '');

hold();
window.addEventListener('popstate', () => {
  hold();
  [...listeners].findLast(listener => listener());
});

export function onBackButton(listener: () => boolean): () => void {
  const own = () => listener();
  listeners.add(own);
  return () => void listeners.delete(own);
}
