import { type BoundDevice, QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { chooseAction } from '@/VyComponent/base/chooseAction';
import type { DepartedDevice, EnterNoticeDevice, LoadedDevice } from '../records/EnterNoticeDevice';

/** What the card of a device that is loaded is opened with. */
export interface DeviceToLoad {
  /** The line that it is loaded for, and the place that it takes there. */
  device: EnterNoticeDevice;
  serviceDeviceId?: string;
  tenantId: string;
  enterNoticeId: string;
  /** Numbers of the other machines. */
  deviceInfoNo: string[];
  /** The device so far, when it is changed. */
  data?: LoadedDevice | DepartedDevice;
  /** Without a label the number is typed. */
  scaQrcodeDate?: QrScanResult['qrcode'];
  boundData?: BoundDevice;
  /** Takes the device. Until then the card stays open, and keeps what was entered. */
  callbackDevice: (device: LoadedDevice) => unknown;
}

/** As the statistics know a scan on departure. */
const DEPARTURE = 3;

/** The scanner as the loading of machines uses it. */
export const loadingScan = { scene: QrCodeScene.SERVICE_DEVICE_INTO, enterType: DEPARTURE };

const { serv_enter_issue_scan_ck, serv_enter_issue_write_ck } = EventIds.Enter;

const SCAN = '扫描二维码';
const TYPE = '添加其他设备';

/** Loads one more machine for a line, by its label or by its number. */
export async function addMachine(card: DeviceToLoad): Promise<void> {
  const type = () => $navigate('AddDeviceCard', card);
  if (card.device.deviceInputMethods.length === 1) return type();

  const report = () => Omega.onEvent(serv_enter_issue_write_ck, { scene: 'other' });
  void report();
  const way = await chooseAction([SCAN, TYPE]);
  if (way === TYPE) {
    void report();
    type();
  }
  if (way !== SCAN) return;
  void Omega.onEvent(serv_enter_issue_scan_ck, { scene: loadingScan.scene });
  $push('QRCodeScanner', {
    ...loadingScan,
    onSuccess: ({ qrcode, boundData }) =>
      $replace('AddDeviceCard', { ...card, scaQrcodeDate: qrcode, boundData }),
    typeInstead: () => $replace('AddDeviceCard', card),
  });
}
