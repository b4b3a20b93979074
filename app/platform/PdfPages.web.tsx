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

/** Hides the toolbar of the browser's PDF viewer: its download button would ignore whether downloads are allowed. */
const BARE = '#toolbar=0&view=FitH';

/**
 * Fetches the document before it's shown, as a frame doesn't report failures. It is always treated as a PDF: its
 * address comes from a stored record, and the scripts of an HTML page would run with the app's rights. Returns
 * undefined if another site forbids reading its files. Framing those directly would need a sandbox, in which browsers
 * show no PDF.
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

/** Shows the PDF in the browser's viewer. A thumbnail is just a label, as the viewer is useless at that size. */
export const PdfPages = ({ firstOnly, ...pages }: PdfPagesProps) =>
  firstOnly ? <div style={SMALL}>PDF</div> : <Pages {...pages} />;
