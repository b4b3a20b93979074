import type { DeviceFile } from '@/platform/DeviceFile';
import { type FileKind, getDeviceFile } from '@/services/phone/getDeviceFile';
import { PICTURE_SOURCES, pickFiles, type PictureSource } from './pickFiles';
import { uploadFiles } from './uploadFiles';
import type { UploadResult } from './UploadResult';

interface PickOptions {
  maxFiles?: number;
  type?: PictureSource;
}

async function pick({ maxFiles = 1, type = 'all' }: PickOptions = {}): Promise<DeviceFile[]> {
  const pictures = await pickFiles(PICTURE_SOURCES[type], maxFiles);
  if (pictures.length === 0) throw new Error('Nothing was picked.');
  return pictures;
}

/** Lets the user take or pick pictures. Rejected when they leave without one. @public */
export const useCameraAndImagePicker = () => pick;

const uploads = {
  /** Lets the user take or pick pictures and stores them. */
  uploadImage: async ({ strategyType, ...options }: PickOptions & { strategyType?: string } = {}) =>
    uploadFiles(await pick(options), strategyType),

  /** Lets the user pick one document and stores it. */
  uploadFile: async (options?: { fileTypes?: FileKind[] }): Promise<UploadResult> => {
    const file = await getDeviceFile(options);
    const [result] = file ? await uploadFiles([file], undefined, { delay: 10 }) : [];
    if (!result) throw new Error('Nothing was picked.');
    return result;
  },
};

/**
 * For screens that keep uploads by themselves. What is rejected has been shown to the user already, or they have
 * changed their mind: leave the value as it was.
 */
export const useUploadFile = () => uploads;
