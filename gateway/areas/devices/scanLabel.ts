import {
  isDeviceLabel,
  labelText,
  QrCodeScene,
  type ScannedLabel,
} from '@/modules/component/device/deviceLabel';
import type { Call } from '../../Area';
import type { Model } from '../../model/createModel';
import { refuse, requireFields } from '../../refuse';
import { deviceCategories } from '../lookUps/deviceCategories';
import { merchantName } from '../merchants/Merchant';

interface Scan {
  qrcodeContent: string;
  lat: string;
  lng: string;
  scene: string;
}

const SCENES: string[] = Object.values(QrCodeScene);

const STATUS = {
  WAIT_ONLINE: '待上架',
  ONLINE_WAIT_USE: '待服务',
  IN_SERVICE: '服务中',
  STOP_SERVICE: '已下架',
};

function boundData(model: Model, id: string): ScannedLabel['boundData'] {
  const device = model.boundDevices.get(id);
  const { merchantId, categoryId, status } = device;
  const category = deviceCategories.flatMap(({ subNode = [] }) => subNode).find(one => one.id === categoryId);
  return {
    ...device,
    statusDesc: STATUS[status],
    deviceBaseName: category?.name ?? '',
    merchantName: merchantName(model, model.merchants.get(merchantId)),
    deviceBaseDetailVO: { categoryId },
  };
}

/** What the operator knows of a label that was scanned. */
export function scanLabel({ model }: Call, scan: Scan): ScannedLabel {
  requireFields(scan, { qrcodeContent: '二维码', lat: '位置', lng: '位置', scene: '扫码场景' });
  if (!isDeviceLabel(scan.qrcodeContent) || !SCENES.includes(scan.scene)) refuse('无法识别该二维码');
  const label = model.deviceLabels.all.find(({ qrcodeNo }) => labelText(qrcodeNo) === scan.qrcodeContent);
  if (!label) refuse('二维码不存在，请核对后重试');
  const { id, qrcodeNo, deviceId } = label;
  return { qrcode: { id, qrcodeNo }, boundData: deviceId ? boundData(model, deviceId) : undefined };
}
