import { type Ref, useImperativeHandle, useRef } from 'react';
import WebView from 'react-native-webview';
import { links } from './links';
import { callScript } from './callScript';

export interface TalkingPageHandle {
  /** Calls a global function of the page, if the page has it, with one value that JSON can carry. */
  call: (name: string, value?: unknown) => void;
}

export interface TalkingPageProps {
  ref?: Ref<TalkingPageHandle>;
  uri: string;
  /** The page sends a text. `from` is the address of the page, for the caller to check. */
  onMessage: (text: string, from: string) => void;
}

/** Pages forbid the phone to make numbers pressable; in here they are. */
const PRESSABLE_NUMBERS = `addEventListener('DOMContentLoaded', () =>
  document.querySelectorAll('meta[name="format-detection"]').forEach(meta => meta.remove())); true;`;

const CALLS = /^(tel|mailto|sms|smsto):/i;

/** Calls and texts leave the page; everything else loads in it. */
function staysInPage({ url }: { url: string }): boolean {
  if (!CALLS.test(url)) return true;
  links.open(url).catch(error => $warn('[TalkingPage]', error));
  return false;
}

/** A web page that sends messages to the app and can be called by it. */
export function TalkingPage({ ref, uri, onMessage }: TalkingPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    call: (name, value) => view.current?.injectJavaScript(callScript(name, value)),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri }}
      originWhitelist={ANY}
      geolocationEnabled={false}
      bounces={false}
      allowsBackForwardNavigationGestures
      injectedJavaScriptBeforeContentLoaded={PRESSABLE_NUMBERS}
      onShouldStartLoadWithRequest={staysInPage}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      startInLoadingState
    />
  );
}

const ANY = ['*'];
