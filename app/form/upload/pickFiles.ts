import type { DeviceFile } from '@/platform/DeviceFile';
import { picturePicker } from '@/platform/picturePicker';
import { SETTINGS } from '@/services/phone/SETTINGS';
import { getDeviceFile } from '@/services/phone/getDeviceFile';
import { chooseAction } from '@/VyComponent/base/chooseAction';

async function photograph(): Promise<DeviceFile[]> {
  const pictures = await picturePicker.fromCamera();
  if (pictures) return pictures;
  const answer = await $alert('无权限', '请在系统设置中允许使用相机', ['ok', '设置']);
  if (answer === '设置') await SETTINGS();
  return [];
}

async function pickPdf(): Promise<DeviceFile[]> {
  const file = await getDeviceFile({ fileTypes: ['pdf'], refusal: '请选择 pdf 文件！' });
  return file ? [file] : [];
}

/** The functions that let users pick files, by their text in the menu. Each takes the maximum number of files. */
const SOURCES = {
  从相册选择: picturePicker.fromAlbum,
  拍照: photograph,
  选择PDF文件: pickPdf,
};

export type Source = keyof typeof SOURCES;

/** The sources that a picture field offers, by its `type`. */
export const PICTURE_SOURCES = {
  all: ['从相册选择', '拍照'],
  onlyPhotograph: ['拍照'],
  onlyPhotoAlbum: ['从相册选择'],
} satisfies Record<string, Source[]>;

export type PictureSource = keyof typeof PICTURE_SOURCES;

export const PICTURE_OR_PDF: Source[] = ['从相册选择', '拍照', '选择PDF文件'];

/** Lets the user choose a source, and pick files there. Returns an empty list if they cancel. */
export async function pickFiles(sources: readonly Source[], limit: number): Promise<DeviceFile[]> {
  const source = await chooseAction(sources);
  return source ? SOURCES[source](limit) : [];
}
