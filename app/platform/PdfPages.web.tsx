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

/** Browsers show a PDF in place, with their own tools around it; a small picture has no room for them. */
export const PdfPages = ({ uri, firstOnly }: PdfPagesProps) =>
  firstOnly ? (
    <div style={SMALL}>PDF</div>
  ) : (
    <iframe src={uri} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />
  );
