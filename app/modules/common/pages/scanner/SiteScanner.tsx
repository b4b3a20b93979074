import { QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { useParams } from '@/kit/screen/useParams';
import { events } from '@/services/events';
import { VyText } from '@/VyComponent/base/VyText';
import { VyTouch } from '@/VyComponent/base/VyTouch';
import { LabelScanner } from './LabelScanner';
import type { FoundLabel } from './resolveLabel';

interface QRCodeScannerParams {
  scene?: string;
  enterType?: number;
  /**
   * Called with the scanner's own parameters and what the server knows about the label. No other label is accepted
   * until this has settled.
   */
  onSuccess?: (result: QrScanResult) => unknown;
  /** Opens the form for a device without a label; false if the device must have one. */
  typeInstead?: false | (() => void);
  [carriedAlong: string]: unknown;
}

declare module '@/services/screens' {
  interface Screens {
    QRCodeScanner: QRCodeScannerParams;
  }
}

declare module '@/services/events' {
  interface AppEvents {
    /** A label was scanned on a site. Web pages receive this event as well. */
    H5_QR_CODE_SCANNER_SUCCESS: QrScanResult;
  }
}

const FOREIGN = '栎帆无法处理来自其他平台的二维码';

/**
 * Scans the label of a device that enters or leaves a site, and stays open for the next one. `QrCodeScanner` is for a
 * merchant's devices.
 */
function SiteScanner() {
  const params = useParams<'QRCodeScanner'>();
  const { scene, enterType, onSuccess } = params;
  // Web pages can't pass a function. For them, a page of the admin web site takes devices without a label.
  const { typeInstead = () => $replace('CustomWebView', { ...params, uri: '/delivery/device' }) } = params;

  const acceptLabel = async ({ label }: FoundLabel) => {
    const result = { ...params, ...label };
    const checked = onSuccess?.(result);
    events.emit('H5_QR_CODE_SCANNER_SUCCESS', result);
    await checked;
  };

  return (
    <LabelScanner
      scene={scene}
      enterType={enterType}
      onFound={acceptLabel}
      explain={message => $push('CustomWebView', { uri: '/qr-code/landing', message: message || FOREIGN })}
      link={
        scene === QrCodeScene.SERVICE_DEVICE_INTO &&
        enterType !== -1 &&
        typeInstead && (
          <VyTouch onPress={typeInstead}>
            <VyText selectable={false} style={WHITE}>
              添加其他设备
            </VyText>
          </VyTouch>
        )
      }
    />
  );
}

const WHITE = { color: 'white' };

export { SiteScanner as QRCodeScanner };
