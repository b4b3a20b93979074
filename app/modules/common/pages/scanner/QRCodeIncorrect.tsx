import { useParams } from '@/kit/screen/useParams';
import { type ScanProblemParams, ScanProblemPage } from './ScanProblemPage';

declare module '@/services/screens' {
  interface Screens {
    QRCodeIncorrect: ScanProblemParams | undefined;
  }
}

/** Opened by web pages, so there is no scanner below it to return to. */
export const QRCodeIncorrect = () => (
  <ScanProblemPage {...useParams<'QRCodeIncorrect'>()} onRetry={() => $replace('QRCodeScanner')} />
);
