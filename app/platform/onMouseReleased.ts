/** Touches need nothing: the view that was touched gets the release as well. */
export const onMouseReleased = (_then: () => void): void => undefined;
