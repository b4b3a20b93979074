import type { ReactElement } from 'react';
import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  uri: string;
  /** As a small picture of the first page. */
  firstOnly?: boolean;
  /** Drawn until the document has come. */
  placeholder?: ReactElement;
  /** The document can't be had. */
  onFailed?: () => void;
}

/** The pages of a PDF, one under the other. */
export const PdfPages = ({ uri, firstOnly, placeholder, onFailed }: PdfPagesProps) => (
  <Pdf
    source={{ uri }}
    trustAllCerts={false}
    singlePage={firstOnly}
    style={{ flex: 1 }}
    renderActivityIndicator={placeholder && (() => placeholder)}
    // The error names the address, by which anybody could read the document: it stays out of the log.
    onError={() => onFailed?.()}
  />
);
