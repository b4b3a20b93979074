/**
 * A page can't close a tab that the user opened; leaving it blank is the nearest thing. The blank page is an entry of its
 * own: in the place of one of the app's, Safari would show it for all those before, too. Whoever comes back starts anew, as
 * Firefox and Safari may bring back a page that stands still.
 */
export function leaveApp(): void {
  window.addEventListener('pageshow', () => window.location.reload());
  window.location.assign('about:blank');
}
