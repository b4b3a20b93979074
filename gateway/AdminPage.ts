import type { Call } from './Area';
import { type Html, html } from './pages/html';

/** A message that a page sends to the app: its type and its data. */
export type PageMessage = [type: string, data?: unknown];

/** The parameters that the app opened the page with, together with those in the page's address. */
export type PageParams = Record<string, unknown>;

/**
 * Simulates a page of our admin web site, which the app shows in a web view. An area lists its pages under `pages`, by
 * path. `:id` in a path matches any segment, which the page gets as a parameter.
 */
export interface AdminPage {
  title: string;
  /** Returns the page's content, or messages that the page sends to the app at once without showing anything. */
  show: (call: Call, params: PageParams) => Html | PageMessage[];
  /** Handles the page's form when it is submitted. The page then sends the returned messages to the app. */
  save?: (call: Call, form: never, params: PageParams) => PageMessage[];
  /** Handles messages from the app's own title bar, by type. The page then sends the returned messages to the app. */
  onMessage?: Record<string, (call: Call, params: PageParams) => PageMessage[]>;
}

/** A button that sends messages to the app. */
export const messageButton = (label: string, ...messages: PageMessage[]) =>
  html`<button type="button" data-messages="${JSON.stringify(messages)}">${label}</button>`;

export const inputRow = (label: string, name: string, value = '') =>
  html`<label>${label}<input name="${name}" value="${value}" autocomplete="off" /></label>`;
