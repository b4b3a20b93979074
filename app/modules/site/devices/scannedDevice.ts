import { pick } from 'es-toolkit';
import type { BoundDevice, QrScanResult } from '@/modules/component/device/deviceLabel';
import type { ScanVerifyRequest } from '../records/LabelCheck';
import type { DeviceOrigin, NeededParameter } from '../records/EnterNoticeDevice';

const ORIGIN = [
  'lat',
  'lng',
  'merchantId',
  'merchantName',
  'warehouseAddress',
  'warehouseId',
  'warehouseName',
] as const satisfies (keyof DeviceOrigin)[];

/** The merchant who owns the machine, and where it was last seen. */
export const deviceOrigin = (device: BoundDevice): DeviceOrigin => pick(device, ORIGIN);

export const parametersOf = ({ deviceBaseDetailVO }: Partial<BoundDevice>): NeededParameter[] =>
  (deviceBaseDetailVO?.paramInfos ?? []).map(({ name, val, unit, dataType }) => ({
    deviceParamName: name,
    deviceParamValue: val,
    unitName: unit,
    dataType,
  }));

/** The request that checks a label scanned on a site, for entries and exits. */
export function scannedDevice({
  qrcode,
  boundData: bound = {} as BoundDevice,
}: QrScanResult): Omit<ScanVerifyRequest, 'serviceDeviceId'> {
  return {
    device: {
      deviceBusinessStatus: bound.status,
      deviceBusinessStatusDesc: bound.statusDesc,
      deviceCategoryId: bound.deviceBaseDetailVO?.categoryId,
      deviceFullName: bound.deviceBaseName,
      deviceId: bound.id,
      deviceNoType: bound.deviceNoType,
      deviceParameters: parametersOf(bound),
      qrCode: qrcode?.qrcodeNo,
      serialNumber: bound.deviceNo,
      tenantId: bound.merchantId,
    },
    deviceInstanceSimpleLog: deviceOrigin(bound),
    qrCodeInfo: qrcode,
  };
}
