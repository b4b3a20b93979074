import type { PdfPagesProps } from './PdfPages';

/** Browsers show a PDF in place. */
export const PdfPages = ({ uri }: PdfPagesProps) => (
  <iframe src={uri} title="PDF" style={{ flex: 1, width: '100%', border: 0 }} />
);
