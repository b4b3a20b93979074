import { isPlainObject } from 'es-toolkit';
import { featureScreens } from '../featureScreens';
import { appShell } from '../appShell';

/** The screen that a notification or a message opens. It gets this whole object as its parameters. */
export interface PushNavigatePayload {
  pageName?: string;
  [parameter: string]: unknown;
}

/** Handles the `navigate` text of notifications and messages. */
export const pushNavigate = {
  /** Parses the text. Returns an empty object if it's invalid. */
  parse(text: string | undefined, log: { read: string; failed: string }): PushNavigatePayload {
    let payload: PushNavigatePayload = {};
    try {
      const parsed: unknown = JSON.parse(text || '{}');
      if (isPlainObject(parsed)) payload = parsed;
    } catch (error) {
      $warn(log.failed, error);
    }
    $log(log.read, payload);
    return payload;
  },

  /** Opens the screen, if there is one. If this version doesn't have it, tells the user so, and returns false. */
  open(payload: PushNavigatePayload): boolean {
    const { pageName } = payload;
    if (!pageName) return false;
    const opens = featureScreens.open(appShell.interrupt, pageName, payload);
    if (!opens) appShell.interrupt('Unavailable');
    return opens;
  },
};
