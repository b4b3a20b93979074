import { messageOf } from '@/api/messageOf';
/** The requests that pages may send, by name. Those that take time return a promise. */
export type PageRequests<Host> = Record<string, (data: never, host: Host) => unknown>;

/** The field of a message that names the request. */
export type RequestField = 'type' | 'action';

/** Requests that open or close screens, or send events to others. */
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
 * Runs the request in a page's message, if the table has it. If the message is invalid, the user sees the error.
 * Requests that navigate or send events are passed to `defer`, if there is one.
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
    // Requests that don't need data have a default for it. The others fail before they open or store anything.
    const done = requests[request]?.((message.data ?? undefined) as never, hostOf(request));
    // The page gets no answer then. The user has already been shown whatever they can do about it.
    Promise.resolve(done).catch((error: Error) => $warn('[Page]', request, error.message));
  } catch (error) {
    $toast(messageOf(error));
  }
}
