/** A page can't close a tab that the user has opened, so it shows a blank page instead. */
export function leaveApp(): void {
  // In Safari, the blank page needs a history entry of its own. If it replaced one of the app's entries, it would also
  // be shown for all earlier ones. In Chromium, an entry of its own would make the back button skip the app.
  const isSafari = navigator.vendor.startsWith('Apple');
  if (isSafari) window.location.assign('about:blank');
  else window.location.replace('about:blank');
}
