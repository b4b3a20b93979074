/** A page can't close a tab that the user opened; leaving it blank is the nearest thing. */
export const leaveApp = () => window.location.replace('about:blank');
