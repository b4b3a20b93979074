import { useEffect, useImperativeHandle, useRef } from 'react';
import type { TalkingPageProps } from './TalkingPage';

/** A frame. Pages of the local gateway can be called; the browser keeps the app out of those of other hosts. */
export function TalkingPage({ ref, uri, onMessage }: TalkingPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    call(name, value) {
      const page = frame.current?.contentWindow as Record<string, unknown> | null | undefined;
      try {
        const target = page?.[name];
        if (typeof target === 'function') target.call(page, value);
      } catch (error) {
        $warn('[TalkingPage]', error);
      }
    },
  }));

  useEffect(() => {
    const hear = ({ source, origin, data }: MessageEvent<unknown>) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data, origin);
    };
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, [onMessage]);

  return <iframe ref={frame} src={uri} title={uri} sandbox={ALLOWED} style={STYLE} />;
}

const ALLOWED = 'allow-scripts allow-same-origin allow-forms allow-popups';
const STYLE = { border: 0, width: '100%', height: '100%' } as const;
