import type { OpenScreen } from './screens';

/** What only the app's shell knows or can do, and fills in. */
export const appShell = {
  /** Tells the screen in front from all others, also from those of the same name. */
  currentScreenId: (): string | undefined => undefined,

  /** Opens a screen for what comes from outside. What the user was doing waits below until they come back to it. */
  interrupt: (() => undefined) as OpenScreen,

  /** Whether that screen waits below one that came from outside: what is done there has nothing to do with it. */
  isInterrupted: (_screen: string): boolean => false,
};
