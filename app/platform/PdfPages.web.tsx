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

/** Browsers show a PDF in place, with their own tools around it; a small picture has no room for them. */
export const PdfPages = ({ uri, firstOnly }: PdfPagesProps) =>
  firstOnly ? (
    <div style={SMALL}>PDF</div>
  ) : (
    <iframe src={isFile(uri) ? uri : undefined} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />
  );
