import { mapValues } from 'es-toolkit';
import type { FileAttachment } from '@/form/attachments/FileAttachment';
import type { DeviceInstanceDetail } from '@/modules/component/device/deviceLabel';

/** The sides that a device is photographed from. FORNT is the server's spelling. */
export const PHOTO_DIRECTIONS = {
  FORNT: '正面',
  BACK: '背面',
  LEFT: '两侧-1',
  RIGHT: '两侧-2',
  NAME_PLATE: '铭牌',
};

export type DevicePhotoDirection = keyof typeof PHOTO_DIRECTIONS;
export type DevicePhotos = Partial<Record<DevicePhotoDirection, FileAttachment>>;

export const NO_PHOTOS: DevicePhotos = mapValues(PHOTO_DIRECTIONS, () => ({ url: '', extension: '' }));

export const photosOf = ({ images = [] }: DeviceInstanceDetail): DevicePhotos =>
  Object.fromEntries(images.map(({ directionEnum, uploadFileModel }) => [directionEnum, uploadFileModel]));

export const photosRequest = (photos: DevicePhotos) =>
  Object.entries(photos).map(([directionEnum, uploadFileModel]) => ({ directionEnum, uploadFileModel }));

export const PHOTOS_MISSING = '请完善设备图片';

export function requirePhotos(photos: unknown): void {
  if (!Object.values(photos as DevicePhotos).every(({ url }) => url)) throw new Error(PHOTOS_MISSING);
}
