import { type QrCodeError, QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { useParams } from '@/kit/screen/useParams';
import { deviceEntry, type ScanningMerchant } from './deviceEntry';
import { LabelScanner } from './LabelScanner';
import type { FoundLabel, ScanProblem } from './resolveLabel';

interface MerchantScannerParams extends ScanningMerchant {
  scene?: string;
  enterType?: number;
  /** Gets the label, unless it is scanned to be bound to a merchant. The scanner closes after that. */
  onSuccess?: (
    result: QrScanResult & Pick<MerchantScannerParams, 'scene' | 'merchantId' | 'merchantName'>,
  ) => unknown;
  disableGoBackOnSuccess?: boolean;
  /** Hears why a code leads to nothing; true when the user needs no further word. */
  onInterruptNotSupport?: (error: QrCodeError, code: string, failure: unknown) => unknown;
}

declare module '@/services/screens' {
  interface Screens {
    QrCodeScanner: MerchantScannerParams | undefined;
  }
}

/** Scans the label of a merchant's device, most of the time to bind it. */
function MerchantScanner() {
  const params = useParams<'QrCodeScanner'>();
  const { scene, enterType, merchantId, merchantName, onInterruptNotSupport } = params;

  const acceptLabel = (found: FoundLabel) => {
    if (scene === QrCodeScene.MERCHANT_CENTER_SCAN) {
      return $replace('DeviceInfoEntry', deviceEntry(found, params));
    }
    params.onSuccess?.({ ...found.label, scene, merchantId, merchantName });
    if (!params.disableGoBackOnSuccess) $goBack();
  };

  const intercept = ({ problem, message, failure }: ScanProblem, code: string, typed: boolean) => {
    if (problem !== 'NO_POSITION') return onInterruptNotSupport?.(problem, code, failure ?? null) === true;
    // The next try may find the position, so typed digits stay. Without the permission none will.
    const isWorthATry = typed && failure !== undefined;
    if (isWorthATry) $toast(message);
    return isWorthATry;
  };

  return (
    <LabelScanner
      scene={scene}
      enterType={enterType}
      onFound={acceptLabel}
      explain={message => $navigate('QrCodeNotSupport', { message })}
      intercept={intercept}
    />
  );
}

export { MerchantScanner as QrCodeScanner };
