const lastPart = (path: string) => path.slice(Math.max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1);

/**
 * The name under which a download is kept. Records and web pages name their files themselves, so only the last
 * part of a path counts, without control characters.
 */
export function fileNameOf(fileName: string | undefined, address = ''): string {
  const names = [fileName ?? '', address.split(/[?#]/)[0] ?? ''];
  return (
    names
      .map(name =>
        lastPart(name)
          .replace(/\p{Cc}/gu, '')
          .trim(),
      )
      .find(name => /[^.]/.test(name)) ?? '文件'
  );
}

const MEDIA_TYPES: Record<string, string | undefined> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  pdf: 'application/pdf',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  xls: 'application/vnd.ms-excel',
};

/** The media type by the file's ending, in capitals or not. */
export const mediaTypeOf = (path: string): string =>
  MEDIA_TYPES[path.slice(path.lastIndexOf('.') + 1).toLowerCase()] ?? '*/*';
