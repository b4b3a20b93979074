import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  uri: string;
  /** As a small picture of the first page. */
  firstOnly?: boolean;
  /** The document can't be had. */
  onFailed?: () => void;
}

/** The pages of a PDF, one under the other. */
export const PdfPages = ({ uri, firstOnly, onFailed }: PdfPagesProps) => (
  <Pdf
    source={{ uri }}
    trustAllCerts={false}
    singlePage={firstOnly}
    style={{ flex: 1 }}
    onError={error => {
      $warn('[PdfPages]', error);
      onFailed?.();
    }}
  />
);
