const SHOWN = ['application/pdf', 'image/jpeg', 'image/png', 'image/gif', 'image/webp', 'image/bmp'];

/**
 * Files that people uploaded can hold scripts, which would run in the app's own name where a browser opens them.
 * So only PDFs and bitmaps keep their type; a browser saves all else instead of showing it. Of a list of types browsers
 * go by the last one: nothing is handed on but a known one alone.
 */
export function safeMediaType(type: string): string {
  const [essence = ''] = type.split(';');
  return SHOWN.find(shown => shown === essence.trim().toLowerCase()) ?? 'application/octet-stream';
}
