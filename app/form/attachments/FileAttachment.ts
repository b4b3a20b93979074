import type { UploadResult } from '../upload/UploadResult';

/** A stored file as forms keep it. Only `url` is needed to show one. */
export interface FileAttachment {
  fileId?: string;
  fileName?: string;
  extension?: string;
  url?: string;
  sourceURL?: string;
}

/** Pictures as records hold them: a list, or only the URL of a single picture. */
export type StoredPictures = FileAttachment[] | string;

export const toAttachment = ({ id, fileName, fileType, url, sourceURL }: UploadResult): FileAttachment => ({
  fileId: id,
  fileName,
  extension: fileType,
  url,
  sourceURL,
});

/** Reads the value of a picture field, which may be a single URL, or a list with empty entries. */
export function attachmentsOf(value: unknown): FileAttachment[] {
  if (typeof value === 'string') return value ? [{ url: value }] : [];
  return Array.isArray(value) ? (value as (FileAttachment | null)[]).filter(file => file != null) : [];
}

/** Checks the extension or, if there is none, the end of the file's name. */
export const isPdf = ({ extension, fileName = '' }: FileAttachment): boolean =>
  /(^|\.)pdf$/i.test(extension || fileName);

/**
 * Whether both are the same file; undefined if one of them isn't a file. The query of a URL is ignored, as it contains
 * a signature that changes with each response.
 */
export function isSameFile(one?: FileAttachment | null, other?: FileAttachment | null): boolean | undefined {
  if (one?.fileId && other?.fileId) return one.fileId === other.fileId;
  return one?.url && other?.url ? one.url.split('?')[0] === other.url.split('?')[0] : undefined;
}

/** Whether a stored record has all the files that were sent. */
export const hasAllFiles = (
  stored: readonly FileAttachment[] | null | undefined,
  sent: readonly FileAttachment[] = [],
): boolean => sent.every(file => stored?.some(own => isSameFile(file, own)));
