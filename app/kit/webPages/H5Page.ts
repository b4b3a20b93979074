import type { OpenScreen } from '@/services/screens';

/** The key under which pages store data, and the name of the events that they send each other. */
export const fromPages = (key: unknown) => `H5_${String(key)}` as const;

/** "H5" is another admin page, "NATIVE" a screen of the app. */
export type RouteType = 'H5' | 'NATIVE';

/** The admin page that has sent a request, and the screen around it. */
export interface H5Page {
  reply: (data?: unknown) => void;
  /** Sends the page a message that isn't a reply. */
  post: (type: string, data?: unknown) => void;
  /** What the page was opened with, besides its address. */
  params: object;
  /** Replaces the screen that holds the page. */
  replace: OpenScreen;
  /** Closes this many screens from the top. Does nothing once the screen that holds the page has closed. */
  pop: (count: number) => void;
  /** How many screens cover the one that shows the page of that path, or has that name. Undefined if it isn't open. */
  countScreensAbove: (target: string, type: RouteType) => number | undefined;
  /**
   * Whether a screen opened by a notification or a link covers the page. What is chosen there is meant for other pages.
   */
  isInterrupted: () => boolean;
  /** Runs the function when the page closes. */
  whenClosed: (end: () => void) => void;
}

/** Pages can't parse an escaped line break, so this placeholder is sent instead. */
const LINE_BREAK = '%ABCDEFG%';

/** A message as the page's `NATIVE_MESSAGE_EVENT_LISTENER` expects it. */
export const h5Message = (type: string, data?: unknown): string =>
  JSON.stringify({ type, data }).replaceAll('\\n', LINE_BREAK);
