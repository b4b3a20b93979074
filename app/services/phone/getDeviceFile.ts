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

/** If a file has no media type, its extension decides. */
export const isOfKind = ({ type, name }: Pick<DeviceFile, 'type' | 'name'>, kinds: FileKind[]) =>
  kinds.some(kind => {
    if (!type) return name.toLowerCase().endsWith(`.${kind}`);
    return TYPES[kind].endsWith('/*') ? type.startsWith(TYPES[kind].slice(0, -1)) : type === TYPES[kind];
  });

interface PickOptions {
  fileTypes?: FileKind[];
  /** The message for a file of another kind. */
  refusal?: string;
}

/** Lets the user pick one document of the given kinds. Resolves to undefined if they don't. */
export async function getDeviceFile({
  fileTypes = [],
  refusal = '不能选择该文件类型！',
}: PickOptions = {}): Promise<DeviceFile | undefined> {
  const kinds = fileTypes.length ? fileTypes : (Object.keys(TYPES) as FileKind[]);
  try {
    const file = await pickDocument(kinds.map(kind => TYPES[kind]));
    // Only iOS prevents users from picking other kinds.
    if (!file || device.system === 'ios' || isOfKind(file, kinds)) return file;
    $toast(refusal);
  } catch (error) {
    $toast(messageOf(error));
  }
  return undefined;
}
