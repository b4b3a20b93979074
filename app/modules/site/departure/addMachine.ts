import { type BoundDevice, QrCodeScene, type QrScanResult } from '@/modules/component/device/deviceLabel';
import { EventIds } from '@/services/reporting/EventIds';
import { Omega } from '@/services/reporting/Omega';
import { chooseAction } from '@/VyComponent/base/chooseAction';
import type { DepartedDevice, EnterNoticeDevice, LoadedDevice } from '../records/EnterNoticeDevice';

/** The parameters of `AddDeviceCard`, which adds a device to a vehicle, or edits it there. */
export interface DeviceToLoad {
  /** The line of the notice that the device is loaded for. `serviceDeviceId` is its place in that line. */
  device: EnterNoticeDevice;
  serviceDeviceId?: string;
  tenantId: string;
  enterNoticeId: string;
  /** The numbers of the other machines on the vehicle, which can't be used again. */
  deviceInfoNo: string[];
  /** The device to edit; missing for a new one. */
  data?: LoadedDevice | DepartedDevice;
  /** The scanned label. Without it, the user types the device's number. */
  scaQrcodeDate?: QrScanResult['qrcode'];
  boundData?: BoundDevice;
  /** Receives the device. The screen keeps the user's input, and closes only once this has succeeded. */
  callbackDevice: (device: LoadedDevice) => unknown;
}

/** How analytics identify a scan on departure. */
const DEPARTURE = 3;

/** The parameters of the scanner when machines are loaded. */
export const departureScan = { scene: QrCodeScene.SERVICE_DEVICE_INTO, enterType: DEPARTURE };

const { serv_enter_issue_scan_ck, serv_enter_issue_write_ck } = EventIds.Enter;

const SCAN = '扫描二维码';
const TYPE = '添加其他设备';

/** Adds a machine to a line of the notice. The user scans its label or types its number. */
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
  void Omega.onEvent(serv_enter_issue_scan_ck, { scene: departureScan.scene });
  $push('QRCodeScanner', {
    ...departureScan,
    onSuccess: ({ qrcode, boundData }) =>
      $replace('AddDeviceCard', { ...card, scaQrcodeDate: qrcode, boundData }),
    typeInstead: () => $replace('AddDeviceCard', card),
  });
}
