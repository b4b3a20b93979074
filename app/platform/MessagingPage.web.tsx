import { useEffect, useImperativeHandle, useRef } from 'react';
import type { MessagingPageProps } from './MessagingPage';

/**
 * An iframe. Browsers don't let the app run scripts in pages of other hosts. So calls and the seed are sent as
 * messages, which the page handles itself: see gateway/pages/scripts/webView.js. Only pages of the given origin receive
 * them.
 */
export function MessagingPage({ ref, uri, onMessage, seed, onLoaded }: MessagingPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The address that has loaded. The user may have followed links from there since. */
  const loaded = useRef<string>(undefined);
  const send = (message: object, origin = '*') =>
    frame.current?.contentWindow?.postMessage(JSON.stringify(message), origin);

  useImperativeHandle(ref, () => ({
    call(name, value, origin) {
      if (loaded.current === uri) send({ call: name, value }, origin);
    },
  }));

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  const finish = () => {
    // If a page can't be reached, the browser shows an error page instead, whose document is inaccessible.
    const isOwn = new URL(uri, window.location.href).origin === window.location.origin;
    const isThere = loaded.current === uri || !isOwn || frame.current?.contentDocument !== null;
    if (isThere) loaded.current = uri;
    if (isThere && seed) send({ seed: seed.items }, seed.origin);
    onLoaded(isThere);
  };

  return (
    <iframe
      // Each address gets a new frame. Otherwise the browser's back button would go back inside the frame first.
      key={uri}
      ref={frame}
      src={uri}
      title={uri}
      sandbox={ALLOWED}
      style={STYLE}
      onLoad={finish}
    />
  );
}

const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups';
const STYLE = { border: 0, width: '100%', height: '100%' } as const;
