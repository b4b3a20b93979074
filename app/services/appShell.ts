import type { OpenScreen } from './screens';

/** What services need from the navigation, which they can't import. The navigation replaces these functions. */
export const appShell = {
  /** The id of the screen in front. Screens of the same name have different ids. */
  currentScreenId: (): string | undefined => undefined,

  /** The same, but it stays when the user opens another tab of the screen. */
  topScreenId: (): string | undefined => undefined,

  /** Opens a screen for a notification or a link above all others, so that users can return to what they were doing. */
  interrupt: (() => undefined) as OpenScreen,

  /** Whether a screen opened by `interrupt` covers this one. What the user does there doesn't concern this screen. */
  isInterrupted: (_screen: string): boolean => false,

  /** Reloads the record in front after the user has returned to the app. */
  refetchAfterReturn: (): void => undefined,
};
