import Pdf from 'react-native-pdf';

export interface PdfPagesProps {
  uri: string;
}

/** The pages of a PDF, one under the other. */
export const PdfPages = ({ uri }: PdfPagesProps) => (
  <Pdf source={{ uri }} trustAllCerts={false} style={{ flex: 1 }} />
);
