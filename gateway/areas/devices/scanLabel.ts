import {
  isDeviceLabel,
  labelText,
  QrCodeScene,
  type ScannedLabel,
} from '@/modules/component/device/deviceLabel';
import type { Call } from '../../Area';
import { refuse, requireFields } from '../../refuse';
import { deviceDetail } from './deviceDetail';

interface Scan {
  qrcodeContent: string;
  lat: string;
  lng: string;
  scene: string;
}

const SCENES: string[] = Object.values(QrCodeScene);

/** What the operator knows of a label that was scanned. */
export function scanLabel({ model }: Call, scan: Scan): ScannedLabel {
  requireFields(scan, { qrcodeContent: '二维码', lat: '位置', lng: '位置', scene: '扫码场景' });
  if (!isDeviceLabel(scan.qrcodeContent) || !SCENES.includes(scan.scene)) refuse('无法识别该二维码');
  const label = model.deviceLabels.all.find(({ qrcodeNo }) => labelText(qrcodeNo) === scan.qrcodeContent);
  if (!label) refuse('二维码不存在，请核对后重试');
  const { id, qrcodeNo, deviceId } = label;
  return { qrcode: { id, qrcodeNo }, boundData: deviceId ? deviceDetail(model, deviceId) : undefined };
}
