import { useParams } from '@/kit/screen/useParams';
import { type ScanProblemParams, ScanProblemPage } from './ScanProblemPage';

declare module '@/services/screens' {
  interface Screens {
    QrCodeNotSupport: ScanProblemParams | undefined;
  }
}

/** Opened on top of the scanner, and returns to it. */
export const QrCodeNotSupport = () => (
  <ScanProblemPage {...useParams<'QrCodeNotSupport'>()} onRetry={$goBack} />
);
