/**
 * Files that people uploaded can hold scripts, which would run in the app's own name where a browser opens them.
 * So only PDFs and bitmaps keep their type; a browser saves all else instead of showing it.
 */
export const safeMediaType = (type: string): string =>
  /^(application\/pdf|image\/(jpeg|png|gif|webp|bmp))\b/i.test(type) ? type : 'application/octet-stream';
