import { messageOf } from '@/api/messageOf';
/** What pages may ask for, by the word that their messages say it with. What takes time returns a promise. */
export type PageRequests<Host> = Record<string, (data: never, host: Host) => unknown>;

/** Which field of a message says what the page wants. */
export type RequestField = 'type' | 'action';

/** Does what a page asks for, if the table has it. A message that can't be read or followed is told to the user. */
export function answerPage<Host>(
  text: string,
  field: RequestField,
  requests: PageRequests<Host>,
  hostOf: (request: string) => Host,
): void {
  try {
    const message = JSON.parse(text) as Record<string, unknown>;
    const request = String(message[field]);
    $debug('msg', request);
    if (!Object.hasOwn(requests, request)) return;
    const done = requests[request]?.((message.data ?? {}) as never, hostOf(request));
    // The page goes without its answer then; whatever the user can do about it has been said on the way.
    Promise.resolve(done).catch((error: Error) => $warn('[Page]', request, error.message));
  } catch (error) {
    $toast(messageOf(error));
  }
}
