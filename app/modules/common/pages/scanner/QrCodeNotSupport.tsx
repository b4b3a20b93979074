import { useParams } from '@/kit/screen/useParams';
import { type ScanProblemParams, ScanProblemPage } from './ScanProblemPage';

declare module '@/services/screens' {
  interface Screens {
    QrCodeNotSupport: ScanProblemParams | undefined;
  }
}

/** Lies over the scanner, and leads back to it. */
export const QrCodeNotSupport = () => (
  <ScanProblemPage {...useParams<'QrCodeNotSupport'>()} onRetry={$goBack} />
);
