import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceInstanceDetail } from '@/modules/component/device/deviceLabel';
import { type MerchantDeviceSn, isOtherNumber } from './deviceNumber';
import { type DevicePhotos, photosOf, photosRequest } from './devicePhotos';

declare module '@/api/Calls' {
  interface Calls {
    'merchantCenter.device.bindingInstance': (form: DeviceInstance) => Binding | undefined;
    'merchantCenter.device.editBindingInstance': (form: DeviceInstance & { id: string }) => void;
  }
}

/** The request that binds a label to a machine, or edits a machine that has one. */
export interface DeviceInstance extends Pick<
  DeviceInstanceDetail,
  'deviceNo' | 'deviceNoType' | 'selfNo' | 'merchantId'
> {
  deviceBaseId: string;
  warehouseId: string;
  qrcodeId: string;
  /** Where the label was scanned. */
  locationModel: { lat: number; lng: number };
  images: { directionEnum: string; uploadFileModel: FileAttachment }[];
  /** The user has confirmed that the new label replaces an existing one. */
  doubleCheck?: boolean;
}

interface Binding {
  id?: string;
  /** The device already has a label, so the user has to confirm. */
  doubleCheck?: boolean;
}

/** The category, as reported by the web page where it is chosen. */
export interface InstanceCategorySelection {
  deviceName?: string;
  deviceBaseId?: string;
  url?: string;
}

export interface Owner {
  merchantId?: string;
  merchantName?: string;
}

/** The owner's id and name, each from the first source that has it. */
export const ownerOf = (...known: (Owner | undefined)[]): Owner => ({
  merchantId: known.find(owner => owner?.merchantId)?.merchantId,
  merchantName: known.find(owner => owner?.merchantName)?.merchantName,
});

/** The values of a device's form. */
export interface DeviceValues {
  owner?: Owner;
  category?: InstanceCategorySelection;
  deviceNoType?: DeviceInstance['deviceNoType'];
  uniqueNo?: MerchantDeviceSn;
  carNo?: string;
  selfNo?: string;
  warehouseId?: string;
  photos?: DevicePhotos;
  /** The label, and where it was scanned. */
  qrcodeId?: string;
  locationModel?: { lat: number; lng: number };
}

export const hasPlate = ({ deviceNoType }: DeviceValues) => deviceNoType === 'CAR_NO';

/** A machine without a number of its own (其他) needs one that the merchant assigns (自编号). */
export const needsSelfNo = (values: DeviceValues) => !hasPlate(values) && isOtherNumber(values.uniqueNo);

/** The form's values for a device that has a label. */
export function deviceValues(device: DeviceInstanceDetail) {
  const { deviceNo, deviceNoType, lat, lng, qrcodeId, selfNo } = device;
  const { id, name, images } = device.deviceBaseDetailVO ?? {};
  return {
    category: { deviceName: name, deviceBaseId: id, url: images?.[0]?.url },
    deviceNoType: deviceNoType === 'CAR_NO' ? deviceNoType : 'UNIQUE_NO',
    ...(deviceNoType === 'CAR_NO'
      ? { carNo: deviceNo }
      : { uniqueNo: { deviceSnNo: deviceNo, id: deviceNo } }),
    selfNo,
    warehouseId: { label: device.warehouseName, value: device.warehouseId },
    photos: photosOf(device),
    qrcodeId,
    locationModel: lat && lng ? { lat, lng } : undefined,
  };
}

/** Builds the request that binds a device to its label, or edits it. */
export const deviceRequest = (values: DeviceValues) => ({
  deviceBaseId: values.category?.deviceBaseId,
  deviceNoType: values.deviceNoType,
  deviceNo: hasPlate(values) ? values.carNo : values.uniqueNo?.deviceSnNo,
  selfNo: values.selfNo,
  warehouseId: values.warehouseId,
  merchantId: values.owner?.merchantId,
  qrcodeId: values.qrcodeId,
  locationModel: values.locationModel,
  images: photosRequest(values.photos ?? {}),
  doubleCheck: false,
});

/** The number that the user has to confirm, as it can't be changed later. */
export function deviceNumberText({
  deviceNoType,
  deviceNo,
  selfNo,
}: Pick<DeviceInstance, 'deviceNoType' | 'deviceNo' | 'selfNo'>): string {
  if (deviceNoType === 'CAR_NO') return `车牌号：${deviceNo}`;
  return isOtherNumber({ deviceSnNo: deviceNo }) ? `设备自编号：${selfNo}` : `设备唯一编号：${deviceNo}`;
}
