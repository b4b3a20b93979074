import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import WebView, { type WebViewNavigation } from 'react-native-webview';
import { links } from './links';
import { callScript, type PageSeed, seedScript } from './callScript';
import { pageSettings } from './WebPage';

export interface MessagingPageHandle {
  /**
   * Calls a global function of the page, if the page has it, with one value that JSON can carry. Given an origin, only
   * a page of that origin is called.
   */
  call: (name: string, value?: unknown, origin?: string) => void;
}

export interface MessagingPageProps {
  ref?: Ref<MessagingPageHandle>;
  uri: string;
  /** Called when the page sends a message. `from` is the address of the page, for the caller to check. */
  onMessage: (text: string, from: string) => void;
  seed?: PageSeed;
  /**
   * Called when a page has loaded, or has failed to. `isRefused` means that a third-party web site has refused the page,
   * and shows its own error page.
   */
  onLoaded: (isThere: boolean, isRefused?: boolean) => void;
  /** A third-party web site: swipes go back and forward in it, and the phone numbers on its pages can be pressed. */
  isOutside?: boolean;
}

/** Pages can forbid the phone to make phone numbers pressable. This removes the ban. */
const PRESSABLE_NUMBERS = `addEventListener('DOMContentLoaded', () =>
  document.querySelectorAll('meta[name="format-detection"]').forEach(meta => meta.remove())); true;`;

const CALLS = /^(tel|mailto|sms|smsto):/i;

/** Links for calls, text messages and e-mails open in other apps. Everything else loads in the page. */
function staysInPage({ url }: { url: string }): boolean {
  if (!CALLS.test(url)) return true;
  const known = Platform.OS === 'ios' ? url.replace(/^smsto:/i, 'sms:') : url;
  links.open(known).catch(error => $warn('[MessagingPage]', error));
  return false;
}

const NO_ERROR = { statusCode: 0, url: '' };

/**
 * Whether only the part after the # changes. No page loads then, but iPhones report its start all the same. Reloads,
 * forms and steps through the history are reported only if a page loads.
 */
const isWithinPage = ({ url, navigationType }: WebViewNavigation, page: string) =>
  ['click', 'other'].includes(navigationType) &&
  url.includes('#') &&
  url.split('#')[0] === page.split('#')[0];

/** A web page with a JavaScript bridge: it sends messages to the app and can be called by it. */
export function MessagingPage({
  ref,
  uri,
  onMessage,
  seed,
  onLoaded,
  isOutside = false,
}: MessagingPageProps) {
  const view = useRef<WebView>(null);
  /** The page's HTTP status, if that is an error, and on iPhones its current address. */
  const error = useRef(NO_ERROR);
  useImperativeHandle(ref, () => ({
    call: (name, value, origin) => view.current?.injectJavaScript(callScript(name, value, origin)),
  }));
  return (
    <WebView
      {...pageSettings(view)}
      ref={view}
      source={{ uri }}
      originWhitelist={ANY}
      bounces={false}
      mixedContentMode={isOutside ? 'never' : 'compatibility'}
      allowsBackForwardNavigationGestures={isOutside}
      injectedJavaScriptBeforeContentLoaded={
        (isOutside ? PRESSABLE_NUMBERS : '') + (seed ? seedScript(seed) : '')
      }
      onShouldStartLoadWithRequest={staysInPage}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      // The status of a page is forgotten on iPhones when the next one starts, as they report the end of a page again
      // whenever its scripts change the history. Android reports the start after the status, so it's forgotten at the end.
      onLoadStart={({ nativeEvent }) => {
        if (Platform.OS === 'ios' && !isWithinPage(nativeEvent, error.current.url)) error.current = NO_ERROR;
      }}
      onHttpError={({ nativeEvent }) => (error.current = nativeEvent)}
      // Some hosts of single-page apps send working pages with status 404, so only third-party pages count as refused.
      onLoad={({ nativeEvent: { url } }) => {
        const { statusCode } = error.current;
        onLoaded(statusCode < 500, isOutside && statusCode >= 400);
        error.current = Platform.OS === 'ios' ? { statusCode, url } : NO_ERROR;
      }}
      onError={() => onLoaded(false)}
      // When memory is short, the phone ends the page's process, which leaves a white screen.
      onContentProcessDidTerminate={() => onLoaded(false)}
      onRenderProcessGone={() => onLoaded(false)}
    />
  );
}

const ANY = ['*'];
