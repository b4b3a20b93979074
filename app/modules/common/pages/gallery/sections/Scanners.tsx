/*
 * Offers two buttons that open the app's scanner screens with different parameters. The on-site
 * scan reports back through a callback, which shows the label and leaves the scanner; the merchant
 * scan gets an id and no callback.
 */
import { QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { VyButton } from '@/VyComponent/base/VyButton';
import { Sample } from '../Sample';

const showLabel = ({ qrcode, boundData }: QrScanResult) => {
  $toast(`${qrcode?.qrcodeNo} ${boundData?.deviceBaseName ?? '未绑定设备'}`);
  $goBack();
};

const onSite = { scene: QrCodeScene.SERVICE_DEVICE_INTO, enterType: 3, onSuccess: showLabel };
const ofMerchant = { scene: QrCodeScene.MERCHANT_CENTER_SCAN, merchantId: '200001' };

/**
 * The two route names differ only in the case of "QR", yet they are separate screens.
 */
const samples = {
  现场核对: () => $navigate('QRCodeScanner', onSite),
  绑定设备: () => $navigate('QrCodeScanner', ofMerchant),
};

/** In the local gateway, the labels 10000001 and 10000002 are attached to machines, 10000003 and 10000004 aren't. */
export const Scanners = () => (
  <Sample name="QRCodeScanner, QrCodeScanner" row>
    {Object.entries(samples).map(([title, open]) => (
      <VyButton key={title} size="medium" theme="secondary" title={title} onPress={open} />
    ))}
  </Sample>
);
