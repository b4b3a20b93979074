import { useEffect, useImperativeHandle, useRef } from 'react';
import type { MessagingPageProps } from './MessagingPage';

/**
 * A frame. The browser keeps the app out of pages of other hosts, so calls and seed travel as messages, which the
 * page carries out itself: see gateway/pages/scripts/webView.js. The browser hands them to pages of the named origin
 * only.
 */
export function MessagingPage({ ref, uri, onMessage, seed, onLoaded }: MessagingPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  /** The address whose page has come. It may have led to others since. */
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
    // In place of a page that can't be reached stands one of the browser, closed to everybody.
    const isOwn = new URL(uri, window.location.href).origin === window.location.origin;
    const isThere = loaded.current === uri || !isOwn || frame.current?.contentDocument !== null;
    if (isThere) loaded.current = uri;
    if (isThere && seed) send({ seed: seed.items }, seed.origin);
    onLoaded(isThere);
  };

  return (
    <iframe
      // A frame that moves on would be the first to go back by the browser's button; a new one is no step.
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
