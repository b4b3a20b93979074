import type { UploadResult } from '../upload/UploadResult';

/** A stored file as forms keep it. Only `url` is needed to show one. */
export interface FileAttachment {
  fileId?: string;
  fileName?: string;
  extension?: string;
  url?: string;
  sourceURL?: string;
}

/** Pictures as records hold them; a mere address may stand in their place. */
export type StoredPictures = FileAttachment[] | string;

export const toAttachment = ({ id, fileName, fileType, url, sourceURL }: UploadResult): FileAttachment => ({
  fileId: id,
  fileName,
  extension: fileType,
  url,
  sourceURL,
});

/** A picture field may hold a mere address; an entry without a record stands for none. */
export function attachmentsOf(value: unknown): FileAttachment[] {
  if (typeof value === 'string') return value ? [{ url: value }] : [];
  return Array.isArray(value) ? (value as (FileAttachment | null)[]).filter(file => file != null) : [];
}

/** The extension tells; a file without one is what its name ends in. */
export const isPdf = ({ extension, fileName = '' }: FileAttachment): boolean =>
  /(^|\.)pdf$/i.test(extension || fileName);

/** Whether two are one file, if both are files. Servers sign the address anew each time. */
export function isSameFile(one?: FileAttachment | null, other?: FileAttachment | null): boolean | undefined {
  if (one?.fileId && other?.fileId) return one.fileId === other.fileId;
  return one?.url && other?.url ? one.url.split('?')[0] === other.url.split('?')[0] : undefined;
}

/** Whether a record has taken over all the files that were sent. */
export const hasAllFiles = (
  stored: readonly FileAttachment[] | null | undefined,
  sent: readonly FileAttachment[] = [],
): boolean => sent.every(file => stored?.some(own => isSameFile(file, own)));
