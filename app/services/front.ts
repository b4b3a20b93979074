/** What only the app's shell knows, and fills in. */
export const front = {
  /** Tells the screen in front from all others, also from those of the same name. */
  screen: (): string | undefined => undefined,
};
