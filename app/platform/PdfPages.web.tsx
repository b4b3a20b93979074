import { useEffect, useRef, useState } from 'react';
import type { PdfPagesProps } from './PdfPages';
import { refusedFile } from './refusedFile';

const SMALL = {
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: '#fdecea',
  color: '#d92500',
  font: '600 16px system-ui, sans-serif',
} as const;

const OUTSIDE = {
  margin: '40px auto',
  color: '#d92500',
  font: '16px system-ui, sans-serif',
} as const;

/** Where there are no tools of the browser's own, a document that may not be kept has no button to keep it. */
const BARE = '#toolbar=0&view=FitH';

/**
 * A frame doesn't tell whether its document has come, so it gets one that has. What is in it is taken for a PDF whatever
 * it says of itself: addresses come out of records, and a page could run in the app's name. Many other sites let nobody
 * read their files; those are not framed, as browsers show no PDF in a sandbox.
 */
async function fetchPdf(uri: string): Promise<string | undefined> {
  if (!/^(https?|blob):/i.test(uri)) throw new Error('no file');
  const isOwn = new URL(uri, window.location.href).origin === window.location.origin;
  const response = await fetch(uri).catch((error: Error) => {
    if (isOwn) throw error;
  });
  if (!response) return undefined;
  const type = response.headers.get('content-type') ?? '';
  const refusal = await refusedFile(response.status, type, () => response.text());
  if (refusal !== undefined) throw new Error(refusal);
  return URL.createObjectURL(new Blob([await response.arrayBuffer()], { type: 'application/pdf' }));
}

function Pages({ uri, placeholder, onFailed }: PdfPagesProps) {
  const [address, setAddress] = useState<string>();
  const [isClosed, setIsClosed] = useState(false);
  const fail = useRef(onFailed);
  fail.current = onFailed;

  useEffect(() => {
    let isShown = true;
    const pdf = fetchPdf(uri);
    pdf.then(
      found => {
        if (!isShown) return;
        setAddress(found);
        setIsClosed(!found);
      },
      (error: Error) => {
        $warn('[PdfPages]', error.message);
        if (isShown) fail.current?.();
      },
    );
    return () => {
      isShown = false;
      pdf.then(
        found => found && URL.revokeObjectURL(found),
        () => undefined,
      );
    };
  }, [uri]);

  if (isClosed) {
    return (
      <a href={uri} target="_blank" rel="noreferrer" style={OUTSIDE}>
        在新标签页中打开文件
      </a>
    );
  }
  if (!address) return placeholder;
  return <iframe src={address + BARE} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />;
}

/** Browsers show a PDF in place. As a small picture it would be nothing but its frame. */
export const PdfPages = ({ firstOnly, ...pages }: PdfPagesProps) =>
  firstOnly ? <div style={SMALL}>PDF</div> : <Pages {...pages} />;
