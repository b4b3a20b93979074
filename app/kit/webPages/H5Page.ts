import type { OpenScreen } from '@/services/screens';

/** Names under which pages keep data and tell each other things. */
export const fromPages = (key: unknown) => `H5_${String(key)}` as const;

/** Another admin page, or a screen of the app. */
export type RouteType = 'H5' | 'NATIVE';

/** An admin page that asks for something, and the screen around it. */
export interface H5Page {
  /** Answers the request. */
  reply: (data?: unknown) => void;
  /** Tells the page something of its own accord. */
  post: (type: string, data?: unknown) => void;
  /** What the page was opened with, besides its address. */
  params: object;
  /** Puts a screen in the place of the one that holds the page. */
  replace: OpenScreen;
  /** Closes so many screens, from the top; none once the one that holds the page has closed. */
  pop: (count: number) => void;
  /** How many screens lie over the one that shows the page of that path, or has that name. None when it isn't open. */
  countScreensAbove: (target: string, type: RouteType) => number | undefined;
  /** Whether the page waits below something that came from outside: what is picked there is for others. */
  isInterrupted: () => boolean;
  /** What ends with the page. */
  whenClosed: (end: () => void) => void;
}

/** Pages can't read the escape of a line break, so it travels as another word. */
const LINE_BREAK = '%ABCDEFG%';

/** A message as the page's `NATIVE_MESSAGE_EVENT_LISTENER` expects it. */
export const h5Message = (type: string, data?: unknown): string =>
  JSON.stringify({ type, data }).replaceAll('\\n', LINE_BREAK);
