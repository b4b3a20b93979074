/** The page shows its own logo until the app draws (public/index.html). */
export const hideSplash = () => undefined;
