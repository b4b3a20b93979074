import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import type { Call } from '../../Area';
import { where } from '../../lists';
import { refuse, requireFields } from '../../refuse';
import { deviceDetail } from './deviceDetail';

interface Scan {
  qrcodeContent: string;
  lat: string;
  lng: string;
  scene: string;
}

const SCENES = ['DEFAULT', 'INTO_FIELD', 'DEVICE_CHECK', 'DEVICE_RECHECK'];

/** The scanned label, and the machine that carries it. */
export function scanLabel({ model }: Call, scan: Scan): QrScanResult {
  requireFields(scan, { qrcodeContent: '二维码', lat: '位置', lng: '位置', scene: '扫码场景' });
  const [, digits] = /^LQ:D\/(\d{8})$/.exec(scan.qrcodeContent) ?? [];
  if (!digits || !SCENES.includes(scan.scene)) refuse('无法识别该二维码');
  const [label] = where(model.deviceLabels.all, { qrcodeNo: digits });
  if (!label) refuse('二维码不存在，请核对后重试');
  const { id, qrcodeNo, deviceId } = label;
  return { qrcode: { id, qrcodeNo }, boundData: deviceId ? deviceDetail(model, deviceId) : undefined };
}
