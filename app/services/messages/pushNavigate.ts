import { isPlainObject } from 'es-toolkit';
import { featureScreens } from '../featureScreens';
import { appShell } from '../appShell';

/** What a push notification or a message wants opened: a screen, with the whole object as its parameters. */
export interface PushNavigatePayload {
  pageName?: string;
  [parameter: string]: unknown;
}

/** The `navigate` text that pushes and messages carry. */
export const pushNavigate = {
  /** Reads the text; an unreadable one asks for nothing. */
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

  /** Opens the screen asked for, if any. A user whose app doesn't have it is told so; that doesn't count as opened. */
  open(payload: PushNavigatePayload): boolean {
    const { pageName } = payload;
    if (!pageName) return false;
    const opens = featureScreens.open(appShell.interrupt, pageName, payload);
    if (!opens) appShell.interrupt('Unavailable');
    return opens;
  },
};
