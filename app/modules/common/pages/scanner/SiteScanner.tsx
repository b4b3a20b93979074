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
  /** Gets what the scanner was opened with and what the server knows of the label, and says what comes next. */
  onSuccess?: (result: QrScanResult) => unknown;
  /** Leads to where a device without a label is entered; false where only a label will do. */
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
    /** A label was scanned on a site; web pages hear it too. */
    H5_QR_CODE_SCANNER_SUCCESS: QrScanResult;
  }
}

const FOREIGN = '栎帆无法处理来自其他平台的二维码';

/** Scans the label of a device that enters or leaves a site, and stays open for the next one. */
function SiteScanner() {
  const params = useParams<'QRCodeScanner'>();
  const { scene, enterType, onSuccess } = params;
  // Pages that open the scanner know their own way.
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
