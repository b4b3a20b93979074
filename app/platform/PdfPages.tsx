import type { ReactElement } from 'react';
import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  uri: string;
  /** Shows only the first page, as a thumbnail. */
  firstOnly?: boolean;
  /** Shown while the document loads. */
  placeholder?: ReactElement;
  /** Called when the document can't be loaded. */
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
    // The error isn't logged: it contains the address, with which anybody could read the document.
    onError={() => onFailed?.()}
  />
);
