import { pick } from 'es-toolkit';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import { deviceOrigin, parametersOf } from '../devices/scannedDevice';
import type { LoadedDevice, PreAddCheckRequest } from '../records/EnterNoticeDevice';
import type { DeviceToLoad } from './addMachine';

/** What is entered of a machine on its card. */
export type CardValues = Partial<
  Pick<LoadedDevice, 'serialNumber' | 'operators' | 'enterDeviceRemarks' | 'uploadFileModels'>
>;

/** Pictures come under either of two names: the first list that has any. */
export const picturesIn = (...lists: (FileAttachment[] | undefined)[]) => lists.find(list => list?.length);

/** What the card of a machine that is on board begins with. */
export const cardValues = (device: NonNullable<DeviceToLoad['data']>): CardValues => ({
  ...device,
  uploadFileModels: picturesIn(device.uploadFileModels, 'files' in device ? device.files : undefined),
});

export const isWetLine = ({ leasingModel }: DeviceToLoad['device']) => leasingModel === 'WET_LEASE';

/** What has digits only may come as a number. */
const isBlank = (text?: string) => !String(text ?? '').trim();

/** A machine with its place; an error says what is missing. A scanned one is what its label says. */
export function loadedDevice(
  { device: line, deviceInfoNo, serviceDeviceId = '', tenantId, enterNoticeId }: DeviceToLoad,
  { qrcode, boundData }: QrScanResult,
  { operators = [], enterDeviceRemarks, uploadFileModels, ...typed }: CardValues,
): LoadedDevice {
  const serialNumber = String((qrcode ? boundData?.deviceNo : typed.serialNumber) ?? '');
  if (isBlank(serialNumber))
    throw new Error(qrcode ? '二维码未绑定设备编号，请更换设备' : '设备编号不能为空！');
  if (qrcode && isBlank(qrcode.qrcodeNo)) throw new Error('二维码ID不能为空！');
  if (qrcode && isBlank(boundData?.deviceBaseName)) throw new Error('设备型号不能为空！');
  if (isWetLine(line) && !operators.length) throw new Error('需添加机手！');
  if (deviceInfoNo.map(String).includes(serialNumber)) throw new Error('已添加该设备');
  return {
    serialNumber,
    enterDeviceRemarks,
    uploadFileModels,
    operators,
    tenantId,
    enterNoticeId,
    serviceDeviceId,
    enterNoticeDeviceId: line.enterNoticeDeviceId,
    deviceCategoryId: line.deviceCategoryId,
    ...(qrcode &&
      boundData && {
        qrCode: qrcode.qrcodeNo,
        deviceFullName: boundData.deviceBaseName,
        deviceStatus: boundData.status,
        deviceId: boundData.id,
        boundData,
        scaQrcodeDate: qrcode,
        deviceCategoryId: boundData.deviceBaseDetailVO?.categoryId,
        deviceInstanceSimpleLog: deviceOrigin(boundData),
      }),
  };
}

/** Asks whether a scanned machine is what its line needs; a typed one is taken at its word. */
export function loadingCheck(
  { device: line }: DeviceToLoad,
  { boundData, qrCode, serialNumber, deviceFullName = '', enterNoticeId }: LoadedDevice,
): PreAddCheckRequest | undefined {
  if (!boundData || !qrCode) return undefined;
  return {
    enterNoticeId,
    requiredDeviceParameters: line.deviceParameters.map(needed =>
      pick(needed, ['deviceParamName', 'deviceParamValue', 'unitName']),
    ),
    requiredDeviceCategoryId: line.deviceCategoryId,
    serviceDevice: {
      tenantId: boundData.merchantId,
      deviceId: boundData.id,
      deviceCategoryId: boundData.deviceBaseDetailVO?.categoryId,
      qrCode,
      deviceNoType: boundData.deviceNoType,
      serialNumber,
      deviceFullName,
      deviceStatus: boundData.status,
      deviceParameters: parametersOf(boundData),
    },
  };
}
