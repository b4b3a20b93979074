import type { PdfPagesProps } from './PdfPages';

const SMALL = {
  flex: 1,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: '#fdecea',
  color: '#d92500',
  font: '600 16px system-ui, sans-serif',
} as const;

/** Addresses come out of records. In a frame, one with another scheme could run in the app's name. */
const isFile = (uri: string) => /^(https?|blob):/i.test(uri);

/** Where there are no tools of the browser's own, a document that may not be kept has no button to keep it. */
const BARE = '#toolbar=0&view=FitH';

/** Browsers show a PDF in place. As a small picture it would be nothing but its frame. */
export const PdfPages = ({ uri, firstOnly }: PdfPagesProps) =>
  firstOnly ? (
    <div style={SMALL}>PDF</div>
  ) : (
    <iframe
      src={isFile(uri) ? uri + BARE : undefined}
      title="PDF"
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
