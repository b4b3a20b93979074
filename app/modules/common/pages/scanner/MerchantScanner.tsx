import { type QrCodeError, QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { useParams } from '@/kit/screen/useParams';
import { deviceFormParams, type ScanningMerchant } from './deviceFormParams';
import { LabelScanner } from './LabelScanner';
import type { FoundLabel, ScanProblem } from './resolveLabel';

interface MerchantScannerParams extends ScanningMerchant {
  scene?: string;
  enterType?: number;
  /** Called with the label before the scanner closes. MERCHANT_CENTER_SCAN opens the device's form instead. */
  onSuccess?: (
    result: QrScanResult & Pick<MerchantScannerParams, 'scene' | 'merchantId' | 'merchantName'>,
  ) => unknown;
  disableGoBackOnSuccess?: boolean;
  /** Called if a code can't be used. Returning true suppresses the scanner's own message. */
  onInterruptNotSupport?: (error: QrCodeError, code: string, failure: unknown) => unknown;
}

declare module '@/services/screens' {
  interface Screens {
    QrCodeScanner: MerchantScannerParams | undefined;
  }
}

/** Scans the label of a merchant's device, usually to bind it. `QRCodeScanner` is for machines on a site. */
function MerchantScanner() {
  const params = useParams<'QrCodeScanner'>();
  const { scene, enterType, merchantId, merchantName, onInterruptNotSupport } = params;

  const acceptLabel = (found: FoundLabel) => {
    if (scene === QrCodeScene.MERCHANT_CENTER_SCAN) {
      return $replace('DeviceInfoEntry', deviceFormParams(found, params));
    }
    params.onSuccess?.({ ...found.label, scene, merchantId, merchantName });
    if (!params.disableGoBackOnSuccess) $goBack();
  };

  const intercept = ({ problem, message, failure }: ScanProblem, code: string, typed: boolean) => {
    if (problem !== 'NO_POSITION') return onInterruptNotSupport?.(problem, code, failure ?? null) === true;
    // Locating may succeed on the next try, so typed digits stay. Without the permission, it never will.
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
