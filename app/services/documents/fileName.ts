const lastPart = (path: string) => path.slice(Math.max(path.lastIndexOf('/'), path.lastIndexOf('\\')) + 1);

/** Android allows names of 255 bytes: 80 Chinese characters, the extension, and the "(1)" of a second file. */
function shortened(name: string): string {
  const [, own = '', ending = ''] = /^(.*?)(\.\w{1,9})?$/s.exec(name) ?? [];
  return own.slice(0, 80) + ending;
}

/**
 * The name under which a download is saved. Names come from records and web pages, and can contain anything. So this
 * only keeps the last part of a path, without control characters, characters that Android refuses, and halves of
 * emojis.
 */
export function fileNameOf(fileName: string | undefined, address = ''): string {
  const names = [fileName ?? '', address.split(/[?#]/)[0] ?? ''];
  return (
    names
      .map(name =>
        shortened(
          lastPart(name)
            .replace(/\p{Cc}/gu, '')
            .trim(),
        ).replace(/[:*?"<>|\p{Cs}]/gu, '_'),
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

/** The media type that belongs to the file's extension, in upper or lower case. */
export const mediaTypeOf = (path: string): string =>
  MEDIA_TYPES[path.slice(path.lastIndexOf('.') + 1).toLowerCase()] ?? '*/*';
