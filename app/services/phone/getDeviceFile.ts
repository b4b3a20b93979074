import { messageOf } from '@/api/messageOf';
import { device } from '@/platform/device';
import type { DeviceFile } from '@/platform/DeviceFile';
import { pickDocument } from '@/platform/documentPicker';

const OFFICE = 'application/vnd.openxmlformats-officedocument';

const TYPES = {
  plainText: 'text/plain',
  xlsx: `${OFFICE}.spreadsheetml.sheet`,
  xls: 'application/vnd.ms-excel',
  doc: 'application/msword',
  docx: `${OFFICE}.wordprocessingml.document`,
  pdf: 'application/pdf',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: `${OFFICE}.presentationml.presentation`,
  images: 'image/*',
};

export type FileKind = keyof typeof TYPES;

/** A file without a media type is what its name ends in. */
export const isOfKind = ({ type, name }: Pick<DeviceFile, 'type' | 'name'>, kinds: FileKind[]) =>
  kinds.some(kind => {
    if (!type) return name.toLowerCase().endsWith(`.${kind}`);
    return TYPES[kind].endsWith('/*') ? type.startsWith(TYPES[kind].slice(0, -1)) : type === TYPES[kind];
  });

interface PickOptions {
  fileTypes?: FileKind[];
  /** Said of a file of another kind. */
  refusal?: string;
}

/** Lets the user pick one document of the given kinds; resolves with nothing when they pick none. */
export async function getDeviceFile({
  fileTypes = [],
  refusal = '不能选择该文件类型！',
}: PickOptions = {}): Promise<DeviceFile | undefined> {
  const kinds = fileTypes.length ? fileTypes : (Object.keys(TYPES) as FileKind[]);
  try {
    const file = await pickDocument(kinds.map(kind => TYPES[kind]));
    // Only iOS keeps its users from picking other kinds.
    if (!file || device.system === 'ios' || isOfKind(file, kinds)) return file;
    $toast(refusal);
  } catch (error) {
    $toast(messageOf(error));
  }
  return undefined;
}
