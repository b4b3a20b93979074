import type { Call } from './Area';
import { type Html, html } from './pages/html';

/** What a page asks of the app: the type of its message and what goes with it. */
export type PageRequest = [type: string, data?: unknown];

/** What the app opened the page with, and what stands in its address. */
export type PageParams = Record<string, unknown>;

/**
 * Stands in for a page of the operator's admin web site, which the app shows in a web view. An area lists its own
 * under `pages`, by their paths; `:id` stands for any part of one and comes with the parameters.
 */
export interface AdminPage {
  title: string;
  /** What it shows; or what it asks of the app at once, without showing anything. */
  show: (call: Call, params: PageParams) => Html | PageRequest[];
  /** Does what the form of the page is for; then the page asks this of the app. */
  save?: (call: Call, form: never, params: PageParams) => PageRequest[];
  /** What the app's own title bar has the page do, by the type of the message. Then the page asks this of the app. */
  hears?: Record<string, (call: Call, params: PageParams) => PageRequest[]>;
}

/** A button by which the page asks something of the app. */
export const askButton = (label: string, ...requests: PageRequest[]) =>
  html`<button type="button" data-requests="${JSON.stringify(requests)}">${label}</button>`;

/** A row of a form: its label and the field of that name. */
export const inputRow = (label: string, name: string, value = '') =>
  html`<label>${label}<input name="${name}" value="${value}" autocomplete="off" /></label>`;
