/** A page can't close a tab that the user opened; leaving it blank is the nearest thing. */
export function leaveApp(): void {
  // Safari needs an entry of its own for it: in the place of one of the app's it would show for all those before, too. With
  // such an entry Chromium's back button would pass over the app.
  const isSafari = navigator.vendor.startsWith('Apple');
  if (isSafari) window.location.assign('about:blank');
  else window.location.replace('about:blank');
}
