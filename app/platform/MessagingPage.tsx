import { type Ref, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import WebView from 'react-native-webview';
import { links } from './links';
import { callScript, type PageSeed, seedScript } from './callScript';
import { pageSettings } from './WebPage';

export interface TalkingPageHandle {
  /**
   * Calls a global function of the page, if the page has it, with one value that JSON can carry. Given an origin, only
   * a page of that origin is called.
   */
  call: (name: string, value?: unknown, origin?: string) => void;
}

export interface TalkingPageProps {
  ref?: Ref<TalkingPageHandle>;
  uri: string;
  /** The page sends a text. `from` is the address of the page, for the caller to check. */
  onMessage: (text: string, from: string) => void;
  seed?: PageSeed;
  /** A page has come, or could not be loaded. */
  onLoaded: (isThere: boolean) => void;
  /** The service of others: swipes lead through its pages, and the phone numbers in them can be pressed. */
  isOutside?: boolean;
}

/** Pages forbid the phone to make numbers pressable; in here they are. */
const PRESSABLE_NUMBERS = `addEventListener('DOMContentLoaded', () =>
  document.querySelectorAll('meta[name="format-detection"]').forEach(meta => meta.remove())); true;`;

const CALLS = /^(tel|mailto|sms|smsto):/i;

/** Calls and texts leave the page; everything else loads in it. */
function staysInPage({ url }: { url: string }): boolean {
  if (!CALLS.test(url)) return true;
  const known = Platform.OS === 'ios' ? url.replace(/^smsto:/i, 'sms:') : url;
  links.open(known).catch(error => $warn('[TalkingPage]', error));
  return false;
}

/** A web page with a JavaScript bridge: it sends messages to the app and can be called by it. */
export function TalkingPage({ ref, uri, onMessage, seed, onLoaded, isOutside = false }: TalkingPageProps) {
  const view = useRef<WebView>(null);
  /** What comes then is the server's error page. */
  const isRefused = useRef(false);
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
      onLoadStart={() => (isRefused.current = false)}
      onHttpError={({ nativeEvent }) => (isRefused.current = nativeEvent.statusCode >= 500)}
      onLoad={() => onLoaded(!isRefused.current)}
      onError={() => onLoaded(false)}
      // The phone ends pages when it runs short of memory, and leaves a white screen.
      onContentProcessDidTerminate={() => onLoaded(false)}
      onRenderProcessGone={() => onLoaded(false)}
    />
  );
}

const ANY = ['*'];
