import { pick } from 'es-toolkit';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { QrScanResult } from '@/modules/component/device/deviceLabel';
import { deviceOrigin, parametersOf } from '../devices/scannedDevice';
import type { LoadedDevice, PreAddCheckRequest } from '../records/EnterNoticeDevice';
import type { DeviceToLoad } from './addMachine';

/** What users enter for a loaded machine. */
export type CardValues = Partial<
  Pick<LoadedDevice, 'serialNumber' | 'operators' | 'enterDeviceRemarks' | 'uploadFileModels'>
>;

/** The server returns pictures under either of two names. Returns the first list that isn't empty. */
export const picturesIn = (...lists: (FileAttachment[] | undefined)[]) => lists.find(list => list?.length);

/** The initial values of the form for a machine that is already loaded. */
export const cardValues = (device: NonNullable<DeviceToLoad['data']>): CardValues => ({
  ...device,
  uploadFileModels: picturesIn(device.uploadFileModels, 'files' in device ? device.files : undefined),
});

export const isWetLine = ({ leasingModel }: DeviceToLoad['device']) => leasingModel === 'WET_LEASE';

/** The server may return a text that only has digits as a number. */
const isBlank = (text?: string) => !String(text ?? '').trim();

/** The machine as it is sent. A scanned one takes its data from the label. Throws an error if something is missing. */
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

/** The request that checks whether a scanned machine fits its line. Typed numbers aren't checked. */
export function departureCheck(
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
