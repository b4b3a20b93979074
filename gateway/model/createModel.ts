import { date, time } from './clock';
import { Logins } from './Logins';
import { messages } from './messages';
import type { StoredFile } from './StoredFile';

/**
 * Everything the operator knows, fresh for each gateway. What never changes (users, roles, regions,
 * dictionaries) stands in tables of its own beside this file.
 */
export const createModel = () => ({
  logins: new Logins(),
  /** Captcha pictures that were handed out. */
  captchas: new Set<string>(),
  /** Mobile numbers that were sent an SMS code. */
  texted: new Set<string>(),
  files: new Map<string, StoredFile>(),
  messages: messages(),
  notices: [{ id: '1', content: '雨季施工请注意设备防水，进场前务必核对二维码。' }],
  /** Customer-service tickets that wait for an answer. */
  waitingTickets: 2,
  /** Devices may not enter a site before this day. */
  enterLimitDate: date(-30),
  /** The newest published version of the app. */
  appVersion: {
    versionNumber: '1.0.0',
    upgradeWayEnum: 'INQUIRY' as 'INQUIRY' | 'FORCE',
    upgradeUrl: '',
    upgradeTime: time(-30),
  },
});

export type Model = ReturnType<typeof createModel>;
