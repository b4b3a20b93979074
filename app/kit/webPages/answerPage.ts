import { messageOf } from '@/api/messageOf';
/** What pages may ask for, by the word that their messages say it with. What takes time returns a promise. */
export type PageRequests<Host> = Record<string, (data: never, host: Host) => unknown>;

/** Which field of a message says what the page wants. */
export type RequestField = 'type' | 'action';

/** What closes or opens screens, or is reported to others. */
const DEFERRABLE_REQUESTS = [
  'push',
  'replace',
  'back',
  'goBack',
  'pop',
  'eventEmit',
  'createBusiness',
  'businessDetail',
];

/**
 * Does what a page asks for, if the table has it. A message that can't be read or followed is told to the user. Where there
 * is a `wait`, what leads on is handed to that.
 */
export function answerPage<Host>(
  text: string,
  field: RequestField,
  requests: PageRequests<Host>,
  hostOf: (request: string) => Host,
  defer?: (answer: () => void) => void,
): void {
  try {
    const message = JSON.parse(text) as Record<string, unknown>;
    const request = String(message[field]);
    $debug('msg', request);
    if (!Object.hasOwn(requests, request)) return;
    if (defer && DEFERRABLE_REQUESTS.includes(request))
      return defer(() => answerPage(text, field, requests, hostOf));
    // Requests that can do without data have a default for it. The others fail, before they open or store anything.
    const done = requests[request]?.((message.data ?? undefined) as never, hostOf(request));
    // The page goes without its answer then; whatever the user can do about it has been said on the way.
    Promise.resolve(done).catch((error: Error) => $warn('[Page]', request, error.message));
  } catch (error) {
    $toast(messageOf(error));
  }
}
