import type { PdfPagesProps } from './PdfPages';

/** Browsers show a PDF in place. */
export const PdfPages = ({ uri, firstOnly }: PdfPagesProps) => (
  <iframe
    src={firstOnly ? `${uri}#toolbar=0&navpanes=0&view=Fit` : uri}
    title="PDF"
    style={{ flex: 1, width: '100%', border: 0 }}
  />
);
