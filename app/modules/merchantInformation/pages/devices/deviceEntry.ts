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

/** What is sent to put a label on a machine, or to change what is known of one. */
export interface DeviceInstance extends Pick<
  DeviceInstanceDetail,
  'deviceNo' | 'deviceNoType' | 'selfNo' | 'merchantId'
> {
  deviceBaseId: string;
  warehouseId: string;
  qrcodeId: string;
  /** Where the label was put on. */
  locationModel: { lat: number; lng: number };
  images: { directionEnum: string; uploadFileModel: FileAttachment }[];
  /** The user knows that the machine has a label already. */
  doubleCheck?: boolean;
}

interface Binding {
  id?: string;
  /** The device has a label already. */
  doubleCheck?: boolean;
}

/** What kind of machine it is, as the page tells where that is chosen. */
export interface InstanceCategorySelection {
  deviceName?: string;
  deviceBaseId?: string;
  url?: string;
}

export interface Owner {
  merchantId?: string;
  merchantName?: string;
}

/** Whose a device is, by the first of these that knows it. */
export const ownerOf = (...known: (Owner | undefined)[]): Owner => ({
  merchantId: known.find(owner => owner?.merchantId)?.merchantId,
  merchantName: known.find(owner => owner?.merchantName)?.merchantName,
});

/** What the form of a device holds. */
export interface DeviceValues {
  owner?: Owner;
  category?: InstanceCategorySelection;
  deviceNoType?: DeviceInstance['deviceNoType'];
  uniqueNo?: MerchantDeviceSn;
  carNo?: string;
  selfNo?: string;
  warehouseId?: string;
  photos?: DevicePhotos;
  /** The label, and where it was put on. */
  qrcodeId?: string;
  locationModel?: { lat: number; lng: number };
}

export const hasPlate = ({ deviceNoType }: DeviceValues) => deviceNoType === 'CAR_NO';

/** A machine that has no number needs one of the merchant's own. */
export const needsSelfNo = (values: DeviceValues) => !hasPlate(values) && isOtherNumber(values.uniqueNo);

/** A bound device as the form takes it over. */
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

/** What is sent to bind a device to its label, or to change it. */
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

/** What the user is asked to read once more: it can't be changed later. */
export function deviceNumberText({
  deviceNoType,
  deviceNo,
  selfNo,
}: Pick<DeviceInstance, 'deviceNoType' | 'deviceNo' | 'selfNo'>): string {
  if (deviceNoType === 'CAR_NO') return `车牌号：${deviceNo}`;
  return isOtherNumber({ deviceSnNo: deviceNo }) ? `设备自编号：${selfNo}` : `设备唯一编号：${deviceNo}`;
}
