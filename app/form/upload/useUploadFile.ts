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

/** Lets the user take or pick pictures. Rejects if they cancel. @public */
export const useCameraAndImagePicker = () => pick;

const uploads = {
  /** Lets the user take or pick pictures, and uploads them. */
  uploadImage: async ({ strategyType, ...options }: PickOptions & { strategyType?: string } = {}) =>
    uploadFiles(await pick(options), strategyType),

  /** Lets the user pick one document, and uploads it. */
  uploadFile: async (options?: { fileTypes?: FileKind[] }): Promise<UploadResult> => {
    const file = await getDeviceFile(options);
    const [result] = file ? await uploadFiles([file], undefined, { delay: 10 }) : [];
    if (!result) throw new Error('Nothing was picked.');
    return result;
  },
};

/**
 * For screens that handle uploads without a form. A promise rejects if the user has cancelled or has already been shown
 * an error. The value can then stay as it was.
 */
export const useUploadFile = () => uploads;
